import type { ReactElement } from 'react';

import { t } from '@/core/wording/t';
import { textSegments } from '@/core/wording/textSegments';
import type { TextSegment } from '@/core/wording/textSegments';
import { Link, Text, TypographyBold } from '@/design/app';
import type { TextLevels } from '@/design/app';

type Values = Record<string, string | number>;

/** Remote texts may hold their marks as entities. An ampersand comes last: it may be one's own. */
const decode = (text: string) =>
  text.replaceAll('&lt;', ' < ').replaceAll('&gt;', ' > ').replaceAll('&amp;', '&');

const fill = (text: string, values: Values) =>
  Object.entries(values).reduce(
    (filled, [key, value]) => filled.replaceAll(`{${key}}`, () => String(value)),
    text,
  );

function drawSegment({ type, text }: TextSegment, key: number, onClick?: () => void, level?: TextLevels) {
  if (type === 'l') {
    return (
      <Link key={key} inline level={level} onClick={() => onClick?.()}>
        {text}
      </Link>
    );
  }
  return (
    <Text key={key} level={level} typo={type === 'b' ? TypographyBold.TEXT_WEIGHT_SEMIBOLD : undefined}>
      {text}
    </Text>
  );
}

/** Draws a wording whose words may be bold (`<b>…</b>`) or links (`<l>…</l>`); every link does the same. */
const localizedValue = (
  key: string,
  values: Values = {},
  onClick?: () => void,
  level?: TextLevels,
): ReactElement => (
  <Text level={level}>
    {textSegments(fill(decode(t(key)), values)).map((segment, index) =>
      drawSegment(segment, index, onClick, level),
    )}
  </Text>
);

export const useLocalizedValue = () => ({ localizedValue });
