/*
 * Checks what opens, closes and frames dialogs, popovers, tour stops and toasts in an edition.
 * Dialogs are driven by their active property and only report presses, whereas a tour stop hides
 * itself. Toasts have no element of their own in the tests: a probe inside the provider picks up
 * the toaster from the context, and show() calls it and lets the timers run. Time is faked, so
 * anything that waits must be moved on with pass().
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useContext } from 'react';
import { View } from 'react-native';

import { drawnIcons } from '@/testing/drawnIcons';
import { inEveryEdition } from '@/testing/inEveryEdition';

import { ToasterAlertProvider } from '../components/ToasterAlertProvider';
import { ToasterContext, type Toaster } from '../components/ToasterContext';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous form also lets promises settle between timers; pass(0) thus runs what is due at
 * once without moving the clock.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const press = (name: string, ...event: object[]) =>
  fireEvent.press(screen.getByRole('button', { name }), ...event);

/**
 * The probe's toaster is an empty object until Probe has been drawn, and is replaced at each
 * drawing. Hand over the whole probe, as show() expects, rather than a toaster taken from it
 * before render.
 */
function toasterProbe() {
  const probe = { toaster: {} as Toaster, Probe };
  function Probe() {
    probe.toaster = useContext(ToasterContext);
    return null;
  }
  return probe;
}

async function show({ toaster }: { toaster: Toaster }, options: Parameters<Toaster['show']>[0]) {
  act(() => toaster.show(options));
  await pass(0);
}

