import { StyleSheet } from 'react-native';

/** The room of the tabs, above whatever the system keeps for itself at the foot of the screen. */
export const barHeight = 60;
/** How far the bar reaches over the screen above it, whose content shows beside its rounded corners. */
export const barOverlap = 20;

const diameter = 50;

/** Each tab is drawn twice, behind and on the bar, so both take their places from here. */
export const tabPlaces = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  disc: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
