/*
 * Draws a home screen section whose wording and destination both depend on whether the customer
 * has a single line. With several, a press opens the screen that lists them all; with one, it goes
 * straight to renaming the current line.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { BoxBottom } from '@/components/layout/BoxBottom';
import { useStores } from '@/core/stores';
import { IconName, Section, SpacerSize, TesseraColor, Title, TitleLevels } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useIsOnlyOneLine } from '@/screenHelpers/customer/useIsOnlyOneLine';

import { useRedirectToRenameMyLine } from '../redirects';
import { customizeLinesScreen } from '../routeNames';
import { t } from './wording.fr';

/**
 * These texts sit under the home screen's keys, unlike those of the renaming screens, and come
 * from the wording beside this component.
 */
const text = (name: string) => t(`common.solvantaHomeScreen.customizeMyLines.${name}`);

/** The home screen's invitation to name the lines. */
export const CustomizeMyLinesBox = observer(function CustomizeMyLinesBox() {
  const { lineSelectoreStore } = useStores();
  const { isOnlyOneLine } = useIsOnlyOneLine();
  const { handleRedirectToRenameMyLine } = useRedirectToRenameMyLine();

  // The contract id is read at the press, not at render, so it is the one selected at that moment.
  // The early return keeps the single-line redirect from running as well.
  function open() {
    if (!isOnlyOneLine) return navigate(customizeLinesScreen.RENAME_ALL_LINES);
    handleRedirectToRenameMyLine(lineSelectoreStore.currentContractId ?? '', BottomTapScreens.HOME_SCREEN);
  }

  return (
    <Section backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.section}>
      <Title level={TitleLevels.FOUR}>{text(isOnlyOneLine ? 'customizeLine' : 'customizeLines')}</Title>
      <BoxBottom
        id="customizeMyLinesBox"
        icon={IconName.PENCIL}
        title={text(isOnlyOneLine ? 'renameLine' : 'renameLinesChangeOrder')}
        description={text('navigateEasily')}
        onClick={open}
      />
    </Section>
  );
});

const styles = StyleSheet.create({ section: { gap: SpacerSize.THREE } });
