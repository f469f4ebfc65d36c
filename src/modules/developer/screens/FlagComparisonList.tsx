import { StyleSheet } from 'react-native';

import { Icon, IconName, IconSize, Text, Title } from '@/design/app';

import { Field, Line, Panel } from '../components/pieces';
import { ToolList } from '../components/ToolList';
import { useCompareFlag } from '../config/useCompareFlag';
import type { ComparedFlag } from '../config/useCompareFlag';
import { breakable } from '../texts';

const present = { name: IconName.CHECK, color: 'SUCCESS', accessibilityLabel: 'present' } as const;
const missing = { name: IconName.TIMES, color: 'ERROR', accessibilityLabel: 'missing' } as const;

function FlagRow({ flag, existsInDistant }: ComparedFlag) {
  return (
    <Panel flat>
      <Line end={<Icon size={IconSize.MEDIUM} {...(existsInDistant ? present : missing)} />}>
        <Text level="THREE" style={styles.flag}>
          {breakable(flag)}
        </Text>
      </Line>
    </Panel>
  );
}

/** Shows the flags that stay off because the operator sends no toggle for them. */
export function FlagComparisonList() {
  const { filteredToggles, searchTerm, setSearchTerm } = useCompareFlag();
  return (
    <ToolList
      header={
        <>
          <Title level="FIVE">Flag Comparison List</Title>
          <Field placeholder="Search flag" testId="searchInput" value={searchTerm} onType={setSearchTerm} />
        </>
      }
      data={filteredToggles}
      keyExtractor={({ flag }) => flag}
      renderItem={({ item }) => <FlagRow {...item} />}
    />
  );
}

const styles = StyleSheet.create({ flag: { maxWidth: '100%' } });
