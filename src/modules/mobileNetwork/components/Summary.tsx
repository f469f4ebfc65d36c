/*
 * Presents the outcome of a test: a verdict for each need, a legend of the verdicts, and buttons
 * to go on. `Summary` has `rateNeed` judge each need by the measured speed, and `SummaryItem`
 * draws the result through `looks`. The overall verdict comes from the caller and decides the page
 * tag and the second button, so it is independent of the rows.
 */
import { useState } from 'react';

import { Button, Icon, IconName, Link, Modal, ModalBody, ModalFooter, Text, Title, View } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { networkPage, rateNeed } from '../rules';
import type { Measurement, Need, Verdict } from '../rules';
import { t } from '../wording.fr';
import { layout } from './styles';

const text = (key: string) => t(`modules.mobileNetwork.summary.${key}`);

/**
 * One table for the icon's colour, the keys of the texts and the tag. `SummaryModal` walks through
 * it, so the order here is the order of the legend.
 */
const looks = {
  GOOD: { color: 'SUCCESS', wording: 'good', tag: 'bon' },
  MEDIUM: { color: 'WARNING', wording: 'medium', tag: 'moyen' },
  BAD: { color: 'ERROR', wording: 'bad', tag: 'faible' },
} as const;

/**
 * The order matters: the list is cut after the first few, so a need moved up may become one that
 * shows from the start.
 */
const needs: [need: Need, wording: string][] = [
  ['web', 'webTitle'],
  ['video', 'videoTitle'],
  ['upload', 'uploadTitle'],
  ['download', 'downloadTitle'],
  ['sms', 'smsTitle'],
  ['mail', 'mails'],
];
/**
 * Collapsed, `slice(0, 3)` leaves web, video and upload. Expanded, the end is undefined and all
 * six show.
 */
const alwaysShown = 3;

/**
 * The verdict's word comes from the `result` texts, whereas the legend explains the same keys with
 * those of `summary`.
 */
const SummaryItem = ({ label, verdict }: { label: string; verdict: Verdict }) => (
  <View style={layout.row}>
    <Text style={layout.rest}>{label}</Text>
    <Text typo="has-text-weight-semibold">{t(`modules.mobileNetwork.result.${looks[verdict].wording}`)}</Text>
    <Icon name={IconName.NETWORK} color={looks[verdict].color} />
  </View>
);

const SummaryModal = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <Modal active={isOpen} title={text('title')} onClose={onClose}>
    <ModalBody style={layout.apart}>
      {Object.values(looks).map(({ color, wording }) => (
        <View key={wording} style={layout.row}>
          <Icon name={IconName.NETWORK} color={color} />
          <Text style={layout.rest}>{text(wording)}</Text>
        </View>
      ))}
    </ModalBody>
    <ModalFooter>
      <Button onClick={onClose}>{text('close')}</Button>
    </ModalFooter>
  </Modal>
);

interface SummaryProps {
  measurement: Measurement;
  globalResult: Verdict;
  restart: () => void;
}

/** What the connection is good for, and the ways on. */
export function Summary({ measurement, globalResult, restart }: SummaryProps) {
  const openPage = useWebView();
  const [isLegendOpen, setLegendOpen] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  // A `BAD` result is tagged as `Resultats_faible`.
  usePageTag(networkPage(`Resultats_${looks[globalResult].tag}`, 'Information'), 'mount');

  // Upload is rated by the upload speed and every other need, messages and mail included, by the
  // download speed. A `GOOD` result offers the way back; `MEDIUM` and `BAD` both offer the page on
  // network failures instead. A new test can be started in each case.
  return (
    <>
      <View style={layout.row}>
        <Title level="FOUR" style={layout.rest}>
          {text('myNeed')}
        </Title>
        <Icon
          name={IconName.INFOS_CIRCLE}
          color="MAIN"
          accessibilityLabel={text('title')}
          onClick={() => setLegendOpen(true)}
        />
      </View>
      {needs.slice(0, isExpanded ? undefined : alwaysShown).map(([need, wording]) => (
        <SummaryItem
          key={need}
          label={text(wording)}
          verdict={rateNeed(need, need === 'upload' ? measurement.upload : measurement.download)}
        />
      ))}
      <Link onClick={() => setExpanded(!isExpanded)}>{text(isExpanded ? 'seeLess' : 'seeMore')}</Link>
      {globalResult === 'GOOD' ? (
        <Button variant="SECONDARY" onClick={() => goBack()}>
          {text('goBack')}
        </Button>
      ) : (
        <Button variant="SECONDARY" onClick={() => void openPage({ params: { uriKey: 'networkFailure' } })}>
          {text('seeProblem')}
        </Button>
      )}
      <Button variant="PRIMARY" onClick={restart}>
        {text('restart')}
      </Button>
      <SummaryModal isOpen={isLegendOpen} onClose={() => setLegendOpen(false)} />
    </>
  );
}
