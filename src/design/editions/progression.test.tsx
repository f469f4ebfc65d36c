/*
 * Checks what shows progress: countdowns, bars, rings, loaders, steppers and timelines. The clock
 * is faked together with the timers, so a deadline and the ticks towards it move only when pass()
 * advances them. Two expectations depend on the edition: shopBanner fills its countdown from the
 * first drawing and does not limit the width of a step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * Date.now() is the faked clock only once beforeEach has run. Call this inside a test; the tables
 * hold plain seconds for that reason, as they are built earlier.
 */
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000);

inEveryEdition((edition, name) => {
  const { Countdown, Loader, Progress, ProgressItem, ProgressRadial, Stepper, StepperStep } = edition;
  const { TimelineContent, TimelineItem } = edition;

  it('counts down from its first tick, though it is given a new date at each drawing', () => {
    // Kept as a number so that each drawing gets a new Date of the same moment.
    const end = inSeconds(66).getTime();
    const countdown = () => <Countdown deadline={new Date(end)} format="mm-ss" />;
    render(countdown());
    expect(screen.root).toHaveTextContent(name === 'shopBanner' ? '1m6s' : '0m0s');
    // 600 and 400 make the one second of the first tick, with a new drawing in between. If a new
    // Date object restarted the timer, the tick would not come before 1600 and the text would not
    // yet be 1m5s, which is 66 - 1 seconds.
    pass(600);
    screen.rerender(countdown());
    pass(400);
    expect(screen.root).toHaveTextContent('1m5s');
  });

  it.each([
    [3, 'dd', 1],
    [1.5, 'ss', 1],
    [-3, 'dd', 0],
  ] as const)('ends on zeros from %s seconds in "%s", and says so %s time', (seconds, format, times) => {
    const event = jest.fn();
    render(<Countdown deadline={inSeconds(seconds)} format={format} event={event} />);
    // Six separate steps let the component redraw after each tick and go well past the deadline,
    // so a repeated event would be counted. With 1.5 seconds the deadline falls between two ticks
    // and must still be noticed once; one that had passed before the start is not announced.
    for (let second = 0; second < 6; second++) pass(1000);
    expect(screen.root).toHaveTextContent(/^0[js]$/);
    expect(event).toHaveBeenCalledTimes(times);
  });

  it('ends quietly where content gives a text for its event', () => {
    render(<Countdown deadline={inSeconds(2).toISOString()} event={'done' as never} />);
    // The ticks cross the deadline after two seconds, where calling a text as a function would
    // throw.
    expect(() => pass(4000)).not.toThrow();
  });

  it('keeps a bar within its track, and where it is for what is no number', () => {
    render(<Progress testID="it" percent={150} />);
    expect(screen.getByTestId('it')).toHaveProp('aria-valuenow', 100);
    expect(screen.getByTestId('progress-fill')).toHaveStyle({ backgroundColor: '#fe544b' });
    // The text '50' is not taken for a number: the bar stays at 100, where 150 was cut off, while
    // the new alert still recolours it.
    screen.rerender(<Progress testID="it" percent={'50' as never} alert="WARNING" />);
    expect(screen.getByTestId('it')).toHaveProp('aria-valuenow', 100);
    expect(screen.getByTestId('progress-fill')).toHaveStyle({ backgroundColor: '#FFBB33' });
  });

  it.each([
    [{ uniqueLegend: 'Tout', firstExtremLegend: 'A', secondExtremLegend: 'B' }, 'Tout'],
    [{ firstExtremLegend: 'A', secondExtremLegend: 'B' }, 'AB'],
    [{ firstExtremLegend: 'A' }, ''],
    [{ uniqueLegend: 'Tout', stacked: true }, ''],
  ])('a bar with %o reads "%s"', (props, text) => {
    // A single legend wins over the pair, one of the pair alone is not written, and a stacked bar
    // has no legend.
    render(<Progress {...props} />);
    expect(screen.root).toHaveTextContent(text);
  });

  it('draws a lone segment of a stacked bar', () => {
    // React passes a lone child as an element and not as an array, so this case differs from
    // several segments.
    render(
      <Progress stacked>
        <ProgressItem testID="it" percent={30} alert="SUCCESS" />
      </Progress>,
    );
    expect(screen.getByTestId('it')).toHaveStyle({ width: '30%', backgroundColor: '#007B52' });
  });

  it.each([
    [{}, 40, '12Go'],
    [{ full: true }, 100, '12Go'],
    [{ disk: true }, undefined, '12Go'],
    [{ disk: true, skeleton: true }, undefined, ''],
  ])('a ring with %o stands at %s', (props, value, text) => {
    // A full ring stands at 100 despite the 40 given here, and a disk has no value to report. Only
    // the skeleton drops the label and description.
    render(<ProgressRadial testID="it" percent={40} label="12" description="Go" {...props} />);
    expect(screen.root).toHaveAccessibilityValue({ now: value });
    expect(screen.root).toHaveTextContent(text);
  });

  it.each([
    ['', 90],
    ['Chargement', 120],
  ])('a loader titled "%s" is %s wide', (title, width) => {
    render(<Loader title={title} />);
    // The spoken label is the same with or without a title; the title itself is not written and
    // only widens the loader.
    expect(screen.getByLabelText('Chargement en cours')).toHaveStyle({ width });
    expect(screen.queryByText('Chargement')).toBeNull();
  });

  it.each([
    [[], 'A1/3'],
    [['B'], 'B20/3'],
    [['A', 'C'], 'C30/3'],
  ])('a stepper whose current steps are %j reads %s', (current: string[], text) => {
    // The false child must not count towards the three. Steps are numbered 10, 20 and 30 to tell
    // their own number from their place: B reads 20/3. Of several current steps the last one
    // counts, and with none the first label stands beside a plain 1.
    render(
      <Stepper>
        {false}
        {['A', 'B', 'C'].map((label, index) => (
          <StepperStep key={label} label={label} step={10 * (index + 1)} current={current.includes(label)} />
        ))}
      </Stepper>,
    );
    expect(screen.root).toHaveTextContent(text);
  });

  it('a stepper without steps has none of none', () => {
    render(<Stepper />);
    expect(screen.root).toHaveTextContent('0/0');
  });

  it('marks a failed step, on a bar as wide as the edition allows', () => {
    // The step is both done and failed, and the colour of the failure wins.
    render(<StepperStep done error />);
    expect(screen.root).toHaveStyle({
      backgroundColor: '#D42D02',
      maxWidth: name === 'shopBanner' ? undefined : 59,
    });
  });

  it('stresses the active step of a timeline, and offers its link unless it has children', () => {
    const onClick = jest.fn();
    const step = (children?: string) => (
      <TimelineItem active>
        <TimelineContent content="En route" contentLink="Suivre" onClick={onClick}>
          {children}
        </TimelineContent>
      </TimelineItem>
    );
    render(step());
    expect(screen.getByText('En route')).toHaveStyle({ fontFamily: 'valmorin_read_semibold' });
    fireEvent.press(screen.getByRole('link', { name: 'Suivre' }));
    expect(onClick).toHaveBeenCalledTimes(1);
    // The same item now has a child, and the expected text is the child's in place of content and
    // link.
    screen.rerender(step('Livré'));
    expect(screen.root).toHaveTextContent('Livré');
  });
});
