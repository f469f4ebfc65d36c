import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Box,
  BoxContent,
  Input,
  SpacerSize,
  Switch,
  Text,
  Title,
  View,
} from '@/design/app';
import type { AccordionItemProps } from '@/design/components/Accordion';
import type { BoxProps } from '@/design/components/Box';
import type { InputProps } from '@/design/components/Input';
import { navigate } from '@/navigation/navigate';
import type { PlainRouteName } from '@/navigation/RouteParams';

import { breakable } from '../texts';
import { useWhenSignedIn } from './useWhenSignedIn';

/** A box with its pieces one under the other. */
export function Panel({ children, ...box }: BoxProps) {
  return (
    <Box {...box}>
      <BoxContent style={styles.panel}>{children}</BoxContent>
    </Box>
  );
}

interface TileProps {
  title: string;
  text?: string;
  textLevel?: 'THREE' | 'FOUR';
  /** It leads to a customer's screen. */
  forSignedIn?: boolean;
  onClick: () => void;
}

/** Does one thing when it is pressed. */
export function Tile({ title, text, textLevel = 'FOUR', forSignedIn, onClick }: TileProps) {
  const whenSignedIn = useWhenSignedIn();
  return (
    <Box
      chevron={false}
      onClick={() => (forSignedIn ? whenSignedIn(onClick) : onClick())}
      style={styles.tile}
    >
      <BoxContent>
        <Title level="SIX">{title}</Title>
        {!!text && <Text level={textLevel}>{text}</Text>}
      </BoxContent>
    </Box>
  );
}

/** Opens a tool. */
export function RouteTile({ route, ...tile }: Omit<TileProps, 'onClick'> & { route: PlainRouteName }) {
  return <Tile {...tile} onClick={() => navigate(route)} />;
}

/** The tiles of one subject. */
export const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Title level="FOUR">{title}</Title>
    {children}
  </>
);

/** A section that expands. */
export function Fold({ title, children, ...item }: AccordionItemProps & { title: string }) {
  return (
    <Accordion>
      <AccordionItem {...item}>
        <AccordionHeader>
          <Text level="ONE" typo="has-text-weight-bold">
            {title}
          </Text>
        </AccordionHeader>
        <AccordionBody>
          <View style={styles.panel}>{children}</View>
        </AccordionBody>
      </AccordionItem>
    </Accordion>
  );
}

/** Something that takes the whole line, but for what stands at its end. */
export function Line({ children, end }: { children: ReactNode; end: ReactNode }) {
  return (
    <View style={styles.line}>
      <View flexable>{children}</View>
      {end}
    </View>
  );
}

/** A name from the code, which has no blank to break at. */
export const Name = ({ children }: { children: string }) => (
  <Title level="SIX" style={styles.name}>
    {breakable(children)}
  </Title>
);

interface SwitchLineProps {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** The test id of the switch's place. */
  id?: string;
}

export function SwitchLine({ title, checked, onChange, id }: SwitchLineProps) {
  const control = (
    <View id={id} style={styles.narrow}>
      <Switch aria-label={title} checked={checked} onChange={({ switchState }) => onChange(switchState)} />
    </View>
  );
  return (
    <Line end={control}>
      <Name>{title}</Name>
    </Line>
  );
}

/** A field for names and values, which the keyboard leaves as they are typed. */
export function Field({ onType, ...input }: InputProps & { onType: (text: string) => void }) {
  return (
    <Input
      autoCapitalize="none"
      autoCorrect={false}
      onChange={({ inputValue }) => onType(inputValue)}
      {...input}
    />
  );
}

const styles = StyleSheet.create({
  panel: { gap: SpacerSize.THREE },
  tile: { flexGrow: 1 },
  narrow: { width: 'auto' },
  name: { maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
});
