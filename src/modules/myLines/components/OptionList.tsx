import { TypeLine } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import { Link, Spacer, SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';
import { allOptionsPage } from './allOptionsPage';
import { LabelAndPrice } from './LabelAndPrice';

interface OptionListProps {
  typeLine: TypeLine;
  options: { label: string; price: number }[];
  contractId?: Maybe<string>;
}

const texts = 'modules.myLines.offer.priceDetail';

/** The options that the price of a line is made of. */
export function OptionList({ typeLine, options, contractId }: OptionListProps) {
  const openPage = useWebView();
  const isFix = typeLine === TypeLine.FIXE;
  const title = t(`${texts}.${isFix ? 'subscribed' : 'nonfree'}-options-title`);
  const showOptions = () => openPage({ params: allOptionsPage(typeLine, contractId, title) });
  return (
    <>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {title}
      </Text>
      <Spacer size={SpacerSize.TWO} />
      {options.map(({ label, price }, index) => (
        <LabelAndPrice key={`${label}${index}`} label={label} price={price} isTypelineFix={isFix} />
      ))}
      <Link onClick={() => void showOptions()}>{t(`${texts}.show-options-link`)}</Link>
    </>
  );
}
