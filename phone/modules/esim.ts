import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

/** react-native-sim-cards-manager, on Android 9 or later. It never resolves with false: every failure rejects. */
export function esim(android: Android) {
  const chip = {
    isEnabled: true,
    isDownloadFailing: false,
    /** The activation codes of the profiles that were downloaded. */
    profiles: [] as string[],
  };

  function download({ confirmationCode }: { confirmationCode: string }) {
    if (!chip.isEnabled) {
      throw codedError('1', "The device doesn't support a cellular plan (EuiccManager is not available)");
    }
    if (chip.isDownloadFailing) {
      throw codedError('2', "EMBEDDED_SUBSCRIPTION_RESULT_ERROR - Can't add an Esim subscription");
    }
    chip.profiles.push(confirmationCode);
    return true;
  }

  android.turboModule('SimCardsManager', () => ({
    isEsimSupported: () => android.respond(() => chip.isEnabled),
    setupEsim: (config: Parameters<typeof download>[0]) => android.respond(() => download(config)),
  }));

  return { chip };
}
