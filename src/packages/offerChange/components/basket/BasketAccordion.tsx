/*
 * Draws a basket as folds whose headers carry a name and a monthly price, and whose bodies carry
 * the lines. The plan and the options share the shape `BasketLine`, so one item component serves
 * both. `amountOf` words what a line costs, `discountOf` words the reduction under it, and the
 * header of the options adds up their prices. Removing a line or opening its details is left to
 * the callbacks it brings.
 */
import lowerFirst from 'lodash/lowerFirst';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { addEuros } from '@/core/utils/money';
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Icon,
  IconName,
  Link,
  SpacerSize,
  Text,
} from '@/design/editions/offerChange';
import { CurrencyPeriod, format, sumOptionPrices } from '@/packages/shared-helpers';

import { t } from '../../wording.fr';
import { MonthlyPrice, Row, Stack, Strong, TextSkeleton } from '../layout';

const texts = 'components.BasketDetails.BasketAccordion';

/**
 * One row of the basket, for the plan as well as for an option.
 */
export interface BasketLine {
  /**
   * Serves as the React key among the options, so it must differ from one to the next; the plan
   * stands alone and needs none.
   */
  id?: string;
  title: string;
  description?: string;
  /** How long a discount lasts, and what follows it. */
  subDescription?: string;
  /** Set for an option on trial. */
  priceComplement?: string;
  /**
   * `NaN` when it isn't known, in which case the line shows no amount.
   */
  price: number;
  /** Stands before `subDescription`, and is taken off the price unless `amount` is given. */
  reduction?: number;
  /** What the line counts for in the total. */
  amount?: number;
  /**
   * Without it the link to the details isn't drawn.
   */
  onClick?: () => void;
  onRemove: () => void;
}

const trial = 'components.Options.OptionCard.trial';

/** Empty when the price isn't known. */
function amountOf({ price, reduction, priceComplement, ...line }: BasketLine): string {
  // A price of 19.99 with a reduction of 5 gives 14.99. A given `amount` is used as it stands, and
  // the reduction isn't taken off again.
  const { amount = addEuros([price, -(reduction ?? 0)]) } = line;
  // Tested before the comparison with 0, because `NaN !== 0` is true and would send `NaN` to the
  // formatter.
  if (Number.isNaN(amount)) return '';
  if (amount !== 0) return format(amount, CurrencyPeriod.MONTH);
  // Only a line that comes to 0 gets words instead of a figure, and a trial goes first.
  if (priceComplement) return t(trial);
  // A price of 5 reduced by 5 is offered; a price of 0 with no reduction at all is included.
  return t(`components.costs.${reduction === undefined ? 'included' : 'offered'}`);
}

/**
 * Joins the reduction to its duration, whose first letter is lowered to continue the sentence:
 * `Pendant 12 mois` becomes `pendant 12 mois`. A reduction of 0 or none is worded as a trial or as
 * offered. The caller skips this when there is no `subDescription`.
 */
function discountOf({ reduction, priceComplement, subDescription }: BasketLine): string {
  const free = t(priceComplement ? trial : 'components.costs.offered');
  const price = reduction ? format(reduction, CurrencyPeriod.MONTH) : free;
  return `${price} ${lowerFirst(subDescription)}`;
}

/**
 * `isShort` drops the title and the amount, which the header of the plan's fold already shows.
 */
function BasketAccordionItem({ isShort, ...line }: BasketLine & { isShort?: boolean }) {
  const { title, description, subDescription, onClick, onRemove } = line;
  const end = (
    <Stack style={styles.end}>
      {!isShort && <Strong level="THREE">{amountOf(line)}</Strong>}
      <Icon
        name={IconName.TRASH}
        size="small"
        color="TERTIARY"
        accessibilityLabel={t(`${texts}.BasketAccordionItem.remove`, { title })}
        onClick={onRemove}
      />
    </Stack>
  );
  return (
    <Row end={end}>
      <Stack gap={SpacerSize.SMALLER}>
        {!isShort && <Strong>{title}</Strong>}
        {!!description && <Text level="THREE">{description}</Text>}
        {!!subDescription && <Text level="THREE">{discountOf(line)}</Text>}
        {onClick && <Link onClick={onClick}>{t(`${texts}.BasketAccordionItem.more`)}</Link>}
      </Stack>
    </Row>
  );
}

/**
 * `price` is a node rather than a number, so that a header can hold a placeholder while loading.
 */
const Fold = ({
  id,
  title,
  price,
  children,
}: {
  id: string;
  title: string;
  price: ReactNode;
  children: ReactNode;
}) => (
  <AccordionItem id={id} inverted boxed paddingless inset={0}>
    <AccordionHeader>
      <Row end={price}>
        <Strong>{title}</Strong>
      </Row>
    </AccordionHeader>
    <AccordionBody>
      <Stack gap={SpacerSize.MEDIUM}>{children}</Stack>
    </AccordionBody>
  </AccordionItem>
);

export interface BasketProps {
  offer: BasketLine;
  options?: BasketLine[];
  /**
   * Hides the plan's price behind a placeholder; the sum of the options is drawn regardless.
   */
  isLoading?: boolean;
}

/** One fold for the plan, and one for the options if there are any. */
export function BasketAccordion({ offer, options = [], isLoading }: BasketProps) {
  // Two options or more take the plural. The wording for an empty list never shows, as the fold is
  // left out then.
  const count = `${texts}.BasketAccordion.BasketAccordionHeaderOptions.option.${options.length > 1 ? 'plural' : 'singular'}`;
  return (
    <Accordion>
      <Fold
        id="offer"
        title={offer.title}
        price={isLoading ? <TextSkeleton /> : <MonthlyPrice amount={offer.price} level={6} />}
      >
        <BasketAccordionItem {...offer} isShort />
      </Fold>
      {options.length > 0 && (
        <Fold
          id="options"
          title={t(count, { number: String(options.length) })}
          price={<MonthlyPrice amount={sumOptionPrices(options)} level={6} />}
        >
          {options.map((option) => (
            <BasketAccordionItem key={option.id} {...option} />
          ))}
        </Fold>
      )}
    </Accordion>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end' } });
