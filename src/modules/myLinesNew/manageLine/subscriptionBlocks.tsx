/*
 * Builds the two blocks of the subscription section, payment and administration, from the facts of
 * one line. Each block makes a set of entries, in which a destination is joined by the conditions
 * for showing or restricting it, and hands the set to `draw` with a title path, an icon and a tag
 * name. The entry keys are the same as those under that path in `wording.fr.ts`, so the two must
 * be renamed together.
 */
import type { Contract } from '@/core/types/contract';
import { isEmergencyKey4G, isKubo, isMobile, isXGBox } from '@/core/utils/lineTypes';
import { IconName } from '@/design/app';

import { draw } from './blocks';
import type { Block, BlockFacts } from './blocks';
import { toPage, toRoute } from './entries';

/**
 * A delegated user may still view the mandates, which only `isRestricted` holds back; the two
 * changes are held back for delegated and restricted users alike.
 */
const Payment = ({ isRestricted, isDelegatedOrRestricted }: BlockFacts) =>
  draw(
    'manageSubscription.boxPayment',
    IconName.CREDIT_CARD,
    {
      changeRIB: { ...toRoute('MyMeansOfPaymentScreen'), restrict: isDelegatedOrRestricted },
      changeCollectionDate: { ...toPage('billingPreferences'), restrict: isDelegatedOrRestricted },
      viewSepaMandates: { ...toPage('mandatSepa'), restrict: isRestricted },
    },
    'Gerer_abonnement_paiement',
  );

/** Which of the entries a line has. An emergency key is only lent. */
function displayAdministrationEntries(contract: Contract) {
  // For an emergency key this is false, so linking, giving and suspending all go, whatever else
  // the line is.
  const isOwnLine = !isEmergencyKey4G(contract.abonnement);
  return {
    displayMoveMyLine: isKubo(contract) || isXGBox(contract.abonnement),
    displayLinkMyLine: isOwnLine,
    displayGiveMyLine: isOwnLine,
    displaySuspendMyLine: isOwnLine && isMobile(contract),
  };
}

function Administration({ contract, isRestricted, isDelegatedOrRestricted, explainMove }: BlockFacts) {
  const ids = { id: contract.id, contractId: contract.id };
  const { displayMoveMyLine, displayLinkMyLine, displayGiveMyLine, displaySuspendMyLine } =
    displayAdministrationEntries(contract);
  // In each entry the spread comes first, so that the conditions written after it win over any of
  // the same name. An XGBox gets `explainMove` in place of a page. An emergency key ends on
  // 'noNeedLineFix', since `displayGiveMyLine` is false for it.
  const drafts = {
    moveMyLine: {
      ...(isXGBox(contract.abonnement)
        ? { actionType: explainMove, actionLink: '' }
        : toPage('changeInstallAdress', ids)),
      actionDisplay: displayMoveMyLine,
    },
    linkMyLine: {
      ...toPage('attachLineToOtherAccount', ids),
      actionDisplay: displayLinkMyLine,
      restrict: isDelegatedOrRestricted,
    },
    giveMyLine: {
      ...toPage('giveMobileLine', ids),
      actionDisplay: displayGiveMyLine,
      restrict: isDelegatedOrRestricted,
    },
    suspendMyLine: {
      ...toPage('suspensionOfMobileLine'),
      actionDisplay: displaySuspendMyLine,
      restrict: isRestricted,
    },
    noNeedMyLine: {
      ...toPage(displayGiveMyLine && isMobile(contract) ? 'noNeedLine' : 'noNeedLineFix', ids),
      restrict: isDelegatedOrRestricted,
    },
  };
  return draw(
    'manageSubscription.boxAdministration',
    IconName.TOP_NEWS,
    drafts,
    'Gerer_abonnement_administration',
  );
}

export const subscriptionBlocks: Block[] = [Payment, Administration];
