import { useState } from 'react';

import { Link, Modal, ModalBody, Tag, TagList } from '@/design/app';
import type { TagVariant } from '@/design/app';

import { t } from '../wording.fr';

const mostShown = 3;

interface ProposalsProps {
  list: string[];
  /** What the field shows, and so is not proposed. */
  current: string;
  /** The title of the modal that lists them all. */
  title: string;
  variant?: TagVariant;
  onSelected: (text: string) => void;
}

const Tags = ({ list, variant, onSelected }: Pick<ProposalsProps, 'list' | 'variant' | 'onSelected'>) => (
  <TagList>
    {list.map((text, index) => (
      <Tag key={index} label={text} variant={variant} onClick={() => onSelected(text)} />
    ))}
  </TagList>
);

interface SelectionModalProps {
  openModal: boolean;
  selection: { list: string[]; title: string };
  onSelected: (text: string) => void;
  onClose: () => void;
}

export const SelectionModal = ({ openModal, selection, onSelected, onClose }: SelectionModalProps) => (
  <Modal active={openModal} title={selection.title} onClose={onClose}>
    <ModalBody>
      <Tags list={selection.list} onSelected={onSelected} />
    </ModalBody>
  </Modal>
);

/** The first few values that a field could take, and a way to all of them. */
export function Proposals({ list, current, title, variant, onSelected }: ProposalsProps) {
  const [openModal, setOpenModal] = useState(false);
  const all = [...new Set(list)];
  const shown = all.filter((text) => text !== current).slice(0, mostShown);

  function select(text: string) {
    setOpenModal(false);
    onSelected(text);
  }

  return (
    <>
      {shown.length > 0 && <Tags list={shown} variant={variant} onSelected={onSelected} />}
      {all.length > mostShown && (
        <Link testId="seeMore" onClick={() => setOpenModal(true)}>
          {t('modules.uniqueID.seeMore')}
        </Link>
      )}
      <SelectionModal
        openModal={openModal}
        selection={{ list: all, title }}
        onSelected={select}
        onClose={() => setOpenModal(false)}
      />
    </>
  );
}
