import { StyleSheet } from 'react-native';

import { Box, BoxContent, Column, Columns, Text } from '@/design/app';
import { CheckMark } from '@/design/components/CheckMark';

interface CustomOptionsProps<Option> {
  array: readonly Option[];
  onClick: (option: Option) => void;
  /** Whether the option of this value is chosen. */
  checked: (value: string) => boolean;
  label: (option: Option) => string;
}

/** Options side by side. Each one's box is its check box, as a whole. */
export function CustomOptions<Option extends { value: string }>(props: CustomOptionsProps<Option>) {
  const { array, onClick, checked, label } = props;
  const isAlone = array.length <= 1;
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      {array.map((option) => {
        const isChecked = checked(option.value);
        return (
          <Column key={option.value} style={[styles.option, isAlone && styles.alone]}>
            <Box
              role="checkbox"
              aria-checked={isChecked}
              aria-label={label(option)}
              onClick={() => onClick(option)}
            >
              <BoxContent style={styles.content}>
                <CheckMark checked={isChecked} />
                <Text style={styles.label}>{label(option)}</Text>
              </BoxContent>
            </Box>
          </Column>
        );
      })}
    </Columns>
  );
}

const styles = StyleSheet.create({
  option: { padding: 2 },
  alone: { maxWidth: '50%' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
