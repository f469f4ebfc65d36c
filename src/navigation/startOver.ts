import { CommonActions } from '@react-navigation/native';

import { navigationRef } from './navigate';
import type { PlainRouteName } from './RouteParams';

/** Makes a route the only one of the stack that the customer is in, so that nothing behind it is left. */
export function startOver(name: PlainRouteName): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
}
