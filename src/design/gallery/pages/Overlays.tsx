/*
 * Shows what appears over a page: dialogs, toasts and, as a plain specimen, the loader. Pressing a
 * button either sets the state that makes a dialog active or calls `show` from the toaster's
 * context. Callbacks then append their names to a text next to the buttons, so the order in which
 * they ran can be read there. That text is never cleared while the specimen stays mounted.
 */
import { useContext, useState } from 'react';

import {
  Button,
  ButtonList,
  IconName,
  Loader,
  Modal,
  ModalBody,
  ModalFooter,
  Text,
  ToasterContext,
} from '../../app';
import type { Specimen } from '../Chapter';

const sentence = 'Vous pouvez modifier ce choix à tout moment depuis votre espace client. ';

/** Opens its dialog, and says what the dialog reported. */
function Opened({ length = 1, ...props }: Parameters<typeof Modal>[0] & { length?: number }) {
  const [active, setActive] = useState(false);
  const [report, setReport] = useState('');
  // The footer's buttons call this directly, so they close the dialog without adding "onClose" to
  // the report.
  const close = () => setActive(false);
  // Builds on the latest state, not on the one from the last render, so two callbacks in the same
  // update both leave their word: " onClose onModalHide".
  const hear = (word: string) => setReport((before) => `${before} ${word}`);
  return (
    <>
      <Button variant="SECONDARY" onClick={() => setActive(true)}>
        Ouvrir
      </Button>
      <Text level="THREE" testId="report">
        {report}
      </Text>
      <Modal
        active={active}
        testId="modal"
        onClose={() => {
          hear('onClose');
          // With `hideCloseButton` a request to close is still reported, but the dialog stays
          // active until a footer button is pressed.
          if (!props.hideCloseButton) close();
        }}
        onModalHide={() => hear('onModalHide')}
        {...props}
      >
        <ModalBody>{sentence.repeat(length)}</ModalBody>
        <ModalFooter>
          <Button onClick={close}>Valider</Button>
          <Button variant="SECONDARY" onClick={close}>
            Plus tard
          </Button>
        </ModalFooter>
      </Modal>
    </>
  );
}

function Toasts() {
  const { show, hide } = useContext(ToasterContext);
  const [report, setReport] = useState('');
  return (
    <ButtonList>
      <Button
        onClick={() =>
          show({ title: 'Consommation mise à jour', iconName: IconName.CHECK_CIRCLE, position: 'BOTTOM' })
        }
      >
        En bas, cinq secondes
      </Button>
      <Button
        onClick={() =>
          show({
            title: 'Adresse modifiée',
            description: 'Votre prochaine facture partira à la nouvelle adresse.',
            iconName: IconName.INFOS_CIRCLE,
            duration: 60000,
            onClick: hide,
            // The toast keeps this handler after the render that made it; the updater form still
            // appends to the current report.
            closable: () => setReport((before) => `${before} closable`),
            onHide: () => setReport((before) => `${before} onHide`),
          })
        }
      >
        En haut, avec une croix
      </Button>
      <Button
        onClick={() =>
          show({ title: 'Adresse enregistrée', alert: 'SUCCESS', iconName: IconName.CHECK_CIRCLE })
        }
      >
        Réussite
      </Button>
      <Button
        onClick={() =>
          show({ title: 'Adresse refusée', alert: 'ERROR', iconName: IconName.EXCLAMATION_CIRCLE })
        }
      >
        Échec
      </Button>
      <Text level="THREE" testId="toast-report">
        {report}
      </Text>
    </ButtonList>
  );
}

export const overlays: Specimen[] = [
  ['Modal', <Opened title="Confirmer votre choix" />],
  ['Modal, texte long', <Opened title="Conditions générales de la fidélité, édition de l’été" length={40} />],
  [
    'Modal qui ne se ferme que par ses boutons',
    <Opened title="Une étape à finir" hideCloseButton swipable={false} />,
  ],
  ['Modal panel', <Opened title="Choisir une ligne" panel />],
  ['ToasterContext', <Toasts />],
  ['Loader', <Loader />],
];
