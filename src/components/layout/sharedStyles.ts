import { getColorStyle } from '@/design/theme';

interface HeaderStyle {
  elevation: number;
  shadowOpacity: number;
  backgroundColor?: string;
}

/** A stack's header, drawn flat. */
export const globalHeaderStyle: HeaderStyle = { elevation: 0, shadowOpacity: 0 };

/** The same above a grey screen. */
export const greyHeaderStyle: HeaderStyle = {
  ...globalHeaderStyle,
  backgroundColor: getColorStyle('NEUTRAL_FADE'),
};

/** The raised look of the tab bar at the foot of the application. */
export const tabBarShadowStyle = {
  backgroundColor: 'white',
  elevation: 7,
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.29,
  shadowRadius: 4.65,
};
