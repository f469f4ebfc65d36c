import { toasterConfig as shared } from '@/packages/shared-helpers';

import { t } from './wording.fr';

/** For a toast in the package's own words. */
export const toasterConfig = {
  ERROR: {
    ...shared.ERROR,
    title: t('helpers.toaster.error.title'),
    description: t('helpers.toaster.error.description'),
  },
};
