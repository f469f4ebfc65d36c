import { useEffect } from 'react';

import { getUrl } from '@/core/config/urls';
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
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { splash } from '@/platform/splash';

import { t } from '../wording.fr';

const openStore = () => {
  const key = device.os() === 'ios' ? 'valmorinStoresIos' : 'valmorinStoresAndroid';
  return links.open(getUrl({ key }).url);
};

/** Stands in place of every other screen when the application must be updated first. */
export function UpdateScreen() {
  useEffect(() => splash.hide(), []);
  return (
    <View
      flexable
      backgroundSrc={nerioBackground}
      justify="JUSTIFIED_CENTER"
      style={{ padding: SpacerSize.FIVE }}
    >
      <Box shadowless>
        <BoxContent style={{ paddingVertical: SpacerSize.SIX }}>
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
