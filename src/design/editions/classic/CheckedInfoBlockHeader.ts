import { InfoBlockHeader } from '../../components/InfoBlock';
import { IconName } from '../../icons/iconNames';
import { preset } from '../../preset';

/** Without a status it shows a check in the colour of a warning. */
export const CheckedInfoBlockHeader = preset(InfoBlockHeader, {
  otherwise: [IconName.CHECK_CIRCLE, 'WARNING'],
});
