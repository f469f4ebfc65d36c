import { Divider } from '@/design/app';

/** Parts the options from the bonuses. */
export const OptionsDivider = ({ hasBonus }: { hasBonus: boolean }) =>
  hasBonus ? <Divider marginless /> : null;
