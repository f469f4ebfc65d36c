import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useStores } from '@/core/stores';
import { Button, getColorStyle, Link, Modal, ModalBody, Spacer, SpacerSize, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens, RootScreens } from '@/navigation/routeNames';
import { isLoginAsked } from '@/screenHelpers/screen/useIsTarget';
import { useDeconnection } from '@/screenHelpers/session/useDeconnection';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { noCredentials, UniqueIdTemplate } from '../components/UniqueIdTemplate';
import { genericError, useSubmitForm } from '../hooks';
import { t } from '../wording.fr';

const journey = { parcours: 'Creation_id_unique', univers: 'Accueil' };
const formPage = { ...journey, page: 'Formulaire_creation_id_unique', pageCategorie: 'Information' };
const donePage = { ...journey, page: 'Confirmation_creation_id_unique', pageCategorie: 'Confirmation' };

export const ConfirmationModal = ({
  openModal,
  isEarlier = false,
  onValidate,
}: {
  openModal: boolean;
  /** The login was chosen before, and not on this form. */
  isEarlier?: boolean;
  onValidate: () => void;
}) => (
  <Modal
    active={openModal}
    title={t(`modules.uniqueID.${isEarlier ? 'earlierTitle' : 'confirmationTitle'}`)}
    onClose={onValidate}
  >
    <ModalBody>
      {isEarlier && (
        <>
          <Text>{t('modules.uniqueID.earlierText')}</Text>
          <Spacer size={SpacerSize.FOUR} />
        </>
      )}
      <Button variant="PRIMARY" testId="confirmationBtn" onClick={onValidate}>
        {t('modules.uniqueID.confirmationBtn')}
      </Button>
    </ModalBody>
  </Modal>
);

/** A signed-in customer chooses one login for everything. They leave by doing so, or by signing out. */
export const UniqueIdScreen = observer(function UniqueIdScreen() {
  const stores = useStores();
  const { authStore, myAccountStore } = stores;
  const { account, contactEmail } = myAccountStore;
  const isContactEmailKnown =
    !!contactEmail || (!!account.value && !myAccountStore.hasLostContacts('emails'));
  const { onDisconnectClick } = useDeconnection();
  const reload = useSessionReload();
  const submitForm = useSubmitForm();
  const { sending } = stores.uniqueIdStore;
  const [credentials, setCredentials] = useState(noCredentials);
  const [openModal, setOpenModal] = useState(false);
  const { email: login, password, phoneNumber: numero } = credentials;
  usePageTag(formPage, 'mount');
  usePageTag(openModal ? donePage : undefined, 'mount');

  async function submit(): Promise<string | undefined> {
    const failure = await submitForm({ login, password, numero });
    return sending.isUnanswered ? genericError() : failure;
  }

  /** A response may have got lost, or a login been chosen on the operator's site: then none is asked for any more. */
  async function hasLogin(): Promise<boolean> {
    const { globalData: known } = stores.globalDataStore;
    await reload();
    return stores.globalDataStore.globalData !== known && !isLoginAsked(stores);
  }

  function confirm() {
    setOpenModal(true);
    // The account's screens show the login and the contact number.
    void reload();
  }

  function goHome() {
    setOpenModal(false);
    navigate(RootScreens.BOTTOM_TAB_NAVIGATOR, { screen: BottomTapScreens.HOME_SCREEN });
  }

  return (
    <SafeAreaView edges={['top']} style={styles.whole}>
      <UniqueIdTemplate
        header="none"
        description={t('modules.uniqueID.subtitle')}
        idPerson={authStore.idPerson}
        contactEmail={contactEmail}
        readContactEmail={isContactEmailKnown ? undefined : reload}
        credentials={credentials}
        setCredentials={setCredentials}
        submitRequest={submit}
        onLoadingSuccesful={confirm}
        hasLogin={hasLogin}
        footer={
          <Link typo="has-text-centered" testId="backButton" onClick={() => void onDisconnectClick()}>
            {t('modules.uniqueID.backButton')}
          </Link>
        }
      />
      <ConfirmationModal
        openModal={openModal}
        isEarlier={!sending.isAccepted && !sending.isUnanswered}
        onValidate={goHome}
      />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({ whole: { flex: 1, backgroundColor: getColorStyle('BACKGROUND') } });
