import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { spaceThousands } from '@/core/utils/numbers';
import {
  Button,
  ButtonVariant,
  Divider,
  Link,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  Text,
  TypographyBold,
} from '@/design/app';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';

import { CompanionApp } from './CompanionApp';
import type { BoxCarbonDetails } from './ImpactCarbon';
import { t } from './wording.fr';

const texts = 'modules.consumption.impactCarbone.modal';

const explanationPage: PageRequest = {
  params: { uriKey: 'impactCarboneMobile', title: 'Economie Circulaire' },
  pageParams: {
    page: 'Impact_carbone_explication',
    parcours: 'Consommation_impact_carbone',
    univers: 'Offre',
  },
};

interface FixImpactCarbonModalProps {
  averageConsumerImpactCarbone: BoxCarbonDetails;
  consumptionDate: Maybe<string>;
  /** In grams. */
  fixImpactEquivalentConsumption: Maybe<number | string>;
  isOpen: boolean;
  onClose: () => void;
  goToWebView: (request: PageRequest) => Promise<void>;
}

/** Compares a box's footprint with a journey by car, and with that of other customers. */
export function FixImpactCarbonModal({
  isOpen,
  onClose,
  goToWebView,
  ...figures
}: FixImpactCarbonModalProps) {
  const { carEquivalentConsumption: distance, co2 } = figures.averageConsumerImpactCarbone;
  const grams = figures.fixImpactEquivalentConsumption?.toString();
  const date = formatDate(figures.consumptionDate, { format: DATE });

  function explain() {
    void goToWebView(explanationPage);
    onClose();
  }

  return (
    <Modal active={isOpen} onClose={onClose} title={t(`${texts}.title`, { date })}>
      <ModalBody style={styles.body}>
        <CompanionApp />
        <Divider />
        {grams || distance ? (
          <>
            <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {t(`${texts}.underTitle`, { value: spaceThousands(grams ?? ''), valueKM: distance ?? '' })}
            </Text>
            <Text>{t(`${texts}.firstDescription`, { value: spaceThousands(co2) })}</Text>
          </>
        ) : (
          <ErrorNotification />
        )}
        <Text>{t(`${texts}.secondDescription`)}</Text>
        <Link onClick={explain}>{t(`${texts}.link`)}</Link>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={onClose}>
          {t(`${texts}.cta`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
