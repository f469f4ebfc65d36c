/*
 * Checks what alerts, notifications and block headers draw and which presses they hear, with the
 * components and the edition name that inEveryEdition passes in. Tables of properties are drawn
 * one row at a time and compared by text, frame colours and icon names. The swipe has no element
 * to press, so its test catches the gesture handlers as they are created and calls them itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PanResponder, type GestureResponderEvent, type PanResponderGestureState } from 'react-native';

import { drawnIcons } from '@/testing/drawnIcons';
import { inEveryEdition } from '@/testing/inEveryEdition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Gives the icons in the order in which they are drawn, without their "tsr-" prefix, so a row
 * fails on a surplus icon as well as on a missing one.
 */
const icons = () => drawnIcons().map(({ name }) => name?.replace('tsr-', ''));

inEveryEdition(({ Alert, InfoBlockHeader, Notification }, name) => {
  it('draws an alert only when it is told to', () => {
    render(<Alert title="Adresse inconnue" onClick={jest.fn()} />);
    expect(screen.queryByText('Adresse inconnue')).toBeNull();
  });

  it.each([
    ['WARNING', '#FFBB33', '#FAF2E2', 'alert', undefined],
    ['DANGER', '#D42D02', '#EAF2F4', 'exclamation-circle', 'alert'],
    ['OTHER', '#25465F', '#EAF2F4', 'infos-circle', undefined],
    [undefined, '#EAF2F4', '#EAF2F4', 'infos-circle', undefined],
  ])('an alert of state %s is framed in %s on %s', (alert, borderColor, backgroundColor, icon, role) => {
    render(<Alert display alert={alert as never} title="Titre" testId="it" />);
    expect(screen.getByTestId('it')).toHaveStyle({ borderColor, backgroundColor });
    // The query also finds composite elements that merely carry the property, so one role may be
    // found several times; only whether there is any counts.
    expect(screen.UNSAFE_queryAllByProps({ role: 'alert' }).length > 0).toBe(role === 'alert');
    expect(icons()).toEqual([icon]);
  });

  it.each([
    [{ info: true, alert: 'SUCCESS', arrow: true }, 'TitreDétail', ['check-circle']],
    [{ info: true, closable: jest.fn(), hasIcon: false }, 'TitreDétail', ['times']],
    [{ info: true, closable: 'a text' }, 'TitreDétail', ['infos-circle']],
    [{ info: true, title: undefined, closable: jest.fn() }, 'Détail', []],
    [{ arrow: true, buttonContent: 'Voir' }, 'Titre', ['bell', 'arrow-right']],
    [{ buttonContent: 'Voir', deletable: jest.fn() }, 'TitreVoir', ['bell']],
    [{ deletable: jest.fn() }, 'Titre', ['bell', 'trash']],
    [{ deletable: true }, 'Titre', ['bell']],
    [{ iconName: 'tsr-truck' }, 'TitreDétail', ['truck']],
  ])('a notification with %o reads %s', (props: object, text, pictures) => {
    // The row is spread last so that it can replace the title, or remove it with an explicit
    // undefined. The rows also fix that a cross or a bin needs a function: a text for closable or
    // true for deletable draws neither.
    render(<Notification title="Titre" description="Détail" {...props} />);
    expect(screen.root).toHaveTextContent(text);
    expect(icons()).toEqual(pictures);
  });

  it.each([
    ['Titre', 1],
    [undefined, 0],
  ])('a panel titled %s hears %s press', (title, presses) => {
    const onClick = jest.fn();
    render(<Notification info title={title} description="Détail" onClick={onClick} />);
    // Without a title the panel is no link, even though it is given the same onClick.
    expect(screen.queryAllByRole('link')).toHaveLength(presses);
  });

  it('deletes by the bin, and once for a long swipe', () => {
    // The spy still calls the real create and only records its argument. It must stand before the
    // drawing, and the handlers must be read before mockRestore, which also clears the recorded
    // calls.
    const create = jest.spyOn(PanResponder, 'create');
    const deletable = jest.fn();
    render(<Notification title="Colis" deletable={deletable} />);
    const gesture = create.mock.lastCall![0];
    create.mockRestore();
    // The steps are distances from the start of the touch, not from one another: swipe(-50, -100)
    // moves twice and lets go at -100.
    const swipe = (...steps: number[]) =>
      act(() => {
        const at = (dx?: number) =>
          [{} as GestureResponderEvent, { dx } as PanResponderGestureState] as const;
        for (const dx of steps) gesture.onPanResponderMove?.(...at(dx));
        gesture.onPanResponderRelease?.(...at(steps.at(-1)));
      });
    swipe(-50, -100);
    expect(deletable).not.toHaveBeenCalled();
    swipe(-250, -280, -300);
    // Three moves beyond the limit and the release still make one call, and a swipe passes null to
    // it. A release at -100 has made none.
    expect(deletable.mock.calls).toEqual([[null]]);
    fireEvent.press(screen.getByRole('button', { name: 'Supprimer Colis' }));
    expect(deletable).toHaveBeenCalledTimes(2);
  });

  // These two editions export CheckedInfoBlockHeader under the common name. Statuses are matched
  // in lower case, so "SUCCESS" gets the same icon as no status.
  const withoutStatus = ['offerChange', 'remoteContent'].includes(name) ? 'check-circle' : 'infos-circle';

  it.each([
    ['success', 'check-circle'],
    ['warning', 'exclamation-circle'],
    ['error', 'times-circle'],
    ['SUCCESS', withoutStatus],
    [undefined, withoutStatus],
  ])('the header of a block of status %s shows %s', (status, icon) => {
    render(<InfoBlockHeader status={status as never}>Titre</InfoBlockHeader>);
    expect(icons()).toEqual([icon]);
  });
});
