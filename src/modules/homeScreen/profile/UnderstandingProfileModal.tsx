/*
 * Draws a modal that explains what the current profile may do, and ends with the person who holds
 * the account. The profile's rights choose the sections, and the lines' store supplies the
 * holders. The open state belongs to the parent: the button and the modal's own closing both do no
 * more than call onClose.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize } from '@/design/app';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useTags } from '@/screenHelpers/tags/useTags';

import { DelegatedSection, LimitedSection, TitularSection } from './profileSections';
import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.understandingModal';

const page = { page: 'Explications_profils_utilisateur', parcours: 'Profils_utilisateurs', univers: 'offre' };

function useUnderstandProfileTracking(isOpen: boolean): void {
  const { sendTags } = useTags();
  useFocusEffect(
    (isFocused) => {
      // Both conditions count: an open modal on a screen out of focus sends nothing, and isOpen
      // among the dependencies lets the opening itself send the page.
      if (isFocused && isOpen) void sendTags(TagCoType.PAGE, page);
    },
    [isOpen],
  );
}

interface UnderstandingProfileModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Tells whoever uses somebody else's lines what they may do, and whose lines they are. */
export const UnderstandingProfileModal = observer(function UnderstandingProfileModal({
  isOpen,
  onClose,
}: UnderstandingProfileModalProps) {
  const holders = useStores().lineSelectoreStore.legalRepresentativeInfos;
  const { isDelegated, isRestricted } = useProfileRights();
  useUnderstandProfileTracking(isOpen);
  // Comes after the hooks, so that they run in the same order with or without holders. An empty
  // list passes, and TitularSection then copes with an undefined holder.
  if (!holders) return null;
  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={onClose}>
      <ModalBody style={styles.body}>
        {isRestricted && <LimitedSection />}
        {isDelegated && <DelegatedSection />}
        <TitularSection profileType={holders[0]} />
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={onClose}>
          {t(`${texts}.button`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

const styles = StyleSheet.create({ body: { gap: SpacerSize.TWO } });
