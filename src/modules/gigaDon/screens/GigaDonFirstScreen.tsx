import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { useSendAgain } from '@/components/sendings/useSendAgain';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Button } from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { DonDeGigaCard } from '../components/DonDeGigaCard';
import { GigaDonBoostModal } from '../components/GigaDonBoostModal';
import { GiftHero } from '../components/GiftHero';
import { GigaGiftWelcome } from '../components/GigaGiftWelcome';
import type { GigaDonStore } from '../GigaDonStore';
import { giftPage } from '../tags';
import { textOfAgain, useGive } from '../useDonGigaMutation';
import { useInitGigaDon } from '../useInitGigaDon';
import { t } from '../wording.fr';

function stateOf({ hasVolumeToBoost, hasVolumeToDistribute }: GigaDonStore) {
  const cta = 'modules.gigaDon.gigaGiftBoostModal.cta';
  if (hasVolumeToDistribute) {
    return {
      label: `${cta}.possibleDonation`,
      pageVariante: hasVolumeToBoost ? 'ModaleDonClassique' : 'pasDeModale',
    };
  }
  return hasVolumeToBoost
    ? { label: `${cta}.ongoingDonation`, pageVariante: 'ModaleDonGigaEnCours' }
    : { label: 'modules.gigaDon.gigaDonCard.ctaBtn1', pageVariante: 'pasDeModale' };
}

/** The gift's home: what can be given, what it is for, and the way to give. */
export const GigaDonFirstScreen = observer(function GigaDonFirstScreen() {
  const store = useStores().gigaDonStore;
  const load = useInitGigaDon();
  const give = useGive();
  const { label, pageVariante } = stateOf(store);
  const { press, question } = useSendAgain(store.sending, t(label), give, textOfAgain);
  usePageTag({ ...giftPage('Don_giga_page_d_accueil'), pageVariante }, 'focus');
  useEffect(() => store.resetSelection(), [store]);

  const footer = (
    <Button
      variant="PRIMARY"
      {...sendingButton(store.sending, t(label))}
      {...(!store.sending.isChecking && {
        disabled: !store.hasVolumeToDistribute && !store.hasVolumeToBoost,
        loading: store.sending.isBusy || store.eligibility.isLoading || store.gifts.isLoading,
      })}
      // The steps of a gift ask at their end.
      onClick={store.isBoostWithoutPossibleDon ? press : give}
    />
  );
  return (
    <Screen title={t('modules.gigaDon.title')} padded={false} footer={footer}>
      <GiftHero>
        {store.hasFailed && <ErrorNotification onRetry={load} />}
        <DonDeGigaCard />
        <GigaGiftWelcome />
      </GiftHero>
      <GigaDonBoostModal />
      {question}
    </Screen>
  );
});
