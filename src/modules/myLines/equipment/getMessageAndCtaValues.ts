/*
 * Decides what the card of a line says about renewal, how its action reads and which address it
 * opens. The checks run in turn: the user's right and whether renewal is allowed, then a mandatory
 * migration, then the offer dates, and last the renewal status. The first that applies wins, so
 * their order is itself a rule. The branches return a complete `RenewalDecision`, mostly built by
 * `saying` from shared defaults.
 */
import { getUrl } from '@/core/config/urls';
import type { Maybe } from '@/core/types/Answered';

import { RenewalStatus } from '../enums';
import type { Equipment } from '../models/Equipment';
import { t } from './renewal.fr';

export interface RenewalDecision {
  renewMessage: string;
  /** Empty when there is nothing to do. */
  ctaValue: string;
  /**
   * Absent when the decision only informs; the card then disables its button, and a press opens
   * nothing.
   */
  redirectLink?: string;
  displayLink: boolean;
  /** A wording key, left to the caller since its text may hold marks. */
  renewDescription?: string | { key: string; values?: { date: string } };
}

/**
 * The three helpers nest: `suspended('title')` gives
 * `modules.myLines.equipment.allowedButNotEligible.suspendedOrTerminatedOrBeindSuspended.title`.
 * The spelling is part of the key and must stay the same as in the wording.
 */
const key = (name: string) => `modules.myLines.equipment.${name}`;
const notEligible = (name: string) => key(`allowedButNotEligible.${name}`);
const suspended = (name: string) => notEligible(`suspendedOrTerminatedOrBeindSuspended.${name}`);

/**
 * An empty date would leave a gap in the sentence, so the general description takes its place.
 */
const dated = (message: string, date: string) =>
  date ? t(message, { date }) : t(key('defaultEquipmentDescription'));

/** Unless `more` says otherwise, the action reads "change phone" and leads nowhere. */
const saying = (renewMessage: string, more?: Partial<RenewalDecision>): RenewalDecision => ({
  renewMessage,
  ctaValue: t(key('ctaChangeMobile')),
  displayLink: true,
  ...more,
});

/**
 * Exported because the card recognises the general renewal page by comparing a link with this
 * address; both sides must go on building it here.
 */
export const renewalAddress = (contractId: Maybe<string>): string =>
  getUrl({ key: 'mobileRenewal', data: { id: contractId ?? '' } }).url;

/** The best price whose date has come, if any has. */
function decideByDate(equipment: Equipment, redirectLink: string): RenewalDecision | undefined {
  // The best offer is tested first, since a line past this date may be past the others too and
  // would otherwise get a lesser message.
  if (equipment.isPreferentialOfferDatePassed) {
    return saying(t(key('ctaChangeMobileNow')), {
      ctaValue: t(key('ctaChangeNewMobile')),
      redirectLink,
      renewDescription: key('ctaChangeMobileNowDescription'),
    });
  }
  // The wording looks ahead to the next offer: past the intermediary date it names the
  // preferential one, and past the provisional date, further down, it names the intermediary one.
  if (equipment.isIntermediaryPreferentialOfferDatePassed) {
    const message = dated(key('preferentialOfferSoon'), equipment.formattedPreferentialOfferDate);
    return saying(message, { redirectLink });
  }
  // Undefined tells the caller that no date applies, and `??` then passes on to the status.
  if (!equipment.isPrevisionalEligibilityDatePassed) return undefined;
  const date = equipment.formattedIntermediaryPreferentialOfferDate;
  return saying(t(key('previsionnalEligibilityRenewal')), {
    ctaValue: t(key('previsionnalEligibilityRenewalDescriptionCTA')),
    redirectLink: getUrl({ key: 'phonesWithEngagment' }).url,
    renewDescription: date
      ? { key: key('previsionnalEligibilityRenewalDescription'), values: { date } }
      : { key: key('defaultEquipmentDescription') },
  });
}

function decideByStatus(equipment: Equipment): RenewalDecision {
  switch (equipment.renewalStatus as RenewalStatus) {
    case RenewalStatus.UNPAID:
      return saying(t(notEligible('unpaid')));
    case RenewalStatus.INSUFFICIENT_SENIORITY:
      // A mandatory migration borrows the title and description of a suspended line, but without
      // that case's link or action. Otherwise the message names the date of the next change, if it
      // is known.
      return equipment.isMandatoryMigration
        ? saying(t(suspended('title')), { renewDescription: suspended('description') })
        : saying(
            dated(
              notEligible('insufficientSeniorityWitouthMigration'),
              equipment.formattedNextChangeDeviceDate,
            ),
          );
    case RenewalStatus.SUSPENDED:
    case RenewalStatus.IS_BEING_SUSPENDED:
    case RenewalStatus.IS_BEING_TERMINATED:
      return saying(t(suspended('title')), {
        ctaValue: t(suspended('cta')),
        redirectLink: getUrl({ key: 'phones' }).url,
        renewDescription: suspended('description'),
      });
    case RenewalStatus.IS_BEING_MIGRATED:
      return saying(t(notEligible('beingMigrated')));
    case RenewalStatus.IN_PORTABILITY:
      return saying(t(notEligible('inPortability')));
    case RenewalStatus.PROCESSING_COMMAND:
      return saying(t(notEligible('processingCommand')), {
        ctaValue: t(key('ctaTrackCommand')),
        redirectLink: getUrl({ key: 'suiviCommandeRoot' }).url,
      });
    // The cast above checks nothing at run time, so a status outside the list, or none, ends here.
    // Its empty action leaves the card without a press handler.
    default:
      return { renewMessage: '', ctaValue: '', displayLink: false };
  }
}

/** What a card says about renewing a line's phone, and where it leads. */
export function getMessageAndCtaValues(
  equipment: Equipment,
  contractId: Maybe<string>,
  isHolder: boolean,
): RenewalDecision {
  // Tested before `isRenewalAllowed`, so that a holder whose renewal is unknown isn't told that it
  // is refused. Anyone else falls through to the refusal on the next line.
  if (isHolder && equipment.hasLostRenewal)
    return { renewMessage: t(key('unknownRenewal')), ctaValue: '', displayLink: false };
  if (!isHolder || !equipment.isRenewalAllowed) return saying(t(key('notAllowed')));
  const redirectLink = renewalAddress(contractId);
  // This must precede the dates, whose messages would hide the migration. A migration without
  // eligibility goes on, and `decideByStatus` speaks of it when the seniority is insufficient and
  // no date applies.
  if (equipment.isMandatoryMigration && equipment.isEligibleToRenewal) {
    return saying(t(key('mandatoryMigrationWithRenewalEligibility')), { redirectLink });
  }
  return decideByDate(equipment, redirectLink) ?? decideByStatus(equipment);
}
