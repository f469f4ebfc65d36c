import { IconName } from '@/design/app';

import { useAttachEntry } from '../attachLine/useAttachEntry';
import { t } from '../wording.fr';
import { SelectorBox } from './SelectorBox';

/** The last box of the strip, which invites to add a line. */
export function AttachSelector() {
  const { open, modal } = useAttachEntry();
  return (
    <>
      <SelectorBox
        icon={IconName.PLUS}
        title={t('modules.myLinesNew.solvantaCockpit.attachLine.modal.title')}
        onClick={open}
      />
      {modal}
    </>
  );
}
