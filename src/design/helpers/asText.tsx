import type { ReactNode } from 'react';

import { Text } from '../components/Text';
import { wrapText } from './content';

/** Content for a view: a bare text is drawn as a plain `Text`. */
export const asText = (content: ReactNode) => wrapText(content, (text) => <Text>{text}</Text>);
