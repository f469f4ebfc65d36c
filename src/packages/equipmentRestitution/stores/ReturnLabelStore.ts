import { makeAutoObservable, runInAction, when } from 'mobx';

import { confirmationOf } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Followed } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import { StoreStatus } from '@/core/StoreStatus';
import { sleep } from '@/core/utils/sleep';
import { tracerOf } from '@/packages/kit';

import { readStrictly } from '../answers';
import { createReturnLabelResolver, getReturnLabel } from '../documents';
import type { AddressParts, LabelRequest, ReturnLabel } from '../types';
import { t } from '../wording.fr';

/** How long the carrier takes to file a new label, in milliseconds. */
const filingTime = 2000;

/** The label of a return folder. The gateway makes one for each request, so this store sends only one. */
export class ReturnLabelStore {
  /** After a pickup that failed, the customer takes the parcel to the post, with the same label. */
  isLeftAtPostPoint = false;
  readonly creation: Sending;
  private readonly labels = new Fetched<ReturnLabel[]>(tracerOf(), 'getReturnLabel');
  /** The folder has been read since the last creation, or that was tried. */
  private isLookedUp = false;

  constructor(private readonly id: string) {
    const kept = keptAs(`label ${id}`, () => this.follow());
    this.creation = new Sending(tracerOf(), 'createReturnLabel', kept);
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get status(): StoreStatus {
    if (this.creation.isBusy) return StoreStatus.LOADING;
    // It is looked for again and again, and the screen stays as it is meanwhile.
    return this.mayStand ? StoreStatus.ONLINE : this.labels.status;
  }

  /** Lasts until the folder has been read again. */
  get isCreatingReturnLabel(): boolean {
    return this.creation.isBusy || (this.creation.isChecking && !this.isLookedUp);
  }

  /** The carrier has made the label, and had not filed it when the folder was read. */
  get isBeingFiled(): boolean {
    return this.creation.isAccepted && this.creation.isChecking && this.isLookedUp && !this.label;
  }

  /** No response came to the creation, and the folder holds no label yet: there may be one all the same. */
  private get mayStand(): boolean {
    return this.creation.mayStand && this.isLookedUp && !this.labels.hasFailed;
  }

  /** Only when the folder's last read has answered, and holds no label. */
  get canCreate(): boolean {
    return (this.labels.isLoaded || this.mayStand) && !this.label && !this.isCreatingReturnLabel;
  }

  get hasFolder(): boolean {
    return !!this.id;
  }

  get label(): ReturnLabel | undefined {
    return this.labels.value?.[0];
  }

  get idReturnLabel(): string {
    return this.label?.idBonRetour ?? '';
  }

  get returnLabelStatus(): string {
    return this.label?.statut ?? '';
  }

  get hasFailedPickup(): boolean {
    return this.returnLabelStatus === 'PECH_BAL_KO';
  }

  get returnLabelTypeEtiquette(): string {
    return this.label?.typeEtiquette ?? '';
  }

  get returnLabelDateEmport(): string {
    return this.label?.transporteur?.dateEmport ?? '';
  }

  get adresseDeCollecte(): AddressParts | undefined {
    const { numeroDeVoie, libelleDeVoie, codePostal, commune } = this.label?.adresseDeCollecte ?? {};
    const parts = { num: numeroDeVoie, street: libelleDeVoie, code: codePostal, city: commune };
    return Object.values(parts).some(Boolean) ? parts : undefined;
  }

  get linkReturnLabel(): string {
    return this.label?.consulterLienEtiquette?.lienTelechargementEtiquette ?? '';
  }

  get isColissimo(): boolean {
    return ['BAL', 'PICKUP'].includes(this.returnLabelTypeEtiquette);
  }

  async fetchDataReturnLabel(): Promise<boolean> {
    const isRead = await this.labels.reload(async () => {
      // A label stands in a folder.
      if (!this.id) return [];
      const answer = await getReturnLabel({ id: this.id });
      return readStrictly(answer, (data) => data.rechercherBonRetourParDossierRetour?.bonRetourResults ?? []);
    });
    runInAction(() => (this.isLookedUp = true));
    return isRead;
  }

  /** Settles when it is known whether there is a label: without a response, one may have been made. */
  async fetchCreateReturnLabel(body: LabelRequest, isThere: () => boolean): Promise<void> {
    if (!this.canCreate || !this.id) return;
    this.isLookedUp = false;
    await this.creation.send(
      async () => void confirmationOf(await createReturnLabelResolver({ id: this.id, body }), (data) => data),
      {
        ...this.follow(),
        isThere,
        news: ({ outcome }) => ({ title: t('news.title'), description: t(`news.${outcome}`) }),
      },
    );
    await when(() => !this.isCreatingReturnLabel);
  }

  /** A folder has one label, and none before it is created. */
  private follow(): Followed {
    const read = async () => {
      await sleep(filingTime);
      await this.fetchDataReturnLabel();
    };
    return { changes: [this.labels], read, isBooked: () => !!this.label };
  }

  leaveAtPostPoint(): void {
    this.isLeftAtPostPoint = true;
  }

  /** What may stand is not forgotten, or the next press would make a second label without asking. */
  dismissFailure(): void {
    if (this.creation.hasFailed && !this.creation.mayStand) this.creation.dismiss();
  }

  /** A creation that is under way, or may stand, is remembered. */
  reset(): void {
    if (!this.creation.isChecking) this.labels.reset();
    this.isLeftAtPostPoint = false;
    this.dismissFailure();
  }
}
