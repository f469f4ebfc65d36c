import 'expo';
import { cancelAuthenticate } from 'expo-local-authentication';
import { useEffect, useState } from 'react';
import { AppRegistry, LogBox } from 'react-native';

import type { RegisterRoot } from './types';

let closeLast = () => {};

export const registerRoot: RegisterRoot = (name, Screens) => {
  function Root() {
    const [isClosed, setClosed] = useState(false);
    useEffect(() => {
      closeLast = () => {
        setClosed(true);
        // Nobody hears the answer any more, and another question would be refused for as long as this one is open.
        void cancelAuthenticate();
      };
    }, []);
    return !isClosed && <Screens />;
  }
  // Called for each activity. Android may open the next one before it closes the last, whose end would then take away
  // what the new screens have set up, such as the navigation.
  AppRegistry.registerComponent(name, () => {
    closeLast();
    return Root;
  });
  // The developer's overlay would cover the screens; the log itself stays.
  LogBox.ignoreAllLogs();
};
