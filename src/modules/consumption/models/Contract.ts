import { makeAutoObservable } from 'mobx';

import { amountOf, hasFailedIn } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { DataCounter, VoiceCounter } from '@/core/types/consumption';
import type { Contract as ContractRecord } from '@/core/types/contract';
import { is4GBox, is4Gor5GKey, isBox, isKubo, isMobile } from '@/core/utils/lineTypes';
import { isNotNullNorUndefined } from '@/core/utils/values';

import { loadAlertDsp2 } from '../alerts/dsp2';
import { costOf, getMicroPayment } from '../lookups';
import { isMainVoiceCounter, isOption, isRecharge, isRefillsTravel, sortRecharge } from './counters';
import { hasMainFigures, mainDataOf } from './mainData';
import type { MainData } from './mainData';
import { mainVoiceOf } from './mainVoice';
import { getWebviewParams } from './packageChange';

/** What screens read of a line's consumption. Over no record at all, every figure has its empty form. */
export class Contract {
  constructor(readonly contract: Maybe<ContractRecord>) {
    makeAutoObservable(this, { contract: false, getSpecificCounterData: false });
  }

  get contractId(): Maybe<string> {
    return this.contract?.id;
  }

  get data(): Maybe<ContractRecord> {
    return this.contract;
  }

  /** What was bought through the box and is paid with its invoice. */
  get boxService() {
    const { contract } = this;
    const counter = getMicroPayment(contract?.suiviConsoFixe?.compteursConso);
    return { id: this.contractId, price: costOf(contract, counter) };
  }

  get dps2() {
    return loadAlertDsp2(this.contract?.notificationsOffres);
  }

  /** What was charged outside the plan, and the page on which another plan can be chosen. */
  get hfSection() {
    const { contract } = this;
    const use = contract?.suiviConsoMobile;
    const hasFailed = hasFailedIn(contract, 'suiviConsoMobile', 'horsForfait');
    const keyOfBox = is4GBox(contract) ? 'changePackage4gBox' : 'changePackageBox';
    return {
      hFPrice: hasFailed ? undefined : amountOf(use?.horsForfait, 'montantTotalHorsForfaitTTC'),
      webviewParams: contract
        ? getWebviewParams(isBox(contract) ? keyOfBox : 'changePackageMobile', contract.id)
        : null,
    };
  }

  get mobileConsumption() {
    const { contract, contractId: id } = this;
    return id ? { id, is4Gor5GKey: is4Gor5GKey(contract), isMobile: isMobile(contract) } : null;
  }

  private get dataCounters(): DataCounter[] | undefined {
    return this.contract?.suiviConsoMobile?.compteursConsoDATA?.filter(isNotNullNorUndefined);
  }

  get dataCounter() {
    const recharge = this.dataCounters?.filter(isRecharge).sort(sortRecharge);
    return { options: this.dataCounters?.filter(isOption), recharge, otherRecharge: recharge?.slice(1) };
  }

  get dataCounterRefillsTravel(): DataCounter[] | undefined {
    return this.dataCounters?.filter(isRefillsTravel).sort(sortRecharge);
  }

  get otherVoiceCounter(): VoiceCounter[] | undefined {
    const counters = this.contract?.suiviConsoMobile?.compteursConsoVOIX;
    return counters?.filter((counter) => counter && !isMainVoiceCounter(counter));
  }

  get mainVoiceCounter() {
    return mainVoiceOf(this.contract);
  }

  get mainCounterData(): MainData | null {
    return this.contractId && hasMainFigures(this.contract) ? mainDataOf(this.contract) : null;
  }

  getSpecificCounterData(contract: Maybe<ContractRecord>): MainData {
    return mainDataOf(contract);
  }

  /** When the counters start anew, and when they were read. Boxes on the mobile network count as phones do. */
  get resetInfo() {
    const section = isKubo(this.contract) ? this.contract?.suiviConsoFixe : this.contract?.suiviConsoMobile;
    const { dateReinitialisation: dateReinit, dateReleve } = section ?? {};
    return dateReinit && dateReleve ? { dateReinit, dateReleve } : null;
  }

  get useFullLink() {
    const { contract, contractId: id } = this;
    return id ? { id, is4GBox: is4GBox(contract), isMobile: isMobile(contract) } : null;
  }
}
