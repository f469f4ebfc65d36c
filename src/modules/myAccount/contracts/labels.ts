import type { Maybe } from '@/core/types/Answered';

import type { contratDocumentType } from '../types';
import { t } from '../wording.fr';

const purchaseTypes = {
  RENOUVELLEMENT: 'renewal',
  ABONNEMENT_NU: 'subscription',
  ACQUISITION_SUBVENTIONNEE: 'subscription',
  ACQUISITION_FIXE: 'subscription',
  ACQUISITION_FIXE_TECHNO_MOBILE: 'subscription',
  TERMINAL_NU: 'subscription',
  OPTION: 'subscription',
  MIGRATION_VQBD_ENTRANTE: 'subscription',
  MIGRATION_OP: 'subscription',
};

const actorTypes = { CDV: 'shop', PERSONNE: 'web', CDC: 'cdc', TLV: 'tlv' };

const documentTypes: Record<contratDocumentType, string> = {
  AVENANT_RENOUVELLEMENT: 'adding',
  BON_COMMANDE: 'order',
  BON_PREPARATION: 'prepare',
  BON_RETRAIT: 'withdrawal',
  CONTRAT_ACQUISITION: 'contract',
  CONTRAT_EDP: 'paymentContract',
  CGS: 'cgs',
  CGV: 'cgv',
  GUIDE_AFOM: 'afom',
  GUIDE_TARIFS: 'price',
  GARANTIE_COMMERCIALE: 'guarantee',
  POLITIQUE_CONFIDENTIALITE: 'privacy',
  RECAP_CONTRACTUEL: 'contractRecap',
  AVENANT_MIGRATION: 'migration',
  CONTRAT_TKO: 'contractTKO',
};

/** The text of a code; empty for one that the table lacks. */
const wordingOf = (kind: string, names: Record<string, string>) => (code: Maybe<string>) =>
  code && Object.hasOwn(names, code) ? t(`modules.myAccount.contactDocuments.${kind}.${names[code]}`) : '';

export const getPurchaseTypeWording = wordingOf('purchaseType', purchaseTypes);
export const getActorTypeWording = wordingOf('actorType', actorTypes);
export const getDocumentTypeWording = wordingOf('documentType', documentTypes);
