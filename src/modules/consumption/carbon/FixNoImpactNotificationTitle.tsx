/*
 * Tells what box customers use and emit on average, in one sentence with its two figures in bold,
 * and links to a page that explains it. It stands in for the box's own card when the start date or
 * the amount of data is missing.
 */
import { spaceThousands } from '@/core/utils/numbers';
import { Alert, IconName, Link, Text, TypographyBold } from '@/design/app';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';

import type { BoxCarbonDetails } from './ImpactCarbon';
import { t } from './wording.fr';

const texts = 'modules.consumption.impactCarbone.notificationFixe.title';
const strong = TypographyBold.TEXT_WEIGHT_SEMIBOLD;

interface FixNoImpactNotificationTitleProps {
  /**
   * Both go and co2 are filled in: details that lack either are never kept.
   */
  impactCarbone: BoxCarbonDetails;
  goToWebview: (request: PageRequest) => Promise<void>;
}

/** What other customers emit, for a box whose own footprint isn't known. */
export function FixNoImpactNotificationTitle({
  impactCarbone,
  goToWebview,
}: FixNoImpactNotificationTitleProps) {
  // The title is looked up at the press, and the promise is dropped because the link has nothing
  // to wait for.
  const explain = () =>
    void goToWebview({ params: { uriKey: 'impactCarboneMobile', title: t(`${texts}.titleWebview`) } });
  return (
    <Alert
      iconName={IconName.CO2_EMISSION}
      description={
        <>
          <Text>
            {t(`${texts}.firstPart`)}
            <Text typo={strong}>{t(`${texts}.secondPart`, { valeurGo: impactCarbone.go })}</Text>
            {t(`${texts}.thirdPart`)}
            <Text typo={strong}>
              {t(`${texts}.lastPart`, { valeurCO2e: spaceThousands(impactCarbone.co2) })}
            </Text>
          </Text>
          <Link onClick={explain}>{t(`${texts}.link`)}</Link>
        </>
      }
    />
  );
}
