import { isLocal } from '@/core/config/environments';
import { useStores } from '@/core/stores';
import { UniqueIdScreen } from '@/modules/uniqueID';
import { createStack } from '@/navigation/createStack';
import { ForgottenPwdScreens as screens, Navigators } from '@/navigation/routeNames';
import { drawRoutes, screenLayout } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { useRouteParams } from '@/navigation/useRouteParams';

import { AccountCreation } from './screens/AccountCreation';
import { Identification } from './screens/Identification';
import { NameScreen } from './screens/NameScreen';
import { NewPwd } from './screens/NewPwd';
import { OTPVerif } from './screens/OTPVerif';

const Stack = createStack();

const forgottenPwdTag = (isAccountCreation = false) => ({
  pageCategorie: 'Information',
  parcours: isAccountCreation ? 'Creation_compte' : 'Mot_de_passe_oublie',
  univers: isAccountCreation ? 'Accueil' : 'Compte_info_perso',
});

/** From an identifier and a name, by a one-time code, to a new password or a new account. */
export function RootPwdForgottenNavigator() {
  const stores = useStores();
  const params = useRouteParams<'PwdForgotten'>() ?? {};
  const shared = { ...params, tag: forgottenPwdTag(params.isAccountCreation) };
  const rows: RouteRow[] = [
    { name: screens.IDENTIFICATION, screen: Identification, initialParams: shared },
    // Its tags are those of whoever opened the forms.
    { name: screens.NEW_PWD, screen: NewPwd, initialParams: params },
    { name: screens.OTP_VERIF, screen: OTPVerif, initialParams: shared },
    { name: screens.ACCOUNT_CREATION, screen: AccountCreation, initialParams: shared },
    { name: screens.NAME, screen: NameScreen, initialParams: shared },
    { name: screens.UNIQUE_ID, screen: UniqueIdScreen },
  ];

  return (
    <Stack.Navigator
      initialRouteName={params.isIdUnique && !isLocal() ? screens.UNIQUE_ID : screens.IDENTIFICATION}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      {drawRoutes(Stack.Screen, rows, stores)}
    </Stack.Navigator>
  );
}

RootPwdForgottenNavigator.displayName = Navigators.ROOT_FORGOTTEN_PWD_NAVIGATOR;
