import { BoxBottom } from '@/components/layout/BoxBottom';
import { TypeLine } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import { IconName } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { myLineNavigationScreenList } from '../routeNames';
import { t } from '../wording.fr';

/** The kinds of boxes; contracts call each of them by the first one. */
const boxes: Maybe<string>[] = [TypeLine.KUBO, TypeLine.KUBO4G, TypeLine.KUBO5G];

interface HandleMyLineProps {
  typeLine: Maybe<string>;
  /** Called at a press, before the screen opens. */
  onPress?: () => void;
}

/** Leads to everything that can be set on a line. */
export function HandleMyLine({ typeLine, onPress }: HandleMyLineProps) {
  const kind = boxes.includes(typeLine) ? 'boxHandleLine' : 'mobileHandleLine';
  const texts = `modules.myLinesNew.solvantaCockpit.configureLines.${kind}`;

  function open() {
    onPress?.();
    navigate(myLineNavigationScreenList.MANAGE_LINE_SCREEN);
  }

  return (
    <BoxBottom
      id="boxManageLine"
      icon={IconName.COGS}
      title={t(`${texts}.title`)}
      description={t(`${texts}.description`)}
      onClick={open}
    />
  );
}
