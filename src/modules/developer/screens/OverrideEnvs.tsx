import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';

import { envsConfig, stubbedEnvsConfig } from '@/core/config/environments';
import { Button, IconName, Link, SpacerSize, Textarea, Title, ToasterContext, View } from '@/design/app';
import type { ButtonVariant } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { clipboard } from '@/platform/clipboard';

import { ToolPage } from '../components/ToolPage';
import { DeveloperScreens } from '../DeveloperScreens';
import { readTables, writeTables } from '../environments/tablesText';
import { failureText } from '../texts';

const toast = { iconName: IconName.INFOS_CIRCLE } as const;

const textInForce = () => writeTables(envsConfig());

/** Buttons side by side, by their captions. */
function Actions({ variant, actions }: { variant: ButtonVariant; actions: Record<string, () => void> }) {
  return (
    <View style={styles.actions}>
      {Object.entries(actions).map(([caption, act]) => (
        <View key={caption} style={styles.action}>
          <Button variant={variant} onClick={act}>
            {caption}
          </Button>
        </View>
      ))}
    </View>
  );
}

/** Replaces the tables of environments and addresses, until the application ends. */
export function OverrideEnvs() {
  const toaster = useContext(ToasterContext);
  const [text, setText] = useState(textInForce);
  const tell = (title: string) => toaster.show({ ...toast, title, duration: 100, closable: toaster.hide });
  /** Stays for the usual time, since its reason is there to be read. */
  const tellFailure = (title: string, failure: unknown) =>
    toaster.show({ ...toast, title, description: failureText(failure), closable: toaster.hide });

  function update() {
    try {
      stubbedEnvsConfig.value = readTables(text, envsConfig());
      tell('Schema Updated');
    } catch (failure) {
      tellFailure('Schema Invalid', failure);
    }
  }

  const copy = () =>
    void clipboard.write(textInForce()).then(
      () => tell('data copy'),
      (failure: unknown) => tellFailure('Copy failed', failure),
    );

  function replaceText(next: string, told: string) {
    setText(next);
    tell(told);
  }

  return (
    <ToolPage>
      <Title level="FIVE">After overriding go to Env switcher for checking</Title>
      <Link onClick={() => navigate(DeveloperScreens.ENV_SWITCHER_SCREEN)}>Go to env switcher</Link>
      <Actions variant="PRIMARY" actions={{ 'Update Schema': update, Copy: copy }} />
      <Actions
        variant="SECONDARY"
        actions={{
          'Reset default input': () => replaceText(textInForce(), 'Input Reset'),
          'Clean input': () => replaceText('', 'Input Deleted'),
        }}
      />
      <Textarea
        accessibilityLabel="Schema"
        autoCapitalize="none"
        autoCorrect={false}
        customHeight={480}
        value={text}
        onChange={({ textareaValue }) => setText(textareaValue)}
      />
    </ToolPage>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: SpacerSize.THREE },
  action: { width: 'auto', flexGrow: 1, flexShrink: 1 },
});
