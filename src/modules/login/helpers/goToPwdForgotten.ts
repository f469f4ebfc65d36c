import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { t } from '../wording.fr';

/** Opens the forms by which a customer creates an account, or replaces a forgotten password. */
export function goToPwdForgotten(isAccountCreation: boolean): void {
  navigate(RootScreens.FORGOTTEN_PWD_NAVIGATOR, {
    isAccountCreation,
    title: t(isAccountCreation ? 'common.accountCreation' : 'modules.accountForm.pwdForgottenHeader'),
    tag: {
      categorieclic: 'Mdp_oublie',
      pageVariante: '[variante=Mdp_oublie]',
      parcours: 'Mdp_oublie',
      univers: 'Onboarding',
    },
  });
}
