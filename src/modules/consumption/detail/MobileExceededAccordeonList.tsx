/*
 * Draws one section of charges outside the plan as totals that open onto their usages. Rubrics
 * lead through their heads to sub-rubrics, and SecondAccordionBody draws the usages at the end of
 * that path. The isYourService flag goes down the whole way, since it decides both where the one
 * level of folding sits and what a usage shows.
 */
import upperCase from 'lodash/upperCase';
import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';
import { Accordion, AccordionBody, AccordionHeader, AccordionItem, Divider, View } from '@/design/app';

import { PricedRow } from '../components/PricedRow';
import type { OverrunSection, Rubric } from '../types';
import { SecondAccordionBody } from './SecondAccordionBody';

interface FoldProps {
  label: Maybe<string>;
  /**
   * Undefined goes on to PricedRow as it is, so that an unknown total is not turned into zero on
   * the way.
   */
  amount: number | undefined;
  children: ReactNode;
}

/** A total, which expands into its usages. */
function Fold({ label, amount, children }: FoldProps) {
  return (
    <>
      <Divider marginless />
      <Accordion>
        <AccordionItem inset={0} style={styles.unframed}>
          <AccordionHeader>
            <View flexable>
              <PricedRow label={upperCase(label ?? '')} amount={amount} />
            </View>
          </AccordionHeader>
          <AccordionBody>{children}</AccordionBody>
        </AccordionItem>
      </Accordion>
    </>
  );
}

interface Viewing {
  /** The operator's own services fold by sub-rubric, those of others by rubric. */
  isYourService: boolean;
}

export function RubSection({ rub, isYourService }: Viewing & { rub: Rubric }) {
  // The body needs the head's label as well as the sub-rubric, so each pair is kept while the two
  // levels are flattened. Two heads with two and one sub-rubrics give three pairs, in that order.
  const subRubrics = returnNotNullNorUndefinedArray(rub.entetesSousRubriques).flatMap((headRub) =>
    returnNotNullNorUndefinedArray(headRub.sousRubriques).map((sousRub) => ({ headRub, sousRub })),
  );
  return subRubrics.map(({ headRub, sousRub }, place) => {
    const usages = <SecondAccordionBody headRub={headRub} sousRub={sousRub} isYourService={isYourService} />;
    // The caller has already put a fold around the whole rubric, so the Fragment here only carries
    // the key.
    if (!isYourService) return <Fragment key={place}>{usages}</Fragment>;
    return (
      <Fold key={place} label={sousRub.libelle} amount={amountOf(sousRub, 'montantTotalSousRubriqueTTC')}>
        {usages}
      </Fold>
    );
  });
}

/** One section of what was charged outside the plan, down to each usage. */
export function MobileExceededAccordeonList({
  data,
  isYourService,
}: Viewing & { data: Maybe<OverrunSection> }) {
  const rubrics = returnNotNullNorUndefinedArray(data?.rubriques);
  // Without this, an empty section would still draw the closing divider.
  if (rubrics.length === 0) return null;
  return (
    <>
      {rubrics.map((rub, place) =>
        isYourService ? (
          <RubSection key={place} rub={rub} isYourService />
        ) : (
          <Fold key={place} label={rub.libelle} amount={amountOf(rub, 'montantTotalRubriqueTTC')}>
            <RubSection rub={rub} isYourService={false} />
          </Fold>
        ),
      )}
      <Divider marginless />
    </>
  );
}

// Dividers part the folds.
const styles = StyleSheet.create({ unframed: { borderWidth: 0 } });
