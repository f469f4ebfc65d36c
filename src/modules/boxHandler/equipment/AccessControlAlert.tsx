import { observer } from 'mobx-react-lite';

import { Alert, StatusState, Text } from '@/design/app';

import { useBoxEntries } from '../cockpit/useBoxEntries';
import { t } from './wording.fr';

interface AccessControlAlertProps {
  title: string;
  text?: string;
  link: string;
}

/** Opens the box's own page about pauses. The whole alert is the link. */
export const AccessControlAlert = observer(function AccessControlAlert({
  title,
  text,
  link,
}: AccessControlAlertProps) {
  const { sendTagAndGoToWebview } = useBoxEntries();
  return (
    <Alert
      status={StatusState.INFO}
      title={title}
      description={
        <>
          {!!text && <Text>{text}</Text>}
          <Text link typo="has-text-info">
            {link}
          </Text>
        </>
      }
      onClick={() =>
        void sendTagAndGoToWebview('veskWebview', t('modules.boxHandler.manageMyKubo.accessControl'))
      }
    />
  );
});
