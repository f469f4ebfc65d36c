/*
 * Draws a centred icon with a message under it, either the caller's text or a general one from the
 * wording.
 */
import {
  Icon,
  IconColor,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Text,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

import { t } from '../wording.fr';

/** Says that a feature isn't there yet, and what to expect of it. */
export function SoonMessage({ text }: { text?: string }) {
  // The title belongs to the general message: a caller that passes its own text gets that text
  // alone.
  return (
    <View align="ALIGNED_CENTER">
      <Icon name={IconName.TOOLS} size={IconSize.LARGE} color={IconColor.INFO} />
      <Spacer size={SpacerSize.THREE} />
      {!text && (
        <>
          <Title level={TitleLevels.FOUR} typo="has-text-centered">
            {t('soon.title')}
          </Title>
          <Spacer size={SpacerSize.TWO} />
        </>
      )}
      <Text level="TWO" typo="has-text-centered">
        {text ?? t('soon.text')}
      </Text>
    </View>
  );
}
