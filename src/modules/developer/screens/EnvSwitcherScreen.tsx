import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { currentEnvConfig, currentURIsConfig } from '@/core/config/environments';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Text, Title, View } from '@/design/app';
import { useEnv } from '@/screenHelpers/config/useEnv';
import { useLocale } from '@/screenHelpers/config/useLocale';

import { Panel } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { Choices } from '../environments/Choices';
import { GraphqlApiStatus } from '../environments/GraphqlApiStatus';
import { shownValue } from '../environments/tablesText';
import type { Pair } from '../environments/tablesText';
import { StubsAccountPicker } from '../signIn/StubsAccountPicker';
import { t } from '../wording.fr';

const local = 'LOCAL';

const fetchKeysAndValues = (pairs: readonly Pair[] | undefined) =>
  pairs?.map((pair) => (
    <View key={pair.key}>
      <Text level="THREE" typo="has-text-weight-semibold">
        {pair.key}
      </Text>
      <Text level="THREE" style={styles.value}>
        {shownValue(pair)}
      </Text>
    </View>
  ));

/** Chooses the language, the back ends and the web sites, until the application ends. */
export function EnvSwitcherScreen({ opensOnLocal = false }: { opensOnLocal?: boolean }) {
  const env = useEnv();
  const { currentEnvType, currentURIsType } = env;
  const { Locales, currentLocale, setLocale } = useLocale();

  function chooseEnv(name: string) {
    env.setCurrentEnv(name);
    if (name === local) env.setCurrentURIs(local);
  }

  const open = useEffectEvent(() => {
    if (opensOnLocal && env.availableEnvTypes().includes(local)) chooseEnv(local);
  });
  useEffect(() => open(), []);

  return (
    <ToolPage id="EnvSwitcherScreenScrollView">
      <Title level="FIVE">
        {t('modules.debug_panel.env', { env: currentEnvType, type: currentURIsType })}
      </Title>
      <Choices
        caption={t('common.languages.switch')}
        names={Locales}
        labelOf={(locale) => t(`common.languages.${locale}`)}
        chosen={currentLocale}
        onChoose={setLocale}
      />
      <Choices
        caption="Services :"
        names={env.availableEnvTypes()}
        chosen={currentEnvType}
        onChoose={chooseEnv}
      />
      <Choices
        caption="Fronts :"
        names={env.availableURIsTypes()}
        chosen={currentURIsType}
        onChoose={env.setCurrentURIs}
      />
      <GraphqlApiStatus />
      {currentEnvType.includes(local) && currentURIsType.includes(local) && <StubsAccountPicker />}
      <Text level="THREE">Env</Text>
      <Panel flat>{fetchKeysAndValues(currentEnvConfig())}</Panel>
      <Text level="THREE">URIs</Text>
      <Panel flat>{fetchKeysAndValues(currentURIsConfig())}</Panel>
    </ToolPage>
  );
}

/** The shortest way to the stub accounts. */
export const JddConnection = () => <EnvSwitcherScreen opensOnLocal />;

// An address has no blank to break at.
const styles = StyleSheet.create({ value: { maxWidth: '100%' } });
