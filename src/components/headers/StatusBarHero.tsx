import { StatusBar } from 'react-native';

/** The system's signs in white, over a screen whose picture reaches its upper edge. */
export function StatusBarHero() {
  return <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />;
}
