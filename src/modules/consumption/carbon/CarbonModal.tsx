/*
 * Lays out the dialog that explains a carbon footprint, for a box and a mobile line alike. The
 * caller decides whether it is open and passes the comparison, or an error or skeleton in its
 * place, as children. The shell adds the general text, the link to the explanation page and the
 * closing button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { spaceThousands } from '@/core/utils/numbers';
import { Button, Divider, Link, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';

import { CompanionApp } from './CompanionApp';
import { t } from './wording.fr';

const texts = 'modules.consumption.impactCarbone.modal';

export const explanationTag = {
  page: 'Impact_carbone_explication',
  parcours: 'Consommation_impact_carbone',
  univers: 'Offre',
};

interface ComparisonProps {
  /**
   * Plain digits as text: Comparison adds the thousands spacing itself.
   */
  grams: string;
  /**
   * Already carries its unit, such as "250 m" or "13 km", so the wording adds none.
   */
  distance: string;
  /** What other customers emit in a month, in grams. */
  average: string;
}

export const Comparison = ({ grams, distance, average }: ComparisonProps) => (
  <>
    <Text typo="has-text-weight-semibold">
      {t(`${texts}.underTitle`, { value: spaceThousands(grams), valueKM: distance })}
    </Text>
    <Text>{t(`${texts}.firstDescription`, { value: spaceThousands(average) })}</Text>
  </>
);

interface CarbonModalProps {
  isOpen: boolean;
  date: string;
  hasCompanionApp: boolean;
  onClose: () => void;
  /** Opens the page that tells more. */
  onExplain: () => unknown;
  /** The comparison, or what stands in its place. */
  children: ReactNode;
}

/** What the explanations of a box's and of a phone's footprint share. */
export function CarbonModal({
  isOpen,
  date,
  hasCompanionApp,
  onClose,
  onExplain,
  children,
}: CarbonModalProps) {
  // The result of onExplain isn't awaited: the dialog closes at once, even if the page takes time
  // to open.
  function explain() {
    onExplain();
    onClose();
  }

  return (
    <Modal active={isOpen} onClose={onClose} title={t(`${texts}.title`, { date })}>
      <ModalBody style={styles.body}>
        {hasCompanionApp && (
          <>
            <CompanionApp />
            <Divider />
          </>
        )}
        {children}
        <Text>{t(`${texts}.secondDescription`)}</Text>
        <Link onClick={explain}>{t(`${texts}.link`)}</Link>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={onClose}>
          {t(`${texts}.cta`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
