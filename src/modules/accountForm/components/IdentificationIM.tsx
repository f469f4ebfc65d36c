import { StyleSheet, View } from 'react-native';

import { ActionClic } from '@/core/tags/enums';
import { Box, BoxContent, Button, Icon, IconName, SpacerSize, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { t } from '../wording.fr';

const texts = 'modules.accountForm.identification.tevrin';

/** Offers the virtual assistant to somebody whom the operator didn't recognise. */
export function IdentificationIM({ isAccountCreation }: { isAccountCreation?: boolean }) {
  const { localizedValue } = useLocalizedValue();
  const parcours = isAccountCreation ? 'Creation_compte' : 'Premiere_connexion';
  const tagClick = useClickTag({
    page: 'Homepage',
    pageCategorie: 'Information',
    parcours,
    univers: parcours,
  });

  function handleStartConversationClick() {
    tagClick({
      actionclic: ActionClic.AFFICHAGE,
      categorieclic: isAccountCreation ? 'Creer_mon_compte' : 'Premiere_connexion',
      nomclic: 'Demarrer_une_conversation',
    });
    navigate(ForgottenPwdScreens.CHAT_SCREEN, { key: 'IM-Connexion-EC' });
  }

  return (
    <>
      <Title level="SIX" testId="identificationTitle">
        {t(`${texts}.title`)}
      </Title>
      <Box>
        <BoxContent>
          <View style={styles.block}>
            <View style={styles.row}>
              <Icon name={IconName.TEVRIN} />
              <Title level="FIVE">{t(`${texts}.subtitle`)}</Title>
            </View>
            {localizedValue(`${texts}.description`, {}, undefined, 'THREE')}
            <Button variant="PRIMARY" onClick={handleStartConversationClick}>
              {t(`${texts}.button`)}
            </Button>
          </View>
        </BoxContent>
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
});
