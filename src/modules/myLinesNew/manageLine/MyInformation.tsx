/*
 * Shows the facts of the selected line: its number in every case, the installation address for a
 * Kubo or an XG box, and the main email for a Kubo. The number comes from the line store and
 * stands outside the load switch, while the address and the email wait for the account held by
 * myAccountStore. A failed account load counts as an error here only if it may have touched this
 * content.
 */
import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { AnswerError } from '@/core/gateway/ask';
import type { Fetched } from '@/core/gateway/Fetched';
import { useLoader } from '@/core/gateway/useLoader';
import { useStores } from '@/core/stores';
import type { Person } from '@/core/types/person';
import { isBox, isKubo, isXGBox } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { IconName, Text } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';

import { Labelled, TitledBox } from './TitledBox';
import { manageText } from './wording.fr';

const fact = (name: string, value: string) => (
  <Labelled label={manageText(`myInfo.${name}`)}>
    <Text level="THREE">{value}</Text>
  </Labelled>
);

/** Where the box on view stands. The address of an account's only box is its own, whatever its number. */
const InstallationAddress = observer(function InstallationAddress() {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const { installAddresses } = myAccountStore;
  const { contracts, currentContract } = lineSelectoreStore;
  const number = currentContract?.numeroTel ?? '';
  // Stays false while the contracts are absent, since undefined is not equal to 1.
  const hasOneBox = contracts?.filter(isBox).length === 1;
  // An address group that lists this number wins. The first group is a fallback for an account
  // with exactly one box: with two boxes and no match, nothing is shown rather than what may be
  // the other box's address.
  const group =
    installAddresses.find(({ numbers }) => numbers.includes(number)) ??
    (hasOneBox ? installAddresses[0] : undefined);
  if (!group) return null;
  const { numero, rue, codePostal, ville } = group.adresseInstallation;
  // Missing parts become empty strings, and the trim below removes a blank left at either end, for
  // instance by an absent street number.
  const address = manageText('myInfo.myAddressContent', {
    addressNumber: String(numero ?? ''),
    addressStreet: rue ?? '',
    addressZipCode: codePostal ?? '',
    addressCity: ville ?? '',
  });
  return fact('myAddress', address.trim());
});

/**
 * Judges the second segment of an error's path. An absent segment gives false, so an error without
 * a path counts as lost content, as do those on the two names listed here.
 */
const isAboutAnotherPart = (field: unknown) => !!field && field !== 'lignes' && field !== 'comptesAcces';

/** Whether what stands here may be missing. Errors about the rest of the account concern other screens. */
const hasLostContent = ({ error, hasFailed, isPartial }: Fetched<Person>): boolean =>
  hasFailed &&
  !(
    isPartial &&
    error instanceof AnswerError &&
    error.errors.every(({ path }) => isAboutAnotherPart(path?.[1]))
  );

export const MyInformation = observer(function MyInformation() {
  const { authStore, lineSelectoreStore, myAccountStore } = useStores();
  const { currentContract: contract } = lineSelectoreStore;
  const { account } = myAccountStore;
  // Takes the first address only. An empty list leaves it undefined, and the email row is then
  // left out.
  const [email] = myAccountStore.kuboEmails;
  const loadAccount = useLoader((request) => myAccountStore.fetchAccount(request), {
    idPerson: authStore.idPerson,
  });

  // Loading means here that no account value is held, so the skeleton does not return while an
  // earlier value is kept. A number that cannot be formatted to a value is replaced by the
  // noNumber wording.
  return (
    <TitledBox title={manageText('myInfo.title')} iconName={IconName.USER}>
      {fact('myNumber', nationalizeAndSpace(contract?.numeroTel) ?? manageText('myInfo.noNumber'))}
      {(isKubo(contract) || isXGBox(contract?.abonnement)) && (
        <LoadSwitch
          hasFailed={hasLostContent(account)}
          isLoading={!account.value}
          isEmpty={!account.value}
          errorTitle={manageText('myInfo.error')}
          onRetry={() => loadAccount()}
          skeleton={<SkeletonBoxes heights={[14, 14]} />}
        >
          <InstallationAddress />
          {isKubo(contract) && !!email && fact('mainEmail', email)}
        </LoadSwitch>
      )}
    </TitledBox>
  );
});
