/*
 * Tells the customer what went wrong with the conversation and offers one retry. The store's
 * failure flags decide the text, and the notice disappears once none of them holds.
 */
import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components/errors/RetryLink';
import { Alert, AlertState, Text } from '@/design/editions/chat';
import { spoken } from '@/design/helpers/spoken';

import { PollingContext, useStores } from '../providers';
import type { RootStore } from '../stores';

/**
 * The order of the tests is the order of gravity: with a failed creation and three failed polls,
 * only the creation is named. A missing welcome is left out once there is a history.
 */
function describeFailure(store: RootStore['conversationStore']): string | undefined {
  if (store.hasCreationFailed) {
    return store.unsent.length > 0
      ? "La conversation n'a pas pu démarrer. Ce que vous avez écrit sera envoyé dès que possible."
      : "La conversation n'a pas pu démarrer.";
  }
  if (store.failedPolls > 0) return "Les nouveaux messages n'ont pas pu être chargés.";
  if (store.hasPreferencesFailed && !store.hasHistory) return "Le message d'accueil n'a pas pu être chargé.";
  return undefined;
}

/** Names the gravest failure; its retry is for all of them. It never sends a message again. */
export const ChatFailure = observer(function ChatFailure() {
  const { conversationStore: store } = useStores().rootStore;
  const restartLoop = use(PollingContext);
  const failure = describeFailure(store);
  if (!failure) return null;

  // Preferences are requested again only if they failed, while the start and the polling loop are
  // asked in each case. All run together, and the promise given to RetryLink resolves when the
  // last one is done.
  async function retry() {
    const preferences = store.hasPreferencesFailed ? store.getChannelPreferences() : undefined;
    await Promise.all([preferences, store.startConversation(), restartLoop()]);
  }

  const description = (
    <>
      <Text>{failure}</Text>
      <RetryLink onRetry={retry} />
    </>
  );
  return (
    <View {...spoken} style={styles.place}>
      <Alert display alert={AlertState.WARNING} description={description} />
    </View>
  );
});

const styles = StyleSheet.create({ place: { paddingHorizontal: 25, paddingTop: 10 } });
