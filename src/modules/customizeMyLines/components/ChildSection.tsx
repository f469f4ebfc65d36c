/*
 * Explains what a child's line is and lets the customer mark the line as one with a switch. It
 * holds no state: the switch shows `isChildLine`, and a change only calls back to the parent,
 * which must pass the new value down. The notice at the end appears while that value is true.
 */
import { StyleSheet, View } from 'react-native';

import { BulletList } from '@/components/layout/BulletList';
import { Alert, IconName, SpacerSize, StatusState, Switch, Text, Title } from '@/design/app';

import { t } from '../wording.fr';

interface ChildSectionProps {
  isChildLine: boolean;
  /**
   * Blocks the switch alone; the texts and the notice stay as they are.
   */
  disabled: boolean;
  handleChildrenToggle: () => void;
}

/**
 * Completes a key below the child section, so `title` becomes
 * `modules.customizeMyLines.renameMyLine.child.title`.
 */
const text = (name: string) => t(`modules.customizeMyLines.renameMyLine.child.${name}`);

export const ChildSection = ({ isChildLine, disabled, handleChildrenToggle }: ChildSectionProps) => (
  <View style={styles.section}>
    <Title level="SIX">{text('title')}</Title>
    <Text level="TWO">{text('description.desc1')}</Text>
    <BulletList items={['desc2', 'desc3', 'desc4'].map((name) => text(`description.${name}`))} />
    <View style={styles.row}>
      <View style={styles.label}>
        <Text level="TWO" typo="has-text-weight-semibold">
          {text('description.switchText')}
        </Text>
      </View>
      <View>
        <Switch
          aria-label={text('description.switchText')}
          checked={isChildLine}
          disabled={disabled}
          onChange={handleChildrenToggle}
        />
      </View>
    </View>
    {isChildLine && (
      <Alert status={StatusState.INFO} iconName={IconName.INFOS_CIRCLE} title={text('alertDesc')} />
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: SpacerSize.TWO },
  label: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR, minHeight: 44 },
});
