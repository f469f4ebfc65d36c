/*
 * Tells the customer that the application must be updated and offers one button that leads to the
 * store. On mount it takes the splash away and reports the page. The button reports a click and
 * opens the store's address, and the screen offers no other way on.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import {
  Box,
  BoxContent,
  Button,
  nerioBackground,
  Spacer,
  SpacerSize,
  Text,
  Title,
  View,
} from '@/design/app';
import { NavigationContainerScreens } from '@/navigation/routeNames';
import { links } from '@/platform/links';
import { splash } from '@/platform/splash';
import { useTags } from '@/screenHelpers/tags/useTags';

import { storeUrl } from '../createNotifForUpadate';
import { t } from '../wording.fr';

/**
 * Sent with the page view and again with the click, so that statistics can tie the click to this
 * page.
 */
const pageParams = {
  page: 'Incitation_maj',
  pageCategorie: 'Information',
  parcours: 'Incitation_maj',
  univers: 'Incitation_maj',
};

const click = {
  actionclic: ActionClic.REDIRECTION,
  categorieclic: 'Incitation_maj',
  nomclic: 'Mettre_a_jour_app',
};

/** Stands in place of every other screen when the application must be updated first. */
export function UpdateScreen() {
  const { kaleon } = useStores();
  const { sendTags } = useTags();

  // The splash is hidden here because this screen replaces the others, and it would otherwise stay
  // covered. The effect depends on `sendTags`, so a new identity of that function would report the
  // page again.
  useEffect(() => {
    splash.hide();
    void sendTags(TagCoType.PAGE, pageParams);
  }, [sendTags]);

  // The tag is not awaited, so slow statistics don't hold the store back. A store that fails to
  // open is traced and the screen stays, ready for another press.
  function openStore() {
    void sendTags(TagCoType.CLIC, click, pageParams);
    links.open(storeUrl()).catch((error: unknown) => kaleon.traceError(error, 'UpdateScreen'));
  }

  return (
    <View flexable backgroundSrc={nerioBackground} justify="JUSTIFIED_CENTER" style={styles.screen}>
      <Box shadowless>
        <BoxContent style={styles.content}>
          <Title level="THREE" typo="has-text-centered">
            {t('modules.onBoarding.updateNotification.title')}
          </Title>
          <Spacer size={SpacerSize.THREE} />
          <Text level="TWO" typo="has-text-centered">
            {t('modules.onBoarding.updateNotification.description')}
          </Text>
          <Spacer size={SpacerSize.FIVE} />
          <Button variant="CONVERSION" onClick={openStore}>
            {t('modules.onBoarding.updateNotification.button')}
          </Button>
        </BoxContent>
      </Box>
    </View>
  );
}

UpdateScreen.displayName = NavigationContainerScreens.UPDATE_SCREEN;

const styles = StyleSheet.create({
  screen: { padding: SpacerSize.FIVE },
  content: { paddingVertical: SpacerSize.SIX },
});
