import { Text } from '../../components/Text';
import { preset } from '../../preset';

/** Without a level it is as large as at the first one. */
export const LargeText = preset(Text, { level: 'ONE' });
