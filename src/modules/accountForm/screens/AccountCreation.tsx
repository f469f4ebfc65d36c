import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import {
  EndModal,
  noCredentials,
  SignInAfterOrder,
  TypeAction,
  UniqueIdTemplate,
  useEndModalTag,
  useLeaveForms,
} from '@/modules/uniqueID';
import { useRouteParams } from '@/navigation/useRouteParams';

import { backToIdentification, useVerifiedOrder } from '../hooks';
import { t } from '../wording.fr';

export const AccountCreation = observer(function AccountCreation() {
  const { accessToken, id = '', isAccountCreation, typeAction } = useRouteParams<'AccountCreation'>() ?? {};
  const { contactEmail, emailsContact, fetchCoordinatesContact } = useStores().uniqueIdStore;
  const globalClient = useProvidedGraphClient();
  const { page, idPersonne, findPerson, submit, isThere } = useVerifiedOrder();
  const endTag = useEndModalTag(page);
  const leave = useLeaveForms();
  const [credentials, setCredentials] = useState(noCredentials);
  const [isDone, setDone] = useState(false);
  const { email: login, password, phoneNumber: numero } = credentials;

  function finish() {
    if (!isThere()) return;
    if (typeAction === TypeAction.CREA_ACCOUNT_WEB) leave();
    else setDone(true);
  }

  const readContactEmail = () =>
    idPersonne ? fetchCoordinatesContact({ globalClient, accessToken, idPersonne }) : findPerson();
  const begin = useEffectEvent(readContactEmail);
  useEffect(() => {
    if (idPersonne) void begin();
  }, [idPersonne]);

  return (
    <>
      <UniqueIdTemplate
        title={t('common.accountCreation')}
        onBack={backToIdentification}
        description={t('modules.uniqueID.subtitleCreationAcount')}
        accessToken={accessToken}
        idPerson={idPersonne}
        contactEmail={contactEmail}
        readContactEmail={emailsContact ? undefined : readContactEmail}
        credentials={credentials}
        setCredentials={setCredentials}
        submitRequest={() => submit({ login, password, numero })}
        onLoadingSuccesful={finish}
        footer={<SignInAfterOrder />}
      />
      <EndModal
        isOpen={isDone}
        onClose={() => setDone(false)}
        isAccountCreation={isAccountCreation}
        tag={endTag}
        authentParams={{ id }}
      />
    </>
  );
});
