import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import {
  Icon,
  IconName,
  IconSize,
  Link,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyAlign,
} from '@/design/editions/blockedCalls';
import { useIsWebArea, usePlatformContext } from '@/packages/kit';

import { externalUrls } from '../rules';
import { t } from '../wording.fr';
import { ReturnButton } from './ReturnButton';

export function EmptyList() {
  const { uri } = usePlatformContext();
  const isWebArea = useIsWebArea();
  const help = { uri: externalUrls.FAQ, title: t('screens.BlockedCalls.components.webview.title') };

  return (
    <Screen header="none" scroll={{ centerContent: true }} footer={!isWebArea && <ReturnButton />}>
      <View style={styles.icon}>
        <Icon name={IconName.PHONE_BLOCKED} size={IconSize.LARGE} />
      </View>
      <Title level={TitleLevels.FOUR} typo={TypographyAlign.TEXT_CENTERED}>
        {t('screens.BlockedCalls.components.empty-list.title')}
      </Title>
      <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_CENTERED}>
        {t('screens.BlockedCalls.components.empty-list.know-more')}
        <Link inline level={TextLevels.TWO} onClick={() => uri.openUrl(help.uri, help)}>
          {t('screens.BlockedCalls.components.empty-list.link')}
        </Link>
      </Text>
      {isWebArea && <ReturnButton />}
    </Screen>
  );
}

const styles = StyleSheet.create({ icon: { alignSelf: 'center' } });
