import { observer } from 'mobx-react-lite';

import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import type { ManageAndSetupBox, ManageAndSetupContent } from '../components/ManageAndSetupContent';
import { LinesError } from '../components/LinesError';
import { AssuranceType } from '../enums';
import { getPuk } from '../helpers/getPuk';
import { hasLostInsurance } from '../losses';
import { LineDetailScreen } from './LineDetailScreen';
import { ManageBox } from './ManageBox';
import { t } from './wording.fr';

const page = { page: 'Gerer_mon_mobile_liste', parcours: 'Gerer_mon_telephone_hub', univers: 'Offre' };

const text = (name: string) => t(`modules.myLines.equipment.manageMyPhone.${name}`);

const row = (name: string, key: UriKey, actionWebviewTitle: string, id?: string): ManageAndSetupContent => ({
  title: text(`${name}.title`),
  actionDisplay: true,
  actionLabel: text(`${name}.cta`),
  actionType: 'webview',
  actionLink: getUrl({ key, data: { id } }).url,
  actionWebviewTitle,
});

const helpGroup = (): ManageAndSetupBox => ({
  contents: [
    row('manual', 'notice', t('common.notice')),
    row('phoneSettings', 'phoneSettings', text('phoneSettings.webviewTitle')),
  ],
});

/** Leads to the phone's insurance or, on a picture, offers one. */
function insuranceGroup(store: RootStore['myLinesStore']): ManageAndSetupBox | null {
  const { id } = store.currentContract;
  if (!store.insurances || !store.insurancePersonEligibility || hasLostInsurance(store) || !id) return null;
  const key = store.currentContractInsuranceType === AssuranceType.SPB ? 'insurancesSpb' : 'insurancesNomad';
  const title = text('insurance.webviewTitle');
  if (store.currentContractInsured) return { contents: [row('insurance.nonHero', key, title, id)] };
  const offer = {
    ...row('insurance.hero', key, title),
    content: text('insurance.hero.content'),
    isHero: true,
  };
  return { isHero: true, contents: [offer] };
}

/** What can be done about the phone of the current line. */
export const ManageMyPhoneScreen = observer(function ManageMyPhoneScreen() {
  const { distantConfigStore, myLinesStore } = useStores();
  const simCardGroup = getPuk(myLinesStore.currentContract.id ?? '', distantConfigStore);
  usePageTag(page, 'focus');

  return (
    <LineDetailScreen title={text('title')}>
      {hasLostInsurance(myLinesStore) && <LinesError title={text('insurance.error')} />}
      {[helpGroup(), insuranceGroup(myLinesStore), simCardGroup].map(
        (box, place) => box && <ManageBox key={place} box={box} />,
      )}
    </LineDetailScreen>
  );
});
