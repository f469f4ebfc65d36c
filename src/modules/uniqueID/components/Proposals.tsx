import identity from 'lodash/identity';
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
  /** How a value is written on its tag. */
  write?: (text: string) => string;
  onSelected: (text: string) => void;
}

type TagsProps = Pick<ProposalsProps, 'list' | 'variant' | 'write' | 'onSelected'>;

const Tags = ({ list, variant, write = identity, onSelected }: TagsProps) => (
  <TagList>
    {list.map((text, index) => (
      <Tag key={index} label={write(text)} variant={variant} onClick={() => onSelected(text)} />
    ))}
  </TagList>
);

interface SelectionModalProps extends Pick<TagsProps, 'write'> {
  openModal: boolean;
  selection: { list: string[]; title: string };
  onSelected: (text: string) => void;
  onClose: () => void;
}

export const SelectionModal = ({ openModal, selection, write, onSelected, onClose }: SelectionModalProps) => (
  <Modal active={openModal} title={selection.title} onClose={onClose}>
    <ModalBody>
      <Tags list={selection.list} write={write} onSelected={onSelected} />
    </ModalBody>
  </Modal>
);

/** The first few values that a field could take, and a way to all of them. */
export function Proposals({ list, current, title, variant, write, onSelected }: ProposalsProps) {
  const [openModal, setOpenModal] = useState(false);
  const all = [...new Set(list)];
  const shown = all.filter((text) => text !== current).slice(0, mostShown);

  function select(text: string) {
    setOpenModal(false);
    onSelected(text);
  }

  return (
    <>
      {shown.length > 0 && <Tags list={shown} variant={variant} write={write} onSelected={onSelected} />}
      {all.length > mostShown && (
        <Link testId="seeMore" onClick={() => setOpenModal(true)}>
          {t('modules.uniqueID.seeMore')}
        </Link>
      )}
      <SelectionModal
        openModal={openModal}
        selection={{ list: all, title }}
        write={write}
        onSelected={select}
        onClose={() => setOpenModal(false)}
      />
    </>
  );
}
