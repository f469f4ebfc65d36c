import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Divider, Input, Text, Title } from '@/design/app';
import { getAirshipNotifMessage } from '@/modules/notifications/airshipNotifMessage';
import { push } from '@/platform/push';

import { Panel } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { mask } from '../texts';

const readChannelId = async () => (await push.channelId()) ?? '';
const readLastPush = async () => JSON.stringify(await getAirshipNotifMessage());

/** A text that is read from the device once per visit, and empty until then. */
function useDeviceText(read: () => Promise<string>, traceName: string) {
  const { kaleon } = useStores();
  const [text, setText] = useState('');
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (hasFailed) return;
    read().then(setText, (error: unknown) => {
      kaleon.traceError(error, traceName);
      setFailed(true);
    });
  }, [hasFailed, kaleon, read, traceName]);
  return { text, failure: hasFailed && <ErrorNotification onRetry={() => setFailed(false)} /> };
}

/** A field, so that its value can be selected and copied. */
const Value = ({ title, value }: { title: string; value: string }) => (
  <>
    <Title level="SIX">{title}</Title>
    <Input aria-label={title} value={value} />
  </>
);

/** Who is signed in, by the ids under which the back ends know them. */
export const Information = observer(function Information() {
  const { authStore, lineSelectoreStore } = useStores();
  const channel = useDeviceText(readChannelId, 'Information');
  return (
    <ToolPage>
      <Panel>
        <Value title="Token" value={mask(authStore.authToken ?? '')} />
        <Divider />
        <Value title="idPerson" value={authStore.idPerson ?? ''} />
        <Divider />
        <Value title="idContrat" value={lineSelectoreStore.currentContractId ?? ''} />
        <Divider />
        <Value title="Notification channelId" value={channel.text} />
        {channel.failure}
      </Panel>
    </ToolPage>
  );
});

/** The last push message that the device has kept. */
export function NotificationDetail() {
  const { text, failure } = useDeviceText(readLastPush, 'NotificationDetail');
  return (
    <ToolPage>
      <Panel>
        <Value title="Notification object" value={text} />
        <Divider />
        {failure || <Text>{text}</Text>}
      </Panel>
    </ToolPage>
  );
}
