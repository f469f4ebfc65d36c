import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getAppConfig, getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { alphabeticOrder } from '@/core/utils/texts';
import { Chips, ChipsList } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { storage } from '@/platform/storage';
import { useRedraw } from '@/screenHelpers/screen/useRedraw';

import { Field, Panel, SwitchLine } from '../components/pieces';
import { ToolList } from '../components/ToolList';
import { keysToShow } from '../config/configValues';
import type { ConfigSection } from '../config/configValues';
import { InputConfig } from '../config/InputConfig';

/** Changes any value of the configuration in force. The next start takes it over if `dev` says so. */
export function AppConfigOverrider() {
  const { kaleon } = useStores();
  const redraw = useRedraw();
  const [search, setSearch] = useState('');
  const [selected, select] = useState('parameters');
  const config = getAppConfig() as Record<string, ConfigSection | undefined>;
  const section = config[selected] ?? {};

  function write(key: string, value: unknown) {
    section[key] = value;
    redraw();
    storage
      .setItem('appConfig', JSON.stringify(config))
      .catch((error: unknown) => kaleon.traceError(error, 'AppConfigOverrider'));
  }

  function drawValue(key: string) {
    const value = section[key];
    const change = (next: unknown) => write(key, next);
    return (
      <Panel testId={`config-${key}`}>
        {typeof value === 'boolean' ? (
          <SwitchLine title={key} checked={value} onChange={change} />
        ) : (
          <InputConfig itemKey={key} value={value} onUpdate={change} />
        )}
      </Panel>
    );
  }

  const header = (
    <>
      <Field placeholder="appconfig key" value={search} onType={setSearch} />
      <ChipsList style={styles.toTheEdges} contentContainerStyle={styles.ends}>
        {Object.keys(config)
          .sort(alphabeticOrder)
          .map((name) => (
            <Chips key={name} inverted active={name === selected} onClick={() => select(name)}>
              {name}
            </Chips>
          ))}
      </ChipsList>
    </>
  );

  return (
    <ToolList
      header={header}
      bounces={getConfigParameter('scrollview_bounce') ?? false}
      data={keysToShow(section, search)}
      // Two sections may have a key in common, and each has its own text for it.
      keyExtractor={(key) => `${selected}.${key}`}
      renderItem={({ item }) => drawValue(item)}
    />
  );
}

const chipMargin = 6;

const styles = StyleSheet.create({
  toTheEdges: { marginHorizontal: -pageMargin },
  ends: { paddingHorizontal: pageMargin - chipMargin },
});
