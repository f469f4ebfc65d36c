/**
 * The library's full container adds the phone's back key, the page's title and links by address. A browser has
 * no use for them here, since links come through `app/deepLinks`, and they would load before the first screen.
 */
import { BaseNavigationContainer } from '@react-navigation/native';

export const Container = BaseNavigationContainer;
