import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/design/components/Pressable';
import {
  Alert,
  Box,
  BoxContent,
  Button,
  Icon,
  IconName,
  InfoBlock,
  InfoBlockContent,
  InfoBlockHeader,
  Modal,
  SpacerSize,
  Text,
  Title,
} from '@/design/editions/orderTracking';
import type { AlertState, InfoBlockStatus } from '@/design/editions/orderTracking';
import { slopFor } from '@/design/helpers/touch';

import type { DetailRow } from '../rules/offers';

/** A row without a hint is no higher than this, so that it doesn't stand apart from the others. */
const entryHeight = 32;

interface Children {
  children?: ReactNode;
}

export const Stack = ({ dense, children }: Children & { dense?: boolean }) => (
  <View style={dense ? styles.dense : styles.stack}>{children}</View>
);

export const Row = ({ children }: Children) => <View style={styles.row}>{children}</View>;

/** The part of a row that takes the room that the others leave. */
export const Wide = ({ children }: Children) => <View style={styles.wide}>{children}</View>;

export const Strong = ({ children }: Children) => <Text typo="has-text-weight-semibold">{children}</Text>;

export const Hint = ({ children }: Children) =>
  !!children && <Text typo="has-text-grey-dark">{children}</Text>;

export const Heading = ({ children }: Children) => <Title level="THREE">{children}</Title>;

export const Block = ({ title, children }: Children & { title?: string }) => (
  <Box>
    <BoxContent style={styles.stack}>
      {!!title && <Heading>{title}</Heading>}
      {children}
    </BoxContent>
  </Box>
);

export const Fact = ({ iconName, title, content }: Omit<DetailRow, 'id'>) => (
  <Row>
    <Icon name={iconName} />
    <Wide>
      <Strong>{title}</Strong>
      <Hint>{content}</Hint>
    </Wide>
  </Row>
);

interface EntryProps {
  iconName: IconName;
  label: string;
  hint?: string;
  isBusy?: boolean;
  onClick: () => void;
}

/** A row that leads somewhere. It doesn't answer while it is busy. */
export const Entry = ({ iconName, label, hint, isBusy, onClick }: EntryProps) => (
  <Pressable
    role="link"
    aria-busy={isBusy}
    disabled={isBusy}
    onClick={onClick}
    slop={slopFor(entryHeight)}
    style={[styles.row, styles.entry]}
  >
    <Icon name={iconName} />
    <Wide>
      <Strong>{label}</Strong>
      <Hint>{hint}</Hint>
    </Wide>
    <Icon name={isBusy ? IconName.CLOCK : IconName.ARROW_RIGHT} size="smaller" />
  </Pressable>
);

interface ActionProps extends Children {
  onClick: () => unknown;
  loading?: boolean;
  disabled?: boolean;
  outlined?: boolean;
}

/** A button that doesn't answer while it is busy. `sendingButton` gives the state of one that sends something. */
export const Action = ({ onClick, outlined, ...rest }: ActionProps) => (
  <Button
    variant={outlined ? 'TERTIARY' : 'PRIMARY'}
    pressWhileLoading={false}
    onClick={() => void onClick()}
    {...rest}
  />
);

export const Notice = (props: {
  alert: AlertState;
  title: string;
  description?: string;
  isSpoken?: boolean;
}) => <Alert display {...props} />;

interface MessageProps extends Children {
  status?: InfoBlockStatus;
  iconName?: IconName;
  title: string;
  text?: string;
}

/** What happened, or that there is nothing; its children are what to do next. */
export const Message = ({ status, iconName, title, text, children }: MessageProps) => (
  <Stack>
    <InfoBlock>
      <InfoBlockHeader status={status} customIcon={iconName}>
        {title}
      </InfoBlockHeader>
      {!!text && <InfoBlockContent>{text}</InfoBlockContent>}
    </InfoBlock>
    {children}
  </Stack>
);

export const Sheet = ({
  children,
  ...modal
}: Children & { active: boolean; title: string; onClose: () => void }) => (
  <Modal bottom closeIcon swipable={false} {...modal}>
    <View style={[styles.stack, styles.sheet]}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({
  stack: { gap: 12 },
  dense: { gap: SpacerSize.SMALLER },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  entry: { minHeight: entryHeight },
  sheet: { paddingHorizontal: SpacerSize.MEDIUM, paddingBottom: SpacerSize.LARGE },
});
