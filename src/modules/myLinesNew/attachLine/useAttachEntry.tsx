import { useState } from 'react';

import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useTags } from '@/screenHelpers/tags/useTags';

import { AttachModal } from './AttachModal';

const click = {
  actionclic: ActionClic.AFFICHAGE,
  categorieclic: 'Mes_lignes',
  nomclic: 'Souscrire_ou_rattacher_ma_ligne',
};

/** For what invites to add a line: what a press does, and the window that is then open. */
export function useAttachEntry() {
  const { sendTags } = useTags();
  const [isOpen, setIsOpen] = useState(false);
  return {
    open() {
      void sendTags(TagCoType.CLIC, click);
      setIsOpen(true);
    },
    modal: isOpen && (
      <AttachModal
        isOpenModal
        showBoxLine
        showMobileLine
        parentScreenTags="Mes_lignes"
        onClose={() => setIsOpen(false)}
      />
    ),
  };
}
