import { preferences, silentClientKey } from '@/core/services/preferences';
import { useStores } from '@/core/stores';
import { chatClient } from '@/modules/notifications';
import { sharedStorage } from '@/platform/sharedStorage';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useAppState } from '@/screenHelpers/session/useAppState';

/** Writes follow one another, also across mountings: a late one would silence the pushes for good. */
let lastWrite: Promise<void> = Promise.resolve();

/** The chat's pushes need no notice while it is in front: focused, under no web page, and in the foreground. */
export function useSilentPushes(): void {
  const { kaleon } = useStores();
  const [isForeground] = useAppState();

  function silence(client: string) {
    lastWrite = lastWrite
      .then(() => sharedStorage.setName(preferences.filename))
      .then(() => sharedStorage.setString(silentClientKey, client))
      .catch((error: unknown) => kaleon.traceError(error, 'silenceChatPushes'));
  }

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isForeground) return undefined;
      silence(chatClient);
      return () => silence('');
    },
    [isForeground],
  );
}
