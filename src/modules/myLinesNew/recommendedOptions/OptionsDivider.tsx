import { Divider, Spacer, SpacerSize } from '@/design/app';

/** Parts the options from the bonuses. */
export const OptionsDivider = ({ hasBonus }: { hasBonus: boolean }) =>
  hasBonus && (
    <>
      <Spacer size={SpacerSize.TWO} />
      <Divider marginless />
      <Spacer size={SpacerSize.FOUR} />
    </>
  );
