import { getConfigParameter } from '@/core/config/appConfig';
import type { Answered, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { NotificationItem } from '@/core/types/notification';
import { isMobile } from '@/core/utils/lineTypes';
import { IconName, TesseraColor } from '@/design/app';
import { isReadyToInstall } from '@/modules/esim';
import type { SimRecord } from '@/modules/myLines';
import { BottomTapScreens } from '@/navigation/routeNames';

import { getAlertConfig, hasUnpayedNotificationForContract } from './rules';

/** An alert at the foot of a line's card. */
export interface CardAlert {
  iconName: IconName;
  /** A wording key. */
  text: string;
  /** What the link in the text does. */
  onClick?: () => void;
  backgroundColor?: TesseraColor;
}

/** What the alerts read of a line's consumption. */
type LineUse = Answered<{
  typeLigne: string;
  suiviConsoMobile: Answered<{ horsForfait: Answered<{ montantTotalHorsForfaitTTC: number }> }>;
}>;

export interface LineFacts {
  contractId: string;
  selectedContract: Contract;
  consumptionContract: Maybe<LineUse>;
  notifications: NotificationItem[];
  simList: SimRecord[];
  isSimListLoading: boolean;
  isEsimV2Enabled: boolean;
  handleEsimNavigation: (parentScreen: string) => void;
}

const texts = 'modules.myLinesNew.solvantaCockpit.alerts';
const warning = (text: string): CardAlert => ({ iconName: IconName.EXCLAMATION_CIRCLE, text });
const hint = (text: string): CardAlert => ({ iconName: IconName.INFOS_CIRCLE, text });

const hasEsimToInstall = ({ contractId, isEsimV2Enabled, selectedContract, simList }: LineFacts): boolean =>
  isEsimV2Enabled &&
  isMobile(selectedContract) &&
  isReadyToInstall(simList.find((sim) => sim.contractId === contractId));

/** A line's most pressing alert. None is chosen before the SIM cards are known, so that none replaces another. */
export function getAlertProps(facts: LineFacts): CardAlert | null {
  const { consumptionContract, contractId, handleEsimNavigation, isSimListLoading, notifications } = facts;
  if (isSimListLoading) return null;
  const mobile = consumptionContract?.typeLigne === 'MOBILE';
  const overrun = consumptionContract?.suiviConsoMobile?.horsForfait?.montantTotalHorsForfaitTTC ?? 0;
  const isNotified = (key: string) =>
    notifications.some((notice) => notice.keyWording === key && notice.contractId === contractId);

  return getAlertConfig<CardAlert>(getConfigParameter('alertSolvantaCardHomeLineOrder'), {
    EsimNotificationOnCard: mobile &&
      hasEsimToInstall(facts) && {
        ...warning('common.solvantaHomeScreen.esimAlertError'),
        onClick: () => handleEsimNavigation(BottomTapScreens.HOME_SCREEN),
      },
    IncidentBeingResolved:
      !mobile && isNotified('alerte_incident_global') && warning(`${texts}.incidentBeingResolved`),
    OutOfPackage: mobile && overrun > 0 && warning(`${texts}.outPackage`),
    PackageConsumedAlert:
      mobile && isNotified('alerte_depassement_forfait_100') && hint(`${texts}.dataConsumed`),
    PackageExceedingAlert:
      mobile && isNotified('alerte_depassement_forfait_80') && hint(`${texts}.dataExhausted`),
    UnpayedNotificationCard: hasUnpayedNotificationForContract(notifications, contractId) && {
      ...warning(`${texts}.unpayedInvoices`),
      backgroundColor: TesseraColor.ERROR_FADE,
    },
  });
}
