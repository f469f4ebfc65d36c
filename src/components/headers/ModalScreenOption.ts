import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** A screen that rises over the others. `topInset` keeps it clear of the status bar, which it reaches under. */
export const ModalScreenOption = (topInset = 0): NativeStackNavigationOptions => ({
  presentation: 'modal',
  animation: 'slide_from_bottom',
  contentStyle: { paddingTop: topInset },
});
