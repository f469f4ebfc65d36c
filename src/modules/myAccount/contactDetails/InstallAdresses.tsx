/*
 * Lists the addresses where the customer's boxes are installed and opens the moving page for the
 * line concerned. An address with several lines goes through a modal that asks for the number
 * first; otherwise the page opens directly. Both paths end in `useMovingPage`, which finds the
 * contract for the number. The two stay separate so that the modal can also be used by itself.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { nationalize, nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Button, IconName, Modal, ModalBody, ModalFooter, RadioTile, RadioTiles, Text } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DetailCard, Group } from '../components/Card';
import { joinWords, linesSummary } from '../texts';
import { t } from '../wording.fr';

/** Opens the page on which the line with this number moves house. */
function useMovingPage() {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const openPage = useWebView();
  // The number may be undefined when an address has none; it then becomes an empty string, and the
  // lookups still run.
  return (number = '', titleKey: string) => {
    // Somebody else may have signed for the line: the account then lacks its contract.
    const used = lineSelectoreStore.getContractFromLineNumber(nationalize(number));
    // The account's own contract comes first, and `||` falls back to the line's contract on any
    // empty result. If neither is found, the page opens with an undefined `contractId`.
    const contractId = myAccountStore.getContractIdFromPhoneNumber(number) || used?.id;
    const uriParams = { contractId };
    void openPage({ params: { uriKey: 'changeInstallAdress', uriParams, title: t(titleKey) } });
  };
}

interface SelectNumberModalProps {
  isOpen: boolean;
  onClose: () => void;
  numbersList: string[];
}

export function SelectNumberModal({ isOpen, onClose, numbersList }: SelectNumberModalProps) {
  const [chosen, choose] = useState('');
  // The modal stays mounted between openings, so `chosen` may belong to another address. After
  // picking B from [A, B], opening with [C, D] selects C; opening with [A, B] again still selects
  // B. An empty list gives undefined.
  const selected = numbersList.includes(chosen) ? chosen : numbersList[0];
  const openMovingPage = useMovingPage();

  function confirm() {
    onClose();
    openMovingPage(selected, 'modules.myAccount.myInstallAdressTitle');
  }

  return (
    <Modal active={isOpen} onClose={onClose} title={t('modules.myAccount.selectNumberModal.titleModal')}>
      <ModalBody>
        <RadioTiles>
          {numbersList.map((number) => (
            <RadioTile
              key={number}
              horizontal
              icon={IconName.MOBILE}
              label={nationalizeAndSpace(number)}
              value={number}
              checked={number === selected}
              onChange={() => choose(number)}
            />
          ))}
        </RadioTiles>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={confirm}>
          {t('modules.myAccount.selectNumberModal.cta1')}
        </Button>
        <Button variant="SECONDARY" onClick={onClose}>
          {t('modules.myAccount.selectNumberModal.cta2')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

/** Where the customer's boxes stand. */
export const InstallAdresses = observer(function InstallAdresses() {
  const { installAddresses } = useStores().myAccountStore;
  // Kept in one object so that the numbers and the opening change in the same render. Closing
  // resets `isOpen` alone and leaves the list in place.
  const [choice, setChoice] = useState({ isOpen: false, numbersList: [] as string[] });
  const openMovingPage = useMovingPage();
  // Several addresses are told apart by their lines as headings; a single one gets the description
  // instead.
  const areSeveral = installAddresses.length > 1;

  function goToInstallAddress(numbersList: string[]) {
    // Two numbers open the modal; one number, or none, goes straight to the page.
    if (numbersList.length > 1) setChoice({ isOpen: true, numbersList });
    else openMovingPage(numbersList[0], 'modules.myAccount.myInstallAdressTitleWebview');
  }

  if (installAddresses.length === 0) return null;
  return (
    <Group title={t('modules.myAccount.myInstallAdressTitle')}>
      {!areSeveral && <Text level="TWO">{t('modules.myAccount.myInstallAdressDescription')}</Text>}
      {installAddresses.map(({ adresseInstallation: address, numbers }, index) => (
        <DetailCard
          key={index}
          heading={areSeveral ? linesSummary(numbers) : undefined}
          lines={[
            joinWords(address.numero, address.rue),
            address.complementAdresse,
            joinWords(address.codePostal, address.ville),
          ]}
          onClick={() => goToInstallAddress(numbers)}
        />
      ))}
      <SelectNumberModal {...choice} onClose={() => setChoice({ ...choice, isOpen: false })} />
    </Group>
  );
});
