import { Button } from '@/design/app';

import { t } from '../wording.fr';

/** Signs the customer in. */
export function ConnectionButton() {
  return (
    <Button variant="PRIMARY" testId="btnAccessMyCustomerArea" disabled>
      {t('modules.interstitial.btnAccessMyCustomerArea')}
    </Button>
  );
}
