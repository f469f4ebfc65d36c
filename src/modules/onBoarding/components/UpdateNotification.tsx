/*
 * Draws the card about an outdated application or phone, with a cross to close it and one button
 * to act on it. The hook decides whether there is a notice and what the actions do; the card only
 * places the texts it receives. Observing the store makes the card disappear as soon as it is
 * closed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Button,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Text,
  Title,
  View,
} from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';

import { t } from '../wording.fr';
import { useUpdateNotification } from './useUpdateNotification';

/**
 * The path has to be a literal, because the bundler resolves required images when it builds. The
 * cast gives a type to what require returns untyped.
 */
const picture = require('@/assets/backgrounds/update.webp') as ImageSource;

/** Invites the customer to update the application, or to change a phone that is too old for it. */
export const UpdateNotification = observer(function UpdateNotification() {
  const { notice, follow, close } = useUpdateNotification();
  // Nothing is drawn without a notice, not even the margins around the card. Past this line, the
  // button can hand follow the very notice on display.
  if (!notice) return null;
  return (
    <View style={styles.place}>
      <Box backgroundColor="MAIN">
        <BoxContent backgroundSrc={picture} style={styles.content}>
          <Icon
            name={IconName.TIMES}
            size={IconSize.MEDIUM}
            color={IconColor.WHITE}
            align="ALIGNED_END"
            onClick={close}
            accessibilityLabel={t('common.updateAppNotification.close')}
          />
          <Title inverted level="THREE" typo="has-text-centered">
            {notice.title}
          </Title>
          <Spacer size={SpacerSize.TWO} />
          <Text inverted level="TWO" typo={['has-text-centered', 'has-text-weight-semibold']}>
            {notice.description}
          </Text>
          <Spacer size={SpacerSize.FOUR} />
          <Button variant="CONVERSION" onClick={() => follow(notice)}>
            {notice.titleCta}
          </Button>
        </BoxContent>
      </Box>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { paddingHorizontal: pageMargin, paddingBottom: SpacerSize.FIVE },
  content: { paddingTop: SpacerSize.THREE },
});
