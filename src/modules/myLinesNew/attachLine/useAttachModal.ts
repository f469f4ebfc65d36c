import { useState } from 'react';

import { ActionClic, TagCoType } from '@/core/tags/enums';
import { navigate } from '@/navigation/navigate';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';
import { lpChoice } from './lpChoice';
import { attachLineScreen } from './routeNames';

const texts = 'modules.myLinesNew.solvantaCockpit.attachLine.modal';

/** The operator's page for a new line: its address, its title, and how tags name it. */
const pages = {
  [lpChoice.MOBILE]: {
    uriKey: 'attachMobileLine',
    title: `${texts}.mobile`,
    category: 'souscrire_un_forfait_mobile',
  },
  [lpChoice.MOBILEN_VOX]: {
    uriKey: 'attachMobileLineN&Vox',
    title: `${texts}.mobilen&voxWebviewTitle`,
    category: 'souscrire_un_forfait_mobile_nvox',
  },
  [lpChoice.BOX]: {
    uriKey: 'attachBoxLine',
    title: `${texts}.box`,
    category: 'souscrire_une_box_internet',
  },
} as const;

/** Holds what the customer chose, and leads on to it. `parentScreenTags` is how tags name the screen behind. */
export function useAttachModal(onClose: () => void, parentScreenTags: string) {
  const [selectedRadio, setSelectedRadio] = useState<lpChoice | ''>('');
  const { sendTags } = useTags();
  const openPage = useWebView();
  const page = selectedRadio && selectedRadio !== lpChoice.EXISTING_LINE ? pages[selectedRadio] : undefined;

  function handleClose(): void {
    onClose();
    setSelectedRadio('');
  }

  function handleWebview(): void {
    if (page) void openPage({ params: { uriKey: page.uriKey, title: t(page.title) } });
  }

  function handleNavigation(): void {
    void sendTags(TagCoType.CLIC, {
      actionclic: ActionClic.AFFICHAGE,
      categorieclic: `${parentScreenTags}_${page?.category ?? 'rattacher_forfait_existant'}`,
      nomclic: 'Continuer',
    });
    handleClose();
    if (page) handleWebview();
    else navigate(attachLineScreen.ATTACH_LINE_SCREEN, { screen: parentScreenTags });
  }

  return { selectedRadio, setSelectedRadio, handleClose, handleNavigation, handleWebview };
}
