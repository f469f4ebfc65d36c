/*
 * Defines each equipment block as a function from the facts to a drawn box, and picks the
 * functions that suit a contract. equipmentBlocks returns them uncalled, so the choice needs the
 * contract alone and the facts are supplied later by whoever uses the list. Each one builds drafts
 * keyed by id and gives them to draw, which completes them through entriesOf inside a
 * ManageLineTemplate element. None uses a hook, so they can also be called as plain functions.
 */
import { OpenURL } from '@/core/enums';
import type { Contract } from '@/core/types/contract';
import { is4GBox, is4Gor5GKey, is5GBox, isKubo, isMobile, isXGBox } from '@/core/utils/lineTypes';
import { isIOS } from '@/core/utils/device';
import { nationalize } from '@/core/utils/phoneNumbers';
import { IconName } from '@/design/app';
import { dataType } from '@/modules/consumption';

import { draw } from './blocks';
import type { Block, BlockFacts } from './blocks';
import { toOutside, toPage, toRoute } from './entries';
import type { EntryDraft } from './entries';
import { manageText } from './wording.fr';

/**
 * The page receives the number in the form that nationalize returns, beside the contract's id.
 * Shared by the line block and the key block, so both carry the same restriction.
 */
const changeMyNumber = ({ contract: { id, numeroTel }, isRestricted }: BlockFacts): EntryDraft => ({
  ...toPage('changeMyNumber', { id, msisdn: nationalize(numeroTel) }),
  restrict: isRestricted,
});

const manual = (facts: BlockFacts) => (facts.isConsultTheManualOutside ? toOutside : toPage)('notice');

/**
 * An XG box that is neither 5G nor 4G gets an empty string; the tests run in that order, so 5G
 * prevails.
 */
function getXGBox(contract: Contract): string {
  if (is5GBox(contract)) return '5G';
  return is4GBox(contract) ? '4G' : '';
}

function MyLandlineMobile(facts: BlockFacts) {
  const { contract, isRestricted: restrict } = facts;
  const { id } = contract;
  const texts = 'manageEquipment.boxMylandAndMobileLine';
  const isMobileLine = isMobile(contract);
  // Rows appear in the order of these keys. An entry's own categorieClic replaces the category
  // given to draw, because entriesOf spreads the draft over its defaults.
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
  // The last argument replaces draw's default title, so the title and the icon both follow
  // isMobileLine.
  return draw(
    texts,
    isMobileLine ? IconName.PHONE_PLUS_SIM_CARD : IconName.PHONE,
    drafts,
    'Gerer_equipements_ma_ligne_fixe_et_mobile',
    manageText(`${texts}.${isMobileLine ? 'titleMobile' : 'title'}`),
  );
}

/** A box on the mobile network has no decoder: its television is an application. */
function tvAppDrafts({ tvApp }: BlockFacts): Record<string, EntryDraft> {
  // Until the answer is known the box is drawn with its title alone, and the row appears once
  // tvApp is supplied.
  if (!tvApp) return {};
  // If the application can be opened, its own address is used as a deep link. Otherwise the entry
  // opens an address outside, chosen by platform.
  const action = tvApp.canOpen
    ? { actionType: OpenURL.DEEPLINK, actionLink: tvApp.uri }
    : toOutside(isIOS ? 'qtvIos' : 'qtvAndroid');
  // Needs its own title: the id accessQtv and the wording key accessQTv differ in case, so the
  // default lookup would miss it.
  return { accessQtv: { ...action, title: manageText('manageEquipment.boxMyTV.accessQTv') } };
}

/**
 * The parameters of ConsumptionScreen contain a params object of their own, so source sits one
 * level down.
 */
const decoderDrafts = ({ contract: { id } }: BlockFacts) => ({
  changeAdultCode: toPage('parentalCode', { id }),
  changePurchaseCode: toPage('purchaseCode', { id }),
  viewVodPurchases: toRoute('ConsumptionScreen', { params: { source: dataType.VOD } }),
  manageCanalID: toPage('idvalmorincanal', { id }),
});