inEveryEdition(({ Modal, Popover, ProductTour, Text, ToasterProvider }, name) => {
  it('leaves the opening of a dialog to the screen', () => {
    const onOpen = jest.fn();
    render(<Modal triggerContent="Ouvrir" onOpen={onOpen} title="Annuler la commande" />);
    press('Ouvrir');
    expect(onOpen).toHaveBeenCalledTimes(1);
    // The press has been reported, but active was never given, so the dialog stays shut.
    expect(screen.queryByText('Annuler la commande')).toBeNull();
  });

  it('draws a ready-made body, whose buttons tell the screen', () => {
    const heard = { ctaOnClick: jest.fn(), ctaCancelOnClick: jest.fn() };
    render(
      <Modal active iconName="tsr-truck" iconColor="SUCCESS" content="Sûr ?" ctaContent="Oui" {...heard} />,
    );
    press('Oui');
    expect(heard.ctaCancelOnClick).not.toHaveBeenCalled();
    // "Annuler" is not among the properties given: the ready-made body brings this label itself.
    // The counts afterwards show that neither button calls the other's handler.
    press('Annuler');
    expect(heard.ctaOnClick).toHaveBeenCalledTimes(1);
    expect(heard.ctaCancelOnClick).toHaveBeenCalledTimes(1);
    // These two editions export UntintedModal as their Modal, which leaves iconColor without
    // effect. The body's own icon is the second one drawn.
    const untinted = name === 'offerChange' || name === 'remoteContent';
    expect(drawnIcons()[1]).toMatchObject({
      color: untinted ? '#25465f' : '#007B52',
    });
  });

  it('hears the cross of that body once: as it is touched, or pressed by a screen reader', () => {
    const onClose = jest.fn();
    render(<Modal active onClose={onClose} />);
    // One touch sends pressIn and then press, and must close only once. A screen reader sends
    // press alone, which must close too. The calls therefore run 1, 1, 2: the press that follows a
    // pressIn is passed over, the next one is not.
    fireEvent(screen.getByLabelText('Fermer'), 'pressIn');
    expect(onClose).toHaveBeenCalledTimes(1);
    press('Fermer');
    expect(onClose).toHaveBeenCalledTimes(1);
    press('Fermer');
    expect(onClose).toHaveBeenCalledTimes(2);
  });

  it('draws children in place of the body, and stays when it is asked to close', async () => {
    const onClose = jest.fn();
    render(
      <Modal active closeIcon title="Remplacé" onClose={onClose}>
        Conditions
      </Modal>,
    );
    const event = { nativeEvent: {} };
    press('Fermer', event);
    fireEvent(screen.getByTestId('modal-outside'), 'responderRelease', event);
    // Leaves time for a closing to run its course. The dialog is still there afterwards because
    // active has stayed true; both the cross and the area outside have only passed their event on.
    await pass(1000);
    expect(onClose.mock.calls).toEqual([[event], [event]]);
    expect(screen.getByText('Conditions')).toBeOnTheScreen();
    expect(screen.queryByText('Remplacé')).toBeNull();
  });

  it.each([
    [{}, 'down'],
    [{ direction: 'BOTTOM' }, 'up'],
    [{ direction: 'LEFT' }, 'right'],
    [{ direction: 'RIGHT' }, 'left'],
    [{ direction: 'ASIDE' }, undefined],
    [{ active: false }, undefined],
    [{ content: '' }, undefined],
  ])('a popover with %o points %s', (props: object, points) => {
    // The direction says where the popover lies, and the tip points back at the child: BOTTOM
    // gives a tip that points up. The child is drawn in all rows, even where the popover is
    // inactive or its content is empty.
    render(
      <Popover active content="Hors options" {...props}>
        <Text>Prix</Text>
      </Popover>,
    );
    expect(screen.getByText('Prix')).toBeOnTheScreen();
    // Where no tip is expected, the pattern rules out a tip of any direction, not just one of
    // them.
    expect(screen.queryAllByTestId(points ? `tip-${points}` : /^tip-/)).toHaveLength(points ? 1 : 0);
  });

  it('closes a stop of a tour by its cross, until it becomes active again', () => {
    const tour = (active: boolean) => (
      <ProductTour active={active} closeable>
        Vos factures
      </ProductTour>
    );
    render(tour(true));
    press('Fermer');
    expect(screen.queryByText('Vos factures')).toBeNull();
    // The stop was closed while active was still true. Going through false makes the next true a
    // change, and that change is what opens it again.
    screen.rerender(tour(false));
    screen.rerender(tour(true));
    expect(screen.getByText('Vos factures')).toBeOnTheScreen();
  });

  it.each([
    ['SUCCESS', '#007B52', '#E3F1E2'],
    ['DANGER', '#D42D02', '#EAF2F4'],
    ['OTHER', '#EAF2F4', '#EAF2F4'],
    [undefined, '#EAF2F4', '#EAF2F4'],
  ])('a toast of state %s is framed in %s on %s', async (alert, borderColor, backgroundColor) => {
    const probe = toasterProbe();
    render(
      <ToasterProvider>
        <probe.Probe />
      </ToasterProvider>,
    );
    await show(probe, { title: 'Option', alert });
    // Without a known state the border has the colour of the background, so no frame is seen. An
    // alert differs here: its state OTHER has a border of its own.
    expect(screen.getByTestId('toast')).toHaveStyle({ borderColor, backgroundColor });
  });

  it("keeps a package's toasts apart from the application's", async () => {
    // A context is read from the nearest provider above, so the outer probe gets the application's
    // toaster and the inner one the package's.
    const [outer, inner] = [toasterProbe(), toasterProbe()];
    render(
      <ToasterAlertProvider>
        <outer.Probe />
        <View testID="package">
          <ToasterProvider>
            <inner.Probe />
          </ToasterProvider>
        </View>
      </ToasterAlertProvider>,
    );
    await show(outer, { title: 'Premier' });
    await show(inner, { title: 'Du module' });
    await show(outer, { title: 'Second' });
    expect(screen.getByText('Second')).toBeOnTheScreen();
    // Looking within the package's view proves where the toast is drawn, and that the
    // application's second toast has not displaced it.
    expect(within(screen.getByTestId('package')).getByText('Du module')).toBeOnTheScreen();
  });
});
