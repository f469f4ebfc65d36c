import shuffle from 'lodash/shuffle';
import { useState } from 'react';

import type { Association } from '@/core/config/featureSections';
import { TagCoType } from '@/core/tags/enums';
import { Alert, Button, Link, Modal, ModalBody, ModalFooter, RadioTile, Text, View } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import { getAssociations } from '../associations';
import { giftPage } from '../tags';
import { t } from '../wording.fr';
import { AssociationLogo } from './AssociationLogos';
import { stack } from './styles';

const texts = 'modules.gigaDon.gigaGiftStepper.associationDetailsModal';

interface StepProps {
  selectedId: string;
  onSelect: (id: string) => void;
  onDetails: (association: Association) => void;
}

export function GigaGiftAssociationStepper({ selectedId, onSelect, onDetails }: StepProps) {
  const { sendTags } = useTags();
  // None of them is always first.
  const [associations] = useState(() => shuffle(getAssociations()));
  if (associations.length === 0) {
    return <Alert status="INFO" title={t('modules.gigaDon.gigaGiftStepper.noAssociation')} />;
  }

  function showDetails(association: Association) {
    void sendTags(TagCoType.PAGE, giftPage('Don_giga_infos_association'));
    onDetails(association);
  }

  const more = t(`${texts}.needMoreDetails`);
  return associations.map((association) => (
    <View key={association.idAssociation} style={stack.close}>
      <RadioTile
        horizontal
        label={association['libelle-association']}
        description={association['description-courte']}
        checked={association.idAssociation === selectedId}
        onChange={() => onSelect(association.idAssociation)}
      />
      {/* Beside the tile: a screen reader doesn't reach a link inside a radio button. */}
      <Link title={`${more}, ${association['libelle-association']}`} onClick={() => showDetails(association)}>
        {more}
      </Link>
    </View>
  ));
}

interface DetailsProps {
  association: Association | undefined;
  isOpenModal: boolean;
  onChoose: (id: string) => void;
  onClose: () => void;
}

export function AssociationDetailsModal({ association, isOpenModal, onChoose, onClose }: DetailsProps) {
  if (!association) return null;
  return (
    <Modal active={isOpenModal} title={association['libelle-association']} onClose={onClose}>
      <ModalBody style={stack.apart}>
        <AssociationLogo association={association} />
        <Text level="TWO">{association['description-longue']}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={() => onChoose(association.idAssociation)}>
          {t(`${texts}.chooseAssociation`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
