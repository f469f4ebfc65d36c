import { StyleSheet } from 'react-native';

import { Column, Columns, GapSize, Icon, IconName, SpacerSize, Text, View } from '@/design/app';

interface PageRowProps {
  iconName: string;
  label: string;
  onClick: () => void;
}

/** A row that opens one of the operator's pages. */
export function PageRow({ iconName, label, onClick }: PageRowProps) {
  return (
    <View role="link" aria-label={label} onClick={onClick} style={styles.row}>
      <Columns gap={GapSize.THREE} verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon name={iconName} size="small" />
        </Column>
        <Column>
          <Text level="TWO" typo="has-text-weight-semibold">
            {label}
          </Text>
        </Column>
        <Column narrow>
          <Icon name={IconName.ARROW_RIGHT} size="smaller" />
        </Column>
      </Columns>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: SpacerSize.EIGHT, paddingVertical: SpacerSize.TWO, justifyContent: 'center' },
});
