/*
 * Shows a message in place of the account, with a button that signs the customer out and the
 * developer entry below it.
 */
import { useState } from 'react';

import { Button } from '@/design/app';
import { DeveloperEntry } from '@/modules/developer';
import { useDeconnection } from '@/screenHelpers/session/useDeconnection';

import { SoonMessage } from '../components/SoonMessage';
import { TabPage } from '../components/TabPage';
import { t } from '../wording.fr';

/** Stands where the account will be. */
export function AccountTab() {
  const { onDisconnectClick } = useDeconnection();
  const [isLeaving, setLeaving] = useState(false);

  async function signOut() {
    // Raised before the wait, so the button shows that signing out is under way, and lowered
    // afterwards in case the tab is still there.
    setLeaving(true);
    await onDisconnectClick();
    setLeaving(false);
  }

  return (
    <TabPage title={t('soon.subjects.account')}>
      <SoonMessage text={t('soon.accountText')} />
      <Button variant="SECONDARY" loading={isLeaving} onClick={() => void signOut()}>
        {t('soon.signOut')}
      </Button>
      <DeveloperEntry />
    </TabPage>
  );
}
