/*
 * Shows a box that offers to turn notices on, and keeps count in the invoices store of how often
 * it was mounted. The hook fixes the visit's number during the first render, an effect then moves
 * the stored counter on, and the component asks shouldDisplay whether to draw anything.
 */
import { runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconColor,
  IconName,
  IconSize,
  SpacerSize,
  TesseraColor,
  Text,
  Title,
  TitleLevels,
} from '@/design/app';
import { useNoticesOffer } from '@/modules/notifications';

import { t } from '../wording.fr';

/** Counts a visit. Whoever gets no notices is offered them at the first one, and at every third after it. */
function useDisplayInvoicesNotificationsIncitations(isLoadingInvoices: boolean) {
  const { invoicesStore } = useStores();
  const { activate, isNotificationsGranted } = useNoticesOffer();
  // Read once, on the first render, before the effect below raises the counter. Were it read on
  // every render, the number could change under the customer and the box could vanish at once.
  const [visit] = useState(() => invoicesStore.notificationIncitationVisitCounter + 1);

  // Runs after the first render, and again only if the store itself is replaced. The action groups
  // both changes into one update for observers.
  useEffect(() => {
    runInAction(() => {
      invoicesStore.isNotificationIncitationFirstVisit = false;
      invoicesStore.incrementNotificationIncitationVisitCounter();
    });
  }, [invoicesStore]);

  return {
    activate,
    // With the counter at 0 the visit is 1, and 1 % 3 is 1: shown. Visits 2 and 3 give 2 and 0:
    // hidden. Visit 4 shows it again.
    shouldDisplay: () => !isNotificationsGranted && !isLoadingInvoices && visit % 3 === 1,
  };
}

/** Offers to tell the customer of new invoices. */
export function InvoicesNotificationsIncitations({ isLoadingInvoices }: { isLoadingInvoices: boolean }) {
  const { activate, shouldDisplay } = useDisplayInvoicesNotificationsIncitations(isLoadingInvoices);
  // The hook has already run by now, so a visit counts even when nothing is drawn.
  if (!shouldDisplay()) return null;

  return (
    <Box shadowless chevron={false} backgroundColor={TesseraColor.MAIN} onClick={activate} style={styles.box}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={IconName.BELL_RINGING} size={IconSize.MEDIUM} color={IconColor.WHITE} />
          </Column>
          <Column>
            <Title inverted level={TitleLevels.SIX}>
              {t('modules.invoices.incitations.title')}
            </Title>
            {/* The whole box is the control: this only looks like a link. */}
            <Text inverted style={styles.link}>
              {t('modules.invoices.incitations.link')}
            </Text>
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: SpacerSize.FOUR },
  link: { marginTop: SpacerSize.ONE, textDecorationLine: 'underline' },
});
