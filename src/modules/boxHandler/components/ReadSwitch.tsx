import type { ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';

import type { ApiCall } from '../hooks/useApiCall';
import { t } from '../wording.fr';

interface ReadSwitchProps {
  call: ApiCall;
  /** The stores hold what the children show; by default, once the call has succeeded. */
  isKnown?: boolean;
  skeleton?: ReactNode;
  children: ReactNode;
}

/** Shows its children once the box has reported their data, and says so when it doesn't respond. */
export const ReadSwitch = ({ call, isKnown = call.wasRead, skeleton, children }: ReadSwitchProps) => (
  <LoadSwitch
    isLoading={!isKnown}
    isEmpty={!isKnown}
    hasFailed={call.hasFailed}
    errorTitle={t('modules.boxHandler.readError')}
    skeleton={skeleton}
    onRetry={call.retry}
  >
    {children}
  </LoadSwitch>
);
