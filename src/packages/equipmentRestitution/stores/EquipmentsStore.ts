import { makeAutoObservable } from 'mobx';

import { AnswerError } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';
import { formatDate } from '@/packages/shared-helpers';

import { readLeniently, required } from '../answers';
import { getEquipmentsFix } from '../documents';
import { earliestOf, filterEquipmentsInResponse } from '../rules';
import { ReturnStep } from '../types';
import type { Equipment } from '../types';

const failure = "Can't fetch equipments";

/** What is to be returned, and the step that is shown. */
export class EquipmentsStore {
  step: number = ReturnStep.EQUIPMENT;
  private readonly list = new Fetched<Equipment[]>(tracerOf(), 'getEquipmentsFix');

  constructor(
    readonly contractId: string,
    readonly brId: string,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get status(): StoreStatus {
    return this.list.status;
  }

  get equipments(): Equipment[] {
    return this.list.value ?? [];
  }

  get contexte(): string {
    return this.equipments[0]?.contexteDemandeRestitution ?? '';
  }

  /** By then everything has to be back. */
  get restitutionDate(): string {
    return formatDate(earliestOf(this.equipments.map(({ dateLimiteRestitution }) => dateLimiteRestitution)));
  }

  setStep(step: number): void {
    this.step = step;
  }

  /** The path starts again, before any request is sent. */
  fetchDataEquipments(): Promise<boolean> {
    this.reset();
    return this.load();
  }

  /** What is known stays. */
  reset(): void {
    this.step = ReturnStep.EQUIPMENT;
    this.list.markStale();
  }

  /** For a retry, which leaves the step alone. */
  load(): Promise<boolean> {
    return this.list.load(async () => {
      const answer = await getEquipmentsFix({ contractId: required(this.contractId, failure) });
      const equipment = readLeniently(answer, (data) => data.consulterEquipementsFixes?.equipements);
      if (equipment.length === 0) throw new Error(failure);
      const documents = readLeniently(answer, (data) => data.consulterDocumentsSAV?.items ?? []);
      const shown = filterEquipmentsInResponse(equipment, documents, this.brId);
      // The errors may hide the very pieces that are to be returned.
      if (shown.length === 0 && answer.errors?.length) throw new AnswerError(answer.errors);
      return shown;
    });
  }
}