/**
 * Chosen for a Kubo or an XG box. The XG test comes first here, so a contract of both kinds gets
 * no decoder entries.
 */
function MyTv(facts: BlockFacts) {
  const drafts = isXGBox(facts.contract.abonnement) ? tvAppDrafts(facts) : decoderDrafts(facts);
  return draw('manageEquipment.boxMyTV', IconName.TV, drafts, 'Gerer_equipements_ma_television');
}

const MyKuboMessaging = () =>
  draw(
    'manageEquipment.boxMessaging',
    IconName.ENVELOPE,
    { changeMainEmail: toPage('changeUserId') },
    'Gerer_equipements_ma_messagerie_box',
  );

/**
 * Two entries open the same manageSimCard page, but only the one for replacing the card is refused
 * to a restricted user.
 */
const MyEsimSimCard = ({ contract: { id }, isRestricted: restrict }: BlockFacts) =>
  draw('manageEquipment.myEsimSimCard', IconName.SIM_CARD, {
    getMyPUKCode: toPage('manageSimCard', { id }),
    replaceMySIMCard: { ...toPage('manageSimCard', { id }), restrict },
    blockSim: { ...toPage('lostOrStole'), restrict },
    deleteSim: { ...toPage('helpDeletingEsim'), restrict },
  });

/**
 * isInsuredBySpb changes only which insurance page is opened; the restriction is the same for
 * both.
 */
const MyPhone = (facts: BlockFacts) =>
  draw('manageEquipment.myPhone', IconName.MOBILE, {
    consultTheInstructions: manual(facts),
    insureMyPhone: {
      ...toPage(facts.isInsuredBySpb ? 'insurancesSpb' : 'insurancesNomad', { id: facts.contract.id }),
      restrict: facts.isRestricted,
    },
    viewRepairFiles: toPage('repare'),
  });

const MyKey4G = (facts: BlockFacts) =>
  draw('manageEquipment.key4G', IconName.MOBILE, {
    consultTheInstructions: manual(facts),
    viewRepairFiles: toPage('repare'),
  });

const MyLineKey4G = (facts: BlockFacts) =>
  draw(
    'manageEquipment.key4GLine',
    IconName.AT,
    { changeMyNumber: changeMyNumber(facts) },
    'Gerer_equipements_ma_ligne_cle_4G',
  );

function MyXGBoxLine(facts: BlockFacts) {
  const XGBox = getXGBox(facts.contract);
  const texts = 'manageEquipment.myXGBoxLine';
  const drafts = {
    consultTheInstructions: { ...manual(facts), restrict: facts.isRestricted },
    viewRepairFiles: toPage('repare'),
  };
  // The name goes into the tag category as well as the title: a 4G box gives
  // Gerer_equipements_ma_ligne_4G_Box.
  const category = `Gerer_equipements_ma_ligne_${XGBox}_Box`;
  return draw(texts, IconName.BOX_4G, drafts, category, manageText(`${texts}.title`, { XGBox }));
}

/** The kinds are independent: one contract may be of several. */
export function equipmentBlocks(contract: Contract): Block[] {
  const [mobile, kubo, key] = [isMobile(contract), isKubo(contract), is4Gor5GKey(contract)];
  const xgBox = isXGBox(contract.abonnement);
  // Holds references to functions defined once in the module, so the same kinds give the same
  // references on each call. A key that is also mobile gets the two key blocks and the SIM card,
  // but neither the landline and mobile block nor the phone block, unless it is an XG box too,
  // which adds its own blocks.
  return [
    xgBox && MyXGBoxLine,
    xgBox && MyEsimSimCard,
    key && MyLineKey4G,
    (mobile || kubo) && !key && MyLandlineMobile,
    (kubo || xgBox) && MyTv,
    !mobile && !xgBox && MyKuboMessaging,
    !kubo && !xgBox && MyEsimSimCard,
    mobile && !key && MyPhone,
    key && MyKey4G,
  ].filter((shown) => shown !== false);
}
