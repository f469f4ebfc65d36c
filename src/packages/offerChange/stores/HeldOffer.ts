/*
 * Derives the name, price, data allowance and family of the line's present plan from a simulation
 * that other code has loaded. It fetches nothing itself: it reads two responses owned elsewhere,
 * and its getters recompute as these change. Until one of them has a value, the plan is an empty
 * object and each getter falls back.
 */
import { makeAutoObservable } from 'mobx';

import type { Fetched } from '@/core/gateway/Fetched';
import type { Maybe } from '@/core/types/Answered';
import { convertToMo } from '@/packages/shared-helpers';

import type { MainOffer } from '../documents/types';
import { familyOf } from '../rules/families';
import { t } from '../wording.fr';
import type { ChosenOffer, OfferChoice } from './offerRequests';

/** The plan that the line has today, as every simulation tells it. */
export class HeldOffer {
  constructor(
    private readonly choice: Fetched<OfferChoice>,
    private readonly chosen: Fetched<ChosenOffer>,
  ) {
    makeAutoObservable<this, 'choice' | 'chosen'>(this, { choice: false, chosen: false });
  }

  private get simulateImpactOfferResponse() {
    // Either response is enough, and choice wins when both are loaded.
    return (this.choice.value ?? this.chosen.value)?.simulateImpactOfferResponse;
  }

  get offer(): MainOffer {
    return this.simulateImpactOfferResponse?.simulerImpactsOffres?.offrePrincipaleDetenue ?? {};
  }

  get currentOfferId(): string {
    return this.offer.idOffre ?? '';
  }

  get currentOfferName(): string {
    return this.offer.libelleFacture ?? '';
  }

  get currentOfferPrice(): number {
    return Number(this.offer.montantReconstitue ?? 0);
  }

  /** NaN when the plan's data has no figure. */
  get currentNumberOfGiga(): number {
    return Number(this.offer.enveloppeDataReconstitue ?? NaN);
  }

  /** A plan whose data has no figure is called by its name. */
  get currentOfferLabel(): string {
    const giga = this.currentNumberOfGiga;
    // An allowance of 0 is still a figure and is shown as such; only NaN brings in the name. The
    // advantage is known from choice alone, so with only chosen loaded it is left out.
    const data = Number.isNaN(giga) ? this.currentOfferName : `${convertToMo(giga)} d'Internet`;
    const advantage = this.choice.value?.commercialWording;
    return advantage ? `${data} (incluant mon avantage ${advantage})` : data;
  }

  get currentSalesFamilyIds(): string[] {
    return familyOf(this.offer)?.ids ?? [];
  }

  get currentSalesFamilyName(): string {
    const family = familyOf(this.offer);
    return family ? t(family.title) : '';
  }

  get engagmentEndDate(): Maybe<string> {
    return this.simulateImpactOfferResponse?.consulterContrat?.dateFinEngagement;
  }
}
