/*
 * Turns the facts about one contract into blocks of actions, as plain data: a title, an icon and
 * finished entries. equipmentBlocks picks blocks by the kinds of line the contract belongs to,
 * while subscriptionBlocks returns the same two for any contract. The block functions write drafts
 * keyed by id, which entriesOf completes with wording and defaults. Hidden and restricted entries
 * remain in the data, so whoever draws them must honour actionDisplay and restrict.
 */
import { OpenURL } from '@/core/enums';
import type { Contract } from '@/core/types/contract';
import {
  is4GBox,
  is4Gor5GKey,
  is5GBox,
  isEmergencyKey4G,
  isKubo,
  isMobile,
  isXGBox,
} from '@/core/utils/lineTypes';
import { isIOS } from '@/core/utils/device';
import { IconName } from '@/design/app';
import { dataType } from '@/modules/consumption';

import { entriesOf, toOutside, toPage, toRoute } from './entries';
import type { EntryDraft, ManageLineEntry } from './entries';
import { manageText } from './wording.fr';

/** What the blocks about a line depend on. */
export interface BlockFacts {
  contract: Contract;
  /**
   * Refuses, among others, changing the number or replacing the SIM card. A user who is only
   * delegated may still do these.
   */
  isRestricted: boolean;
  /**
   * The wider flag, for what a delegated user is refused as well, such as changing payment details
   * or giving the line away.
   */
  isDelegatedOrRestricted: boolean;
  isBlockedCallsEnabled: boolean;
  isConsultTheManualOutside: boolean;
  isInsuredBySpb: boolean;
  /** Absent until the phone has said whether it has the TV application. */
  tvApp: { canOpen: boolean; uri: string } | undefined;
  /**
   * Carried out by the move entry of an XG box, in place of opening a page.
   */
  explainMove: () => void;
}

/**
 * Has the same three fields as the props of ManageLineTemplate.
 */
export interface Block {
  title: string;
  iconName: IconName;
  blocksData: ManageLineEntry[];
}

/**
 * The texts prefix serves the title and the rows alike: under 'manageEquipment.myPhone', the draft
 * viewRepairFiles is titled by manageEquipment.myPhone.viewRepairFiles. The category is a default
 * that a draft can override.
 */
const block = (
  texts: string,
  iconName: IconName,
  drafts: Record<string, EntryDraft>,
  category?: string,
): Block => ({
  title: manageText(`${texts}.title`),
  iconName,
  blocksData: entriesOf(texts, drafts, category),
});

const changeMyNumber = ({ contract: { id }, isRestricted }: BlockFacts): EntryDraft => ({
  ...toPage('changeMyNumber', { id }),
  restrict: isRestricted,
});

/**
 * Chooses the function first, then calls it with the one key, so both cases share an address and
 * differ only in how it is opened.
 */
const manual = (facts: BlockFacts) => (facts.isConsultTheManualOutside ? toOutside : toPage)('notice');

/**
 * 5G is tested first and wins if both tests hold. A contract that passes neither gives an empty
 * string, which callers then put into the title and the tag category.
 */
function getXGBox(contract: Contract): string {
  if (is5GBox(contract)) return '5G';
  return is4GBox(contract) ? '4G' : '';
}

/**
 * One set of drafts serves landlines and mobiles. viewCalLog is displayed only on a line that is
 * not mobile and changeAccessCode only on a mobile one, each with its own tag category in place of
 * the block's.
 */
function myLandlineMobile(facts: BlockFacts): Block {
  const { contract, isRestricted: restrict } = facts;
  const { id } = contract;
  const texts = 'manageEquipment.boxMylandAndMobileLine';
  const isMobileLine = isMobile(contract);
  // The order of these keys is the order of the rows, since entriesOf walks them with
  // Object.entries.
  const drafts = {
    changeMyNumber: changeMyNumber(facts),
    viewCalLog: {
      ...toPage('setupVoicemail', { id }),
      actionDisplay: !isMobileLine,
      categorieClic: 'Gerer_equipements_ma_ligne_fixe',
    },
    viewBlockedCalls: { ...toRoute('BlockedCallScreen'), actionDisplay: facts.isBlockedCallsEnabled },
    manageMyPublication: { ...toPage('universalPhoneBook'), restrict },
    changeAccessCode: {
      ...toPage('odrOffer', { id }),
      actionDisplay: isMobileLine,
      categorieClic: 'Gerer_equipements_ma_ligne_mobile',
      restrict,
    },
  };
  const line = block(texts, IconName.PHONE, drafts, 'Gerer_equipements_ma_ligne_fixe_et_mobile');
  if (!isMobileLine) return line;
  // The mobile variant keeps the entries and replaces only the title and the icon.
  return { ...line, title: manageText(`${texts}.titleMobile`), iconName: IconName.PHONE_PLUS_SIM_CARD };
}

