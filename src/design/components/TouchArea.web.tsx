import { View } from 'react-native';

/** Browsers know no `hitSlop`: an unseen layer behind the content takes the presses around it. */
export function TouchArea({ slop }: { slop: number }) {
  return <View style={{ position: 'absolute', top: -slop, right: -slop, bottom: -slop, left: -slop }} />;
}
