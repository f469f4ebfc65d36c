/*
 * Builds the progress, countdown, stepper and timeline specimens for one edition of the classic
 * components. The caller passes the edition in, and each specimen is a pair of a caption and the
 * element to show, so the same list can be drawn with another edition's components. The layout row
 * and the countdown deadline sit outside the function and are therefore shared by the specimens of
 * all editions.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

/**
 * The const assertion keeps values such as 'row' and 'wrap' as literal types, which the style prop
 * needs; a plain object would widen them to string.
 */
const row = { flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap' } as const;
/**
 * Computed once when the module loads: 50.5 hours is 181,800,000 ms, or 2 days, 2 hours and 30
 * minutes ahead. Both countdowns count to this same instant, and drawing them again does not push
 * it back.
 */
const deadline = new Date(Date.now() + 50.5 * 3_600_000);

export const progression = (edition: Classic): Specimen[] => {
  // The components come from the argument and not from an import, so the JSX below is bound to the
  // edition being shown.
  const { Countdown, Progress, ProgressItem, ProgressRadial, Stepper, StepperStep, View } = edition;
  const { Timeline, TimelineContent, TimelineItem, TimelineMarker } = edition;
  // Called twice below, with false and then true, so the two timelines differ in nothing but their
  // direction. The three items cover the done, active and undone states in that order.
  const timeline = (horizontal: boolean) => (
    <Timeline horizontal={horizontal}>
      <TimelineItem done>
        <TimelineMarker iconName="tsr-check" />
        <TimelineContent heading="Lundi" content="Commande validée" />
      </TimelineItem>
      <TimelineItem active>
        <TimelineMarker iconName="tsr-truck" />
        <TimelineContent
          heading="Mardi"
          content="Colis en route"
          contentLink="Suivre"
          onClick={() => undefined}
        />
      </TimelineItem>
      <TimelineItem undone>
        <TimelineMarker iconName="tsr-bell" />
        <TimelineContent heading="Jeudi" content="Livraison" />
      </TimelineItem>
    </Timeline>
  );
  return [
    ['Progress uniqueLegend', <Progress percent={35} uniqueLegend="35 Go sur 100 Go" />],
    [
      'Progress alert, legends',
      <Progress percent={66} alert="WARNING" firstExtremLegend="Faible" secondExtremLegend="Fort" />,
    ],
    [
      'Progress stacked',
      <Progress stacked>
        <ProgressItem percent={40} alert="SUCCESS" />
        <ProgressItem percent={20} alert="WARNING" />
        <ProgressItem percent={10} alert="ERROR" />
      </Progress>,
    ],
    [
      'ProgressRadial, secondPercent, full, disk, skeleton',
      <View style={row}>
        <ProgressRadial percent={65} label="65" description="Go restants" />
        <ProgressRadial percent={70} alert="INFO" secondPercent={25} secondAlert="WARNING" />
        <ProgressRadial full alert="SUCCESS" label="∞" />
        <ProgressRadial disk alert="INFO" label="12" description="SMS envoyés" />
        <ProgressRadial skeleton />
      </View>,
    ],
    ['Countdown', <Countdown deadline={deadline} />],
    ['Countdown small, centered, format', <Countdown deadline={deadline} format="dd-hh" small centered />],
    [
      'Stepper',
      <Stepper>
        <StepperStep done label="Équipements" step={1} />
        <StepperStep current label="Mode de retour" step={2} iconName="tsr-truck" />
        <StepperStep label="Étiquette" step={3} />
        <StepperStep label="Dépôt" step={4} />
      </Stepper>,
    ],
    [
      'Stepper centered, error',
      <Stepper centered>
        <StepperStep error label="Paiement" />
        <StepperStep label="Livraison" />
      </Stepper>,
    ],
    ['Timeline', timeline(false)],
    ['Timeline horizontal', timeline(true)],
  ];
};
