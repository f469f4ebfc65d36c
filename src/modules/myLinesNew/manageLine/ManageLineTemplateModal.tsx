/*
 * Fills an explanation modal with why an action is refused and the name of the line's legal
 * representative. The outer component passes the open state and the close handler through, while
 * the inner observer reads the store and the profile rights.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import { Text } from '@/design/app';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { ExplanationModal } from './ExplanationModal';
import type { ModalState } from './ExplanationModal';
import { cockpitText } from './wording.fr';

const text = (name: string) => cockpitText(`restrictedModal.${name}`);

const bold = (words: string) => (
  <Text level="TWO" typo="has-text-weight-semibold">
    {words}
  </Text>
);

const ModalRestricted = observer(function ModalRestricted() {
  // Only the first representative is named. An absent or empty list leaves this undefined, which
  // leads to the text for an unknown holder.
  const holder = useStores().lineSelectoreStore.legalRepresentativeInfos?.[0];
  const { isDelegatedOrRestricted, isRestricted } = useProfileRights();
  if (!holder) return <Text level="TWO">{text('unknownHolder')}</Text>;

  const names = [holder.firstname, holder.lastname].map((name) =>
    capitalizeFirstLetterAndMinimize(name ?? ''),
  );
  // The words about the user's own profile appear only for a delegated or restricted one, and
  // isRestricted then picks which of the two is named.
  return (
    <>
      <Text level="TWO">
        {isDelegatedOrRestricted && text('textOne')}
        {isDelegatedOrRestricted && bold(text(isRestricted ? 'restricted' : 'delegated'))}
        {text('textTwo')}
        {bold(` ${names.join(' ')}`)}
        {text('textThree')}
      </Text>
      <Text level="TWO">{text('textFour')}</Text>
    </>
  );
});

/** Tells somebody who may not do something on a line whom to turn to. */
export const ManageLineTemplateModal = (state: ModalState) => (
  <ExplanationModal {...state} title={text('title')} closeLabel={text('cta')}>
    <ModalRestricted />
  </ExplanationModal>
);
