import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import { Link, Text, TextLevels, TypographyBold, View } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { LineOption } from '../types';
import { t } from '../wording.fr';
import { allOptionsPage } from './allOptionsPage';
import { cardStyles } from './cardStyles';
import { LabelAndPrice } from './LabelAndPrice';

interface OptionListProps {
  typeLine: LineKind;
  options: Pick<LineOption, 'label' | 'price' | 'status'>[];
  contractId?: Maybe<string>;
}

const texts = 'modules.myLines.offer.priceDetail';

/** An option that is still to come is in no price yet. */
const labelOf = ({ label, status }: OptionListProps['options'][number]) =>
  status === 'EN_COURS_SOUSCRIPTION' ? t(`${texts}.pending-option`, { label }) : label;

/** The options that the price of a line is made of. */
export function OptionList({ typeLine, options, contractId }: OptionListProps) {
  const openPage = useWebView();
  const isFix = typeLine === TypeLine.FIXE;
  const title = t(`${texts}.${isFix ? 'subscribed' : 'nonfree'}-options-title`);
  const showOptions = () => openPage({ params: allOptionsPage(typeLine, contractId, title) });
  return (
    <View style={cardStyles.spread}>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {title}
      </Text>
      {options.map((option, index) => (
        <LabelAndPrice
          key={`${option.label}${index}`}
          label={labelOf(option)}
          price={option.price}
          isTypelineFix={isFix}
        />
      ))}
      <Link onClick={() => void showOptions()}>{t(`${texts}.show-options-link`)}</Link>
    </View>
  );
}