/** A box on the mobile network has no decoder: its television is an application. */
function tvAppDrafts({ tvApp }: BlockFacts): Record<string, EntryDraft> {
  // With no drafts the television block is still returned, with its title and no rows.
  if (!tvApp) return {};
  const action = tvApp.canOpen
    ? { actionType: OpenURL.DEEPLINK, actionLink: tvApp.uri }
    : toOutside(isIOS ? 'qtvIos' : 'qtvAndroid');
  // The title is given outright because the wording key ends in accessQTv while the id is
  // accessQtv; the lookup by id would use the wrong case.
  return { accessQtv: { ...action, title: manageText('manageEquipment.boxMyTV.accessQTv') } };
}

const decoderDrafts = ({ contract: { id } }: BlockFacts) => ({
  changeAdultCode: toPage('parentalCode', { id }),
  changePurchaseCode: toPage('purchaseCode', { id }),
  viewVodPurchases: toRoute('ConsumptionScreen', { params: { source: dataType.VOD } }),
  manageCanalID: toPage('idvalmorincanal', { id }),
});

/**
 * The XG test decides first, so a contract that is both an XG box and a Kubo gets the application
 * entry and not the decoder ones.
 */
function myTv(facts: BlockFacts): Block {
  const drafts = isXGBox(facts.contract.abonnement) ? tvAppDrafts(facts) : decoderDrafts(facts);
  return block('manageEquipment.boxMyTV', IconName.TV, drafts, 'Gerer_equipements_ma_television');
}

const myKuboMessaging = () =>
  block(
    'manageEquipment.boxMessaging',
    IconName.ENVELOPE,
    { changeMainEmail: toPage('changeUserId') },
    'Gerer_equipements_ma_messagerie_box',
  );

/**
 * Reading the PUK code is left open to a restricted user, while the three other actions are
 * refused. No category is passed, so these entries have none for their click tags.
 */
const myEsimSimCard = ({ contract: { id }, isRestricted: restrict }: BlockFacts) =>
  block('manageEquipment.myEsimSimCard', IconName.SIM_CARD, {
    getMyPUKCode: toPage('manageSimCard', { id }),
    replaceMySIMCard: { ...toPage('manageSimCard', { id }), restrict },
    blockSim: { ...toPage('lostOrStole'), restrict },
    deleteSim: { ...toPage('helpDeletingEsim'), restrict },
  });

const myPhone = (facts: BlockFacts) =>
  block('manageEquipment.myPhone', IconName.MOBILE, {
    consultTheInstructions: manual(facts),
    insureMyPhone: {
      ...toPage(facts.isInsuredBySpb ? 'insurancesSpb' : 'insurancesNomad', { id: facts.contract.id }),
      restrict: facts.isRestricted,
    },
    viewRepairFiles: toPage('repare'),
  });

const myKey4G = (facts: BlockFacts) =>
  block('manageEquipment.key4G', IconName.MOBILE, {
    consultTheInstructions: manual(facts),
    viewRepairFiles: toPage('repare'),
  });

const myLineKey4G = (facts: BlockFacts) =>
  block(
    'manageEquipment.key4GLine',
    IconName.AT,
    { changeMyNumber: changeMyNumber(facts) },
    'Gerer_equipements_ma_ligne_cle_4G',
  );

/**
 * Builds its block by hand because the title takes a parameter that the block helper does not pass
 * on. A 5G box gives the category Gerer_equipements_ma_ligne_5G_Box.
 */
