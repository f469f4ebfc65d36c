/*
 * Tells former customers that their departure is regretted, and offers a button to the line that
 * ended last. The store is read only when the button is pressed, so the section needn't observe
 * it.
 */
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import {
  Button,
  Icon,
  IconName,
  IconSize,
  Section,
  SpacerSize,
  TesseraColor,
  Text,
  Title,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { t } from '../wording.fr';

const texts = 'modules.terminatedContracts.sad';

/** Regrets that the customer left, and leads to the line that ended last. */
export function ResignatedSadSection() {
  const { cancelledCustomersStore, lineSelectoreStore } = useStores();

  // The line is selected before navigating, so that the screen opens on it. Lines without a date
  // rank as the oldest. With no lines at all, the selection becomes undefined and the screen opens
  // all the same.
  function openLastLine() {
    lineSelectoreStore.currentContractId = cancelledCustomersStore.mostRecentlyResignedContract?.id;
    navigate(RootScreens.MY_LINES_CUSTOMER_CANCELLED_SCREEN, { hideTitle: true });
  }

  return (
    <Section backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.section}>
      <Icon name={IconName.FROWN} size={IconSize.HUGE} align="ALIGNED_CENTER" />
      <Title level="FOUR" typo="has-text-centered">
        {t(`${texts}.title`)}
      </Title>
      <Text level="TWO" typo="has-text-centered">
        {t(`${texts}.description`)}
      </Text>
      <Button variant="PRIMARY" onClick={openLastLine}>
        {t(`${texts}.button`)}
      </Button>
    </Section>
  );
}

const styles = StyleSheet.create({ section: { gap: SpacerSize.FOUR, paddingTop: SpacerSize.TWO } });
