import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Button, Checkbox, IconName, Input, SpacerSize, Text } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';

import { formatAddress, inLines } from '../rules';
import { useStore, useStores } from '../stores';
import type { AddressForm } from '../stores/AddressStore';
import { clicks } from '../tags';
import { t } from '../wording.fr';
import { GreyBox } from './layout';

type TextField = Exclude<keyof AddressForm, 'isForOther'>;

const Form = observer(function Form({ draft }: { draft: AddressForm }) {
  const { cancel, confirm, edit } = useStore('addressStore');
  const [isBusy, setIsBusy] = useState(false);

  async function submit() {
    setIsBusy(true);
    await confirm();
    setIsBusy(false);
  }

  const field = (name: TextField, placeholder: string, icon: string) => (
    <Input
      name={name}
      value={draft[name]}
      customIconLeft={icon}
      placeholder={t(`components.Address.${placeholder}`)}
      onChange={({ inputValue }) => edit({ [name]: inputValue })}
    />
  );

  return (
    <GreyBox gap={SpacerSize.MEDIUM}>
      {field('fullAddress', 'addressPlaceholder', IconName.MARKER)}
      {field('complement', 'complementPlaceholder', IconName.MARKER)}
      <Checkbox
        name="checkbox"
        label={t('components.Address.checkBox')}
        checked={draft.isForOther}
        onChange={() => edit({ isForOther: !draft.isForOther })}
      />
      {draft.isForOther && (
        <>
          <Text level="TWO">{t('components.Address.content')}</Text>
          {field('lastName', 'lastNamePlaceholder', IconName.USER)}
          {field('firstName', 'firstNamePlaceholder', IconName.USER)}
        </>
      )}
      <Button variant="PRIMARY" loading={isBusy} pressWhileLoading={false} onClick={() => void submit()}>
        {t('components.Address.confirm')}
      </Button>
      <Button variant="SECONDARY" disabled={isBusy} onClick={cancel}>
        {t('components.Address.cancel')}
      </Button>
    </GreyBox>
  );
});

interface AddressProps {
  /** Offers to enter another address. */
  hasCta?: boolean;
  /** In place of the name. */
  title?: string;
}

/** Where the parcel is collected. */
export const Address = observer(function Address({ hasCta = false, title }: AddressProps) {
  const { addressStore, clientStore } = useStores();
  const { sendTags } = useTags({}, false);
  if (addressStore.draft && hasCta) return <Form draft={addressStore.draft} />;

  function edit() {
    sendTags(clicks.editAddress);
    addressStore.edit();
  }

  const isForOther = Object.values(addressStore.identity).some(Boolean);
  const { firstName, lastName } = isForOther ? addressStore.identity : clientStore;
  const name =
    t('components.Address.client.info', { firstName, lastName }).trim() || clientStore.socialReason;
  const address =
    formatAddress(addressStore.collectionAddress) ||
    (clientStore.client && !clientStore.isMissing && t('components.Address.none'));
  return (
    <GreyBox>
      {!!(title ?? name) && (
        <Text level="ONE" typo="has-text-weight-semibold">
          {title ?? name}
        </Text>
      )}
      {!!address && <Text level="ONE">{inLines(address)}</Text>}
      {!!addressStore.complement && <Text level="TWO">{addressStore.complement}</Text>}
      {hasCta && (
        <Button variant="SECONDARY" iconName={IconName.PENCIL} onClick={edit}>
          {t('components.Address.update')}
        </Button>
      )}
    </GreyBox>
  );
});
