import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal as NativeModal } from 'react-native';

import { Modal, ModalBody, type ModalProps } from './Modal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

function open(props: ModalProps = {}) {
  const heard = { onClose: jest.fn(), onModalHide: jest.fn() };
  const dialog = (active: boolean) => (
    <Modal active={active} title="Résilier" {...heard} {...props}>
      <ModalBody>Êtes-vous certain ?</ModalBody>
    </Modal>
  );
  const { rerender } = render(dialog(true));
  pass(600);
  return { ...heard, setActive: (active: boolean) => rerender(dialog(active)) };
}

describe('Modal', () => {
  it.each<[string, () => void]>([
    ['its cross', () => fireEvent.press(screen.getByRole('button', { name: 'Fermer' }))],
    ['a touch beside it', () => fireEvent(screen.getByTestId('modal-outside'), 'responderRelease')],
    ['the key for going back', () => fireEvent(screen.UNSAFE_getByType(NativeModal), 'requestClose')],
  ])('asks to be closed by %s, and stays until the screen agrees', (_way, close) => {
    const { onClose, onModalHide, setActive } = open();
    close();
    pass(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(screen.getByText('Êtes-vous certain ?')).toBeTruthy();

    setActive(false);
    expect(onModalHide).not.toHaveBeenCalled();
    pass(1000);
    expect(onModalHide).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Êtes-vous certain ?')).toBeNull();
  });

  it('has no cross where the screen wants none', () => {
    open({ hideCloseButton: true });
    expect(screen.queryByRole('button')).toBeNull();
  });
});
