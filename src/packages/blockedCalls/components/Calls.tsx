import { observer } from 'mobx-react-lite';

import { RetryLink } from '@/components/errors/RetryLink';
import { Screen } from '@/components/screen/Screen';
import { getConfigParameter } from '@/core/config/appConfig';
import { StoreStatus } from '@/core/StoreStatus';
import {
  Alert,
  Box,
  BoxContent,
  Link,
  Spacer,
  SpacerSize,
  StatusState,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/editions/blockedCalls';
import { useIsWebArea, usePlatformContext } from '@/packages/kit';

import { externalUrls } from '../rules';
import { useStore } from '../stores';
import { t } from '../wording.fr';
import { CallsList } from './CallsList';
import { ReturnButton } from './ReturnButton';

function GoodToKnow() {
  const { uri } = usePlatformContext();
  const number = getConfigParameter('customer_service_number') ?? '';
  return (
    <Box>
      <BoxContent>
        <Title level={TitleLevels.SIX}>{t('screens.BlockedCalls.components.good-to-know.title')}</Title>
        <Spacer size={SpacerSize.TWO} />
        <Text level={TextLevels.ONE}>
          {t('screens.BlockedCalls.components.good-to-know.see')}
          <Link inline level={TextLevels.ONE} onClick={() => uri.openUrl(externalUrls.FAQ)}>
            {t('screens.BlockedCalls.components.good-to-know.link')}
          </Link>
          {t('screens.BlockedCalls.components.good-to-know.contact-us', { number })}
        </Text>
      </BoxContent>
    </Box>
  );
}

const ErrorMessage = ({ onRetry }: { onRetry: () => unknown }) => (
  <Alert
    isSpoken
    status={StatusState.WARNING}
    title={t('screens.BlockedCalls.components.error.title')}
    description={
      <>
        <Text>{t('screens.BlockedCalls.components.error.message')}</Text>
        <RetryLink onRetry={onRetry} />
      </>
    }
  />
);

/** After a failure, the calls that are known stay below its notice. */
export const Calls = observer(function Calls({ onRetry }: { onRetry: () => unknown }) {
  const hasFailed = useStore('blockedCallsStore').status === StoreStatus.ERROR;
  const isWebArea = useIsWebArea();
  const returnButton = hasFailed && <ReturnButton />;

  return (
    <Screen header="none" footer={!isWebArea && returnButton}>
      {!isWebArea && (
        <Title level={TitleLevels.FOUR} testId="blockedCallsTitle">
          {t('screens.BlockedCalls.components.app-title')}
        </Title>
      )}
      <GoodToKnow />
      <Box>
        <BoxContent>
          <Title level={TitleLevels.SIX}>{t('screens.BlockedCalls.components.title')}</Title>
          <Text level={TextLevels.TWO}>{t('screens.BlockedCalls.components.sub-title')}</Text>
          <Spacer size={SpacerSize.TWO} />
          {hasFailed && <ErrorMessage onRetry={onRetry} />}
          <CallsList />
        </BoxContent>
      </Box>
      {isWebArea && returnButton}
    </Screen>
  );
});
