import { Alert } from 'react-native';

import { ownConsent } from './ownConsent';
import type { Consent } from './types';

export const consent: Consent = ownConsent(
  ({ title, text, buttons }) =>
    new Promise((resolve) =>
      Alert.alert(
        title,
        text,
        buttons.map((label) => ({ text: label, onPress: () => resolve(label) })),
        { cancelable: true, onDismiss: () => resolve(null) },
      ),
    ),
);
