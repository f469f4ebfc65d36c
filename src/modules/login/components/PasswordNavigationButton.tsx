import { Button, Spacer, SpacerSize, Text } from '@/design/app';

import { t } from '../wording.fr';

interface PasswordNavigationButtonProps {
  goToPwdForgotten: (isAccountCreation: boolean) => void;
}

/** Leads a new customer to the creation of their account. */
export function PasswordNavigationButton({ goToPwdForgotten }: PasswordNavigationButtonProps) {
  return (
    <>
      <Text level="ONE" typo="has-text-centered" testId="interstitialSubtitle">
        {t('modules.interstitial.firstLogin')}
      </Text>
      <Spacer size={SpacerSize.THREE} />
      <Button variant="SECONDARY" testId="accountCreation" onClick={() => goToPwdForgotten(true)}>
        {t('modules.interstitial.btnCreateMyCustomerArea')}
      </Button>
    </>
  );
}