function myXGBoxLine(facts: BlockFacts): Block {
  const XGBox = getXGBox(facts.contract);
  const texts = 'manageEquipment.myXGBoxLine';
  const drafts = {
    consultTheInstructions: { ...manual(facts), restrict: facts.isRestricted },
    viewRepairFiles: toPage('repare'),
  };
  return {
    title: manageText(`${texts}.title`, { XGBox }),
    iconName: IconName.BOX_4G,
    blocksData: entriesOf(texts, drafts, `Gerer_equipements_ma_ligne_${XGBox}_Box`),
  };
}

/** The kinds are independent: one contract may be of several. */
export function equipmentBlocks(facts: BlockFacts): Block[] {
  const { contract } = facts;
  const [mobile, kubo, key] = [isMobile(contract), isKubo(contract), is4Gor5GKey(contract)];
  const xgBox = isXGBox(contract.abonnement);
  // Each condition yields a block or false, and the filter keeps the blocks in this order. A
  // contract that is only mobile gets the line, SIM card and phone blocks; one that is only a Kubo
  // gets the line, television and messaging blocks. The two SIM card conditions exclude each other
  // through xgBox, so that block appears at most once.
  return [
    xgBox && myXGBoxLine(facts),
    xgBox && myEsimSimCard(facts),
    key && myLineKey4G(facts),
    (mobile || kubo) && !key && myLandlineMobile(facts),
    (kubo || xgBox) && myTv(facts),
    !mobile && !xgBox && myKuboMessaging(),
    !kubo && !xgBox && myEsimSimCard(facts),
    mobile && !key && myPhone(facts),
    key && myKey4G(facts),
  ].filter((shown) => shown !== false);
}

/**
 * A delegated user may view the mandates but not change the bank details or the collection date.
 */
const payment = ({ isRestricted, isDelegatedOrRestricted }: BlockFacts) =>
  block(
    'manageSubscription.boxPayment',
    IconName.CREDIT_CARD,
    {
      changeRIB: { ...toRoute('MyMeansOfPaymentScreen'), restrict: isDelegatedOrRestricted },
      changeCollectionDate: { ...toPage('billingPreferences'), restrict: isDelegatedOrRestricted },
      viewSepaMandates: { ...toPage('mandatSepa'), restrict: isRestricted },
    },
    'Gerer_abonnement_paiement',
  );

function administration({ contract, isRestricted, isDelegatedOrRestricted, explainMove }: BlockFacts): Block {
  const ids = { id: contract.id, contractId: contract.id };
  const xgBox = isXGBox(contract.abonnement);
  // An emergency key is only lent.
  const isOwnLine = !isEmergencyKey4G(contract.abonnement);
  // An emergency key fails this even when it is mobile, so it has no suspension entry and its
  // noNeedMyLine entry opens noNeedLineFix.
  const isOwnMobileLine = isOwnLine && isMobile(contract);
  // Spread into both linkMyLine and giveMyLine, so the two are shown and refused under the same
  // conditions.
  const handOver = { actionDisplay: isOwnLine, restrict: isDelegatedOrRestricted };
  // noNeedMyLine sets no actionDisplay, so the default of entriesOf shows it for every contract.
  // The move entry is displayed only for an XG box or a Kubo.
  const drafts = {
    moveMyLine: {
      ...(xgBox ? { actionType: explainMove, actionLink: '' } : toPage('changeInstallAdress', ids)),
      actionDisplay: xgBox || isKubo(contract),
    },
    linkMyLine: { ...toPage('attachLineToOtherAccount', ids), ...handOver },
    giveMyLine: { ...toPage('giveMobileLine', ids), ...handOver },
    suspendMyLine: {
      ...toPage('suspensionOfMobileLine'),
      actionDisplay: isOwnMobileLine,
      restrict: isRestricted,
    },
    noNeedMyLine: {
      ...toPage(isOwnMobileLine ? 'noNeedLine' : 'noNeedLineFix', ids),
      restrict: isDelegatedOrRestricted,
    },
  };
  return block(
    'manageSubscription.boxAdministration',
    IconName.TOP_NEWS,
    drafts,
    'Gerer_abonnement_administration',
  );
}

export const subscriptionBlocks = (facts: BlockFacts): Block[] => [payment(facts), administration(facts)];
