import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Alert, AlertState, Button, ButtonColor, Text } from '@/design/editions/chat';

import { useStores } from '../providers';

const notice =
  'Pour une meilleure expérience durant notre échange nous devons déposer un cookie. Pour en savoir plus, cliquez sur le bouton en haut à droite de cette fenêtre de messagerie.';

/** It takes room of its own at the foot of the screen: laid over it, it would hide the input and the welcome. */
export const ChatConsentAlert = observer(function ChatConsentAlert() {
  const { rootStore } = useStores();
  const description = (
    <>
      <Text level="THREE" style={styles.text}>
        {notice}
      </Text>
      <Button
        fullwidth
        compact
        variant={ButtonColor.PRIMARY}
        onClick={() => rootStore.acknowledgeConsentAlert()}
      >
        {"J'ai compris"}
      </Button>
    </>
  );
  return (
    <View style={styles.panel}>
      <Alert alert={AlertState.INFO} display={rootStore.hasConsentAlert} description={description} />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { padding: 12, paddingBottom: 20, backgroundColor: '#eaf5f8' },
  text: { marginBottom: 15 },
});
