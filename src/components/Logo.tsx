import { View } from 'react-native';

import { t } from '@/core/wording/t';
import { Drawing } from '@/design/components/Drawing';

const mark = [
  { d: 'M54 30L78 77H67L54 50.5L41 77H30Z', fill: 'white' },
  { d: 'M49 72.5a5 5 0 1 0 10 0a5 5 0 1 0-10 0Z', fill: 'white' },
];

/** The application's mark in white, for dark grounds. */
export function Logo({ size }: { size: number }) {
  return (
    <View accessible role="img" aria-label={t('common.appName')} style={{ width: size, height: size }}>
      <Drawing size={size} viewBox="26 26 56 56" shapes={mark} />
    </View>
  );
}
