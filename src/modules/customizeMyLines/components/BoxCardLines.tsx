/*
 * Shows one line as a card with its icon, title and subtitle. Normally a pencil is displayed and a
 * press records a click tag, then leads to renaming that line. Given a handle, the card shows it
 * in the pencil's place, ignores presses and holds each text to one line.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { KnownContract } from '@/core/utils/contracts';
import { Box, BoxContent, Icon, IconName, IconSize, SpacerSize, Text } from '@/design/app';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { useRedirectToRenameMyLine } from '../redirects';
import { onboardingLinesScreen } from '../routeNames';
import { useLineIdentity } from '../useLineIdentity';

interface BoxCardLinesProps {
  item: KnownContract;
  isOnboarding?: boolean;
  /** While the lines are being ordered: what moves the card. A press then opens nothing. */
  handle?: ReactNode;
}

export const BoxCardLines = observer(function BoxCardLines({
  item,
  isOnboarding,
  handle,
}: BoxCardLinesProps) {
  // Read inside an observer, so the card renders again when observable values behind the line's
  // identity change.
  const { icon, title, subtitle } = useLineIdentity(item);
  const { handleRedirectToRenameMyLine } = useRedirectToRenameMyLine();
  const tagClick = useClickTag();

  // Reached only without a `handle`, since the box gets no click handler otherwise.
  function rename() {
    // The statistics know the category with these spaces.
    tagClick({ categorieclic: 'Personnaliser_mon _accueil ', nomclic: 'Icone_personnaliser_photo_accueil' });
    // The screen passed along depends on where the card stands; an omitted `isOnboarding` counts
    // as the home screen.
    handleRedirectToRenameMyLine(
      item.id,
      isOnboarding ? onboardingLinesScreen : BottomTapScreens.HOME_SCREEN,
    );
  }

  return (
    <Box testId="boxCardLines" chevron={false} onClick={handle ? undefined : rename}>
      <BoxContent style={styles.row}>
        <Icon name={icon} size={IconSize.MEDIUM} />
        <View style={styles.texts}>
          <Text level="ONE" typo="has-text-weight-semibold" numberOfLines={handle ? 1 : undefined}>
            {title}
          </Text>
          <Text level="THREE" numberOfLines={handle ? 1 : undefined}>
            {subtitle}
          </Text>
        </View>
        {handle ?? <Icon name={IconName.PENCIL} size={IconSize.SMALL} />}
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  texts: { flex: 1 },
});
