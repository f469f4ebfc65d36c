/*
 * Draws a group of lines that share a way of paying, as one card for direct debit and another for
 * the other modes. Both show the lines through `AccordionLines` and build their click with
 * `useEdit`, which reports it and then calls `onClick`. Without `onClick` the cards still show the
 * lines, but nothing to change them with.
 */
import { StyleSheet, View } from 'react-native';

import type { TagFields } from '@/core/tags/pageVariables';
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Alert,
  Button,
  Link,
  SpacerSize,
  Text,
  Title,
} from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { Bold, Card, IconRow, SkeletonCard } from '../components/Card';
import { moreLines } from '../texts';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.myAccount.meansOfPayment.${name}`);

/** The first line, and the others folded under it. */
function AccordionLines({ lines: [first, ...others] }: { lines: string[] }) {
  // A single line needs nothing to unfold. With three, the first is the header, `moreLines(2)`
  // stands at its end, and the other two are in the body.
  if (others.length === 0) return <Bold>{first}</Bold>;
  return (
    <Accordion>
      <AccordionItem id="ONE">
        <AccordionHeader>
          <IconRow end={<Text level="TWO">{moreLines(others.length)}</Text>}>
            <Bold>{first}</Bold>
          </IconRow>
        </AccordionHeader>
        <AccordionBody>
          <View style={styles.others}>
            {others.map((line, index) => (
              <Bold key={index}>{line}</Bold>
            ))}
          </View>
        </AccordionBody>
      </AccordionItem>
    </Accordion>
  );
}

interface GroupProps {
  /**
   * Needs at least one entry, as the first becomes the heading. `groupByIban` keeps to this by
   * creating a group together with its first line.
   */
  lines: string[];
  /** Changes the bank details; absent for somebody who may not. */
  onClick?: () => void;
  /**
   * The page fields under which `useEdit` reports the click.
   */
  params: TagFields;
}

/**
 * Contains a hook, so both cards call it on each render, even when there is no `onClick`. The
 * function it returns is used only by a control that is drawn when `onClick` is present.
 */
function useEdit({ onClick, params }: GroupProps, nomclic: string) {
  const tagClick = useClickTag(params);
  return () => {
    // Reported first, because `onClick` may leave for another page.
    tagClick({ categorieclic: 'Mon_compte', nomclic });
    onClick?.();
  };
}

/** Lines that are paid by direct debit. */
export function MeansOfPaymentPA(props: GroupProps) {
  const edit = useEdit(props, 'Changement_CCB');
  return (
    <Card>
      <Title level="SIX">{text('lineTitle')}</Title>
      <AccordionLines lines={props.lines} />
      <Text level="TWO">{text('monthlyWithdrawal')}</Text>
      {props.onClick && (
        <Button variant="SECONDARY" onClick={edit}>
          {text('editIbanLabel')}
        </Button>
      )}
    </Card>
  );
}

/** Lines that are paid in any other way. */
export function MeansOfPaymentNPA(props: GroupProps) {
  // Has a click name of its own, so moving to direct debit is counted apart from changing the bank
  // details in `MeansOfPaymentPA`.
  const edit = useEdit(props, 'Passer_prelevement_auto');
  return (
    <Card onClick={props.onClick} role={props.onClick && 'link'} chevron={false}>
      <Title level="SIX">{text('lineTitle')}</Title>
      <AccordionLines lines={props.lines} />
      {props.onClick && (
        <Alert
          status="INFO"
          title={text('linkNPALabel')}
          description={<Link onClick={edit}>{text('changeToPA')}</Link>}
        />
      )}
    </Card>
  );
}

/**
 * The keys follow the order of the parts in `MeansOfPaymentPA`: title, lines, mode and button.
 * `map` also passes an index and the array, which `text` ignores.
 */
export const MeansOfPaymentSkeleton = () => (
  <SkeletonCard lines={['lineTitle', 'mockLinesSkeleton', 'monthlyWithdrawal', 'editIbanLabel'].map(text)} />
);

const styles = StyleSheet.create({ others: { gap: SpacerSize.TWO } });
