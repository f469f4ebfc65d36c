import { CustomSection } from '@/components/layout/CustomSection';
import { Button, ScrollView, Spacer, SpacerSize, TesseraColor, View } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { SoonMessage } from '../components/SoonMessage';
import { t } from '../wording.fr';

/** Stands where a feature's screens will be. */
export const SoonScreen = () => (
  <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE}>
    <ScrollView centerContent>
      <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE}>
        <SoonMessage />
        <Spacer size={SpacerSize.FIVE} />
        <Button variant="SECONDARY" onClick={() => navigate(BottomTapScreens.HOME_SCREEN)}>
          {t('soon.home')}
        </Button>
      </CustomSection>
    </ScrollView>
  </View>
);
