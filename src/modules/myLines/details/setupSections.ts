/*
 * Builds the boxes of rows for managing a line, from facts that the caller has already gathered.
 * setupSections picks a builder by the device behind the line's type; the builder puts together
 * rows that lead to a screen of the app or to a web page, and section drops those that don't
 * apply. Titles and labels are found in the wording by the row's name, so a name here has to match
 * a path there.
 */
import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { TypeLine } from '@/core/enums';
import { deviceOf } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';
import { removeSpaces } from '@/core/utils/texts';

import type { ManageAndSetupBox, ManageAndSetupContent } from '../components/ManageAndSetupContent';
import type { Contract } from '../models/Contract';
import { myLineNavigationScreenList, MyLinesRouteName } from '../routeNames';
import { t } from './wording.fr';

interface SetupFacts {
  contract: Contract;
  fullName: string;
  kuboEmail: string | undefined;
  isRestricted: boolean;
  isBlockedCallsEnabled: boolean;
  isWebviewModifyLineUserEnabled: boolean;
  isWebviewUserRightEnabled: boolean;
  simCard: ManageAndSetupBox | null;
}

type Row = ManageAndSetupContent;

const texts = 'modules.myLines.manageAndSetup';

/**
 * Looks for the key rather than its value: the mail row passes an undefined content when there is
 * no address, and the wording has no content for that row to fall back on.
 */
const row = (name: string, changes: Partial<Row>): Row => ({
  title: t(`${texts}.${name}.label`),
  content: 'content' in changes ? changes.content : t(`${texts}.${name}.content`),
  actionLabel: t(`${texts}.${name}.actionLabel`),
  actionDisplay: true,
  ...changes,
});

const routeRow = (name: string, route: string) => row(name, { actionType: 'locale', actionLink: route });

/**
 * The number goes into the link without its spaces: '06 39 98 01 01' becomes 0639980101.
 */
const pageRow = (name: string, key: UriKey, { id, phoneNumber }: Contract, changes?: Partial<Row>) =>
  row(name, {
    actionType: 'webview',
    actionLink: getUrl({ key, data: { id, msisdn: removeSpaces(phoneNumber) } }).url,
    actionWebviewTitle: t(`${texts}.${name}.webviewTitle`),
    ...changes,
  });

const blockedCallsRow = () => routeRow('mobile.blockedCall', myLineNavigationScreenList.BLOCKED_CALL_SCREEN);
/**
 * Mobile lines use this row too, with the wording of fixed lines, since only that branch has texts
 * for it. The blocked calls row does the reverse.
 */
const phoneBookRow = (contract: Contract) => pageRow('fixe.phoneBook', 'universalPhoneBook', contract);

/**
 * A row whose condition is false leaves no gap, and the others keep their order.
 */
const section = (title: string, rows: (Row | false)[]): ManageAndSetupBox => ({
  title: t(`${texts}.${title}`),
  contents: rows.filter((shown) => shown !== false),
});

/**
 * mobileSections also serves keys and wireless boxes, so the type is checked here before a change
 * of user is offered.
 */
const userRow = ({ contract, fullName: name, ...facts }: SetupFacts) =>
  pageRow('mobile.whoUseMyLine', 'changeUserLine', contract, {
    content: t(`${texts}.mobile.whoUseMyLine.content`, { name, type: contract.profileRights }),
    infoHolder: true,
    actionDisplay: facts.isWebviewModifyLineUserEnabled && contract.typeLine === TypeLine.MOBILE,
  });

function mobileSections(facts: SetupFacts): ManageAndSetupBox[] {
  const { contract, isRestricted, simCard } = facts;
  const isBox = deviceOf(contract.typeLine) === 'wirelessBox';
  const { phoneNumber } = contract;
  // A line without a number reads "Connu dès l'activation" and has no action; a wireless box shows
  // its number but offers no change of it.
  const number = {
    content: phoneNumber || t(`${texts}.mobile.myLine.noNumber`),
    actionDisplay: !!phoneNumber && !isBox,
  };
  const line = section('mobile.title', [
    !isRestricted && pageRow('mobile.myLine', 'changeMsisdn', contract, number),
    facts.isWebviewUserRightEnabled && userRow(facts),
    facts.isBlockedCallsEnabled && blockedCallsRow(),
    !isRestricted && !isBox && phoneBookRow(contract),
    routeRow('mobile.consumption', MyLinesRouteName.ConsumptionScreen),
  ]);
  return simCard ? [line, simCard] : [line];
}

const boxSections = ({ contract, ...facts }: SetupFacts): ManageAndSetupBox[] => [
  section('fixe.title', [
    pageRow('fixe.myLine', 'changeMyNumber', contract, { content: contract.phoneNumber }),
    pageRow('fixe.messaging', 'setupVoicemail', contract),
    facts.isBlockedCallsEnabled && blockedCallsRow(),
    !facts.isRestricted && phoneBookRow(contract),
    routeRow('fixe.consumption', MyLinesRouteName.ConsumptionScreen),
  ]),
  section('fixe.mail.title', [pageRow('fixe.mail', 'changeUserId', contract, { content: facts.kuboEmail })]),
];

/**
 * The Record makes the compiler ask for an entry when a device is added. A wireless box is set up
 * like a mobile line, not like a home box.
 */
const sectionsFor: Record<LineDevice, (facts: SetupFacts) => ManageAndSetupBox[]> = {
  phone: mobileSections,
  key: mobileSections,
  homeBox: boxSections,
  wirelessBox: mobileSections,
  unknown: () => [],
};

/** What can be set on a line. */
export const setupSections = (facts: SetupFacts): ManageAndSetupBox[] =>
  sectionsFor[deviceOf(facts.contract.typeLine)](facts);
