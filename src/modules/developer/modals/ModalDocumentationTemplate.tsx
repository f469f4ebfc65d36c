import type { ReactNode } from 'react';

import { Button, Text } from '@/design/app';

/** What every section gets: which modals are open, by key, and the ways to change that. */
export interface SectionProps {
  modalsState: Partial<Record<string, boolean>>;
  openModal: (key: string) => void;
  closeModal: (key: string) => void;
}

export const EntryTitle = ({ children }: { children: string }) => (
  <Text level="ONE" typo="has-text-weight-semibold">
    {children}
  </Text>
);

interface TemplateProps {
  title: string;
  handleOpenModal: () => void;
  children?: ReactNode;
}

export const ModalDocumentationTemplate = ({ title, handleOpenModal, children }: TemplateProps) => (
  <>
    <EntryTitle>{title}</EntryTitle>
    <Button variant="PRIMARY" testId={title} onClick={() => handleOpenModal()}>
      Open
    </Button>
    {children}
  </>
);

type DrawModal = (isOpen: boolean, close: () => void) => ReactNode;

/** Gives a section the function that draws one of its entries. */
export function entriesOf({ modalsState, openModal, closeModal }: SectionProps) {
  return function entry(title: string, key: string, draw: DrawModal) {
    return (
      <ModalDocumentationTemplate title={title} handleOpenModal={() => openModal(key)}>
        {draw(!!modalsState[key], () => closeModal(key))}
      </ModalDocumentationTemplate>
    );
  };
}

/** For an action whose result only its own screen could show. */
export const doNothing = (): void => undefined;
