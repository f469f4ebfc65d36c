import { runInAction } from 'mobx';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { tWithConditions } from '@/core/wording/t';
import { Button, Icon, IconColor, IconName, IconSize, Text, Title } from '@/design/app';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTracking1705 } from '@/screenHelpers/tags/tagPlan';

import { handleNavigationFromParentScreen, useRedirectToLines } from '../redirects';
import { onboardingLinesScreen } from '../routeNames';
import { t } from '../wording.fr';

const texts = 'modules.customizeMyLines.renameMyLine.renameStatus.success';

export function RenameLineSuccess() {
  const { contractId, isChildLine, parentScreen } = useRouteParams<'RenameLineSuccess'>() ?? {};
  const { lineSelectoreStore } = useStores();
  const { handleRedirectToLines } = useRedirectToLines();
  useTracking1705();

  function configureChildMode() {
    if (contractId) runInAction(() => (lineSelectoreStore.currentContractId = contractId));
    handleRedirectToLines(contractId, true);
  }

  const footer = (
    <>
      {isChildLine && parentScreen !== onboardingLinesScreen && (
        <Button variant="PRIMARY" onClick={configureChildMode}>
          {t(`${texts}.childCta1`)}
        </Button>
      )}
      <Button
        variant={isChildLine ? 'SECONDARY' : 'PRIMARY'}
        onClick={() => handleNavigationFromParentScreen(parentScreen)}
      >
        {tWithConditions(`${texts}.goBackLinesOrHome`, parentScreen === BottomTapScreens.HOME_SCREEN)}
      </Button>
    </>
  );

  return (
    <Screen
      title={t('modules.customizeMyLines.renameMyLine.titleScreen')}
      scroll={{ centerContent: true }}
      footer={footer}
    >
      <Icon
        name={IconName.CHECK_CIRCLE}
        color={IconColor.SUCCESS}
        size={IconSize.HUGE}
        align="ALIGNED_CENTER"
      />
      <Title isSpoken level="FOUR" typo="has-text-centered">
        {t(`${texts}.title`)}
      </Title>
      <Text level="TWO" typo="has-text-centered">
        {t(`${texts}.description`)}
      </Text>
    </Screen>
  );
}
