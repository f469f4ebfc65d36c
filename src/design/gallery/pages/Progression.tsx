/*
 * Shows how far something has come, as bars, rings, steps and a timeline. Values are fixed, so
 * nothing moves; the steppers alone are computed, by one function that derives the state of each
 * step from a single place.
 */
import {
  Columns,
  IconName,
  Progress,
  ProgressRadial,
  Step,
  Stepper,
  Text,
  Timeline,
  TimelineContent,
  TimelineItem,
  TimelineMarker,
} from '../../app';
import type { Specimen } from '../Chapter';

/**
 * The labels also serve as React keys, so no two may be the same.
 */
const steps = ['Association', 'Lignes', 'Durée', 'Récapitulatif'];
/**
 * Places count from zero. `stepsAt(2)` marks "Association" and "Lignes" as done, "Durée" as active
 * and current, and leaves "Récapitulatif" with none of the three; `stepsAt(0)` has no step done.
 */
const stepsAt = (place: number) => (
  <Stepper>
    {steps.map((label, index) => (
      <Step
        key={label}
        label={label}
        active={index === place}
        current={index === place}
        done={index < place}
      />
    ))}
  </Stepper>
);

/**
 * The last bar gets 140, beyond the 100 before it, to show an excessive value. The rings pair a
 * second value smaller than the first (12 and 40) and one that is larger (50 and 10).
 */
export const progression: Specimen[] = [
  [
    'Progress 0, 35, 100, 140',
    [0, 35, 100, 140].map((value) => <Progress key={value} value={value} style={{ marginBottom: 8 }} />),
  ],
  ['Progress status', <Progress value={60} status="SUCCESS" />],
  [
    'ProgressRadial',
    <Columns>
      <ProgressRadial value={65} label="65 %" />
      <ProgressRadial
        value={40}
        secondValue={12}
        label={
          <>
            <Text typo={['has-text-centered', 'has-text-weight-semibold']}>48 Go</Text>
            <Text level="THREE" typo="has-text-centered">
              / 120 Go
            </Text>
          </>
        }
      />
      <ProgressRadial value={10} secondValue={50} />
    </Columns>,
  ],
  [
    'ProgressRadial align, status',
    <ProgressRadial value={100} status="INFO" align="ALIGNED_END" label="∞" />,
  ],
  ['Stepper, première étape', stepsAt(0)],
  ['Stepper, troisième étape', stepsAt(2)],
  [
    'Timeline',
    <Timeline>
      <TimelineItem>
        <TimelineMarker iconName={IconName.PHONE} />
        <TimelineContent heading="Étape 1" content="Vous demandez le rattachement de la ligne" />
      </TimelineItem>
      <TimelineItem active>
        <TimelineMarker iconName={IconName.ENVELOPE} />
        <TimelineContent
          heading="Étape 2"
          content="Le titulaire reçoit un message avec un lien, qu’il ouvre pour donner son accord dans les sept jours"
        />
      </TimelineItem>
      <TimelineItem>
        <TimelineMarker iconName={IconName.CHECK} />
        <TimelineContent heading="Étape 3" content="La ligne apparaît dans votre espace client" />
      </TimelineItem>
    </Timeline>,
  ],
];
