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
    {list.map((text) => (
      <Tag key={text} label={text} variant={variant} onClick={() => onSelected(text)} />
    ))}
  </TagList>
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
      <Modal active={openModal} title={title} onClose={() => setOpenModal(false)}>
        <ModalBody>
          <Tags list={all} onSelected={select} />
        </ModalBody>
      </Modal>
    </>
  );
}
