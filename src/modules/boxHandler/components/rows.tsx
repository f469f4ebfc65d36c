import { Children, Fragment, isValidElement, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccordionBody, AccordionHeader, AccordionItem, Divider, SpacerSize, Text } from '@/design/app';
import type { TextProps } from '@/design/components/Text';

export const Strong = (props: TextProps) => <Text level="ONE" typo="has-text-weight-semibold" {...props} />;

interface LineProps {
  start?: ReactNode;
  end?: ReactNode;
  children: ReactNode;
}

/** Its children take the room between what stands at its start and at its end. */
export const Line = ({ start, end, children }: LineProps) => (
  <View style={styles.line}>
    {start}
    <View style={styles.rest}>{children}</View>
    {!!end && <View>{end}</View>}
  </View>
);

interface FactProps {
  label: string;
  value?: string;
  /** Nobody knows the value yet. */
  isAwaited?: boolean;
}

export const Fact = ({ label, value, isAwaited }: FactProps) => (
  <View style={styles.fact}>
    <Text>{label}</Text>
    <View style={styles.value}>
      <Text skeleton={isAwaited} typo={['has-text-right', 'has-text-weight-semibold']}>
        {isAwaited ? '000.000.000.00' : value}
      </Text>
    </View>
  </View>
);

/** Rows with a divider between them. */
export const Divided = ({ children }: { children: ReactNode }) => (
  <View style={styles.divided}>
    {Children.toArray(children).map((row, index) => (
      <Fragment key={isValidElement(row) ? row.key : index}>
        {index > 0 && <Divider />}
        {row}
      </Fragment>
    ))}
  </View>
);

export const foldingTypo = (isOpen: boolean) => (isOpen ? 'has-text-info' : 'has-text-main');

interface FoldingProps {
  /** A text, or what renders the header in the colour of its state. */
  header: string | ((isOpen: boolean) => ReactNode);
  startsOpen?: boolean;
  /** It is a row of another section, and has no frame. */
  isNested?: boolean;
  children: ReactNode;
}

export function Folding({ header, startsOpen = false, isNested, children }: FoldingProps) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <AccordionItem
      active={isOpen}
      onClick={() => setOpen(!isOpen)}
      {...(isNested && { paddingless: true, inset: 0, style: styles.frameless })}
    >
      <AccordionHeader>
        {typeof header === 'string' ? (
          <Strong typo={['has-text-weight-semibold', foldingTypo(isOpen)]}>{header}</Strong>
        ) : (
          header(isOpen)
        )}
      </AccordionHeader>
      <AccordionBody>{children}</AccordionBody>
    </AccordionItem>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  rest: { flex: 1 },
  fact: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacerSize.THREE },
  value: { flexGrow: 1, flexShrink: 1 },
  divided: { gap: SpacerSize.THREE },
  frameless: { borderWidth: 0 },
});
