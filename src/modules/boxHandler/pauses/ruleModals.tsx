import { StyleSheet } from 'react-native';

import { capitalize } from '@/core/utils/texts';
import { tWithConditions } from '@/core/wording/t';
import {
  Alert,
  Button,
  Icon,
  IconName,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  StatusState,
  Text,
} from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { CenteredText } from '../components/pieces';
import { Question } from '../components/Question';
import { Line, Strong } from '../components/rows';
import { listDays, texts } from './rules';
import type { Pause } from './rules';
import { t } from './wording.fr';

const Checked = ({ label, value }: { label: string; value: string }) => (
  <>
    <Strong>{label}</Strong>
    <Line start={<Icon name={IconName.CHECK} color="SUCCESS" />}>
      <Text>{value}</Text>
    </Line>
  </>
);

/** A new pause changes nothing as long as all those of its side are switched off. */
export const PausesOff = ({ isWifi }: { isWifi: boolean }) => (
  <Alert
    status={StatusState.WARNING}
    title={tWithConditions(`${texts}.off.title`, isWifi)}
    description={t(`${texts}.off.description`)}
  />
);

interface ConfirmationProps {
  openModal: boolean;
  onClose: () => void;
  onModalHide: () => void;
  isWifi: boolean;
  isOff?: boolean;
  pause: Pause;
}

export function ConfirmationRuleCreationModal(props: ConfirmationProps) {
  const { openModal, isWifi, isOff, pause, ...modal } = props;
  const own = `${texts}.confirmationModal`;
  const { days, start, end } = pause;
  const page = {
    page: `${isWifi ? 'Wifi' : 'Kubo'}_confirmation_ajout_pause`,
    pageCategorie: 'Confirmation',
    parcours: 'Ajout_pause',
    univers: 'Offre',
  };
  usePageTag(openModal ? page : undefined, 'focus');
  return (
    <Modal bottom active={openModal} title={tWithConditions(`${own}.title`, isWifi)} {...modal}>
      <ModalBody style={styles.body}>
        <Checked label={t(`${own}.days`)} value={capitalize(listDays(days))} />
        <Checked label={t(`${own}.times`)} value={t(`${texts}.rules.times`, { start, end })} />
        {isOff && <PausesOff isWifi={isWifi} />}
        {!isWifi && <CenteredText level="TWO">{t(`${own}.content`)}</CenteredText>}
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={() => modal.onClose()}>
          {t(isWifi ? `${own}.cta` : `${own}.ctaBox`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

interface DeleteRuleModalProps {
  openModal: boolean;
  isBusy: boolean;
  onClose: () => void;
  onValidate: () => void;
}

export const DeleteRuleModal = ({ openModal, isBusy, onClose, onValidate }: DeleteRuleModalProps) => (
  <Question
    isOpen={openModal}
    title={t(`${texts}.deleteModal.title`)}
    text={t(`${texts}.deleteModal.description`)}
    primary={{ label: t(`${texts}.deleteModal.cta`), loading: isBusy, onClick: onValidate }}
    secondary={{ label: t(`${texts}.deleteModal.cancel`), onClick: onClose }}
    onClose={onClose}
  />
);

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
