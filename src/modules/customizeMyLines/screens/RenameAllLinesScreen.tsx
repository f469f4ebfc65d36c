import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { NamesAndOrderNotice } from '@/components/errors/NamesAndOrderNotice';
import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { Screen } from '@/components/screen/Screen';
import type { ScreenProps } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button, Title } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useIsOnlyOneLine } from '@/screenHelpers/customer/useIsOnlyOneLine';
import { useTracking1717 } from '@/screenHelpers/tags/tagPlan';

import { BoxCardLines } from '../components/BoxCardLines';
import { SortableLines } from '../components/SortableLines';
import { useEdgeScroll } from '../components/useEdgeScroll';
import { useRedirectToRenameMyLine } from '../redirects';
import { useRenameAllLines } from '../useRenameAllLines';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.customizeMyLines.renameAllLines.${name}`);

/** An account with one line has nothing to choose or to order: its form takes the list's place. */
function useSkipForOnlyLine(): void {
  const { lineSelectoreStore } = useStores();
  const { isOnlyOneLine } = useIsOnlyOneLine();
  const { handleRedirectToRenameMyLine } = useRedirectToRenameMyLine();
  const skip = useEffectEvent(() => {
    if (!isOnlyOneLine) return;
    goBack();
    const id = lineSelectoreStore.shownLines[0]?.id ?? '';
    handleRedirectToRenameMyLine(id, RootScreens.BOTTOM_TAB_NAVIGATOR);
  });
  useEffect(() => skip(), []);
}

interface OrderingProps {
  lines: ReturnType<typeof useRenameAllLines>;
  frame: Pick<ScreenProps<never>, 'header' | 'title'>;
}

function Ordering({ lines, frame }: OrderingProps) {
  const { scroll, edges } = useEdgeScroll();
  const footer = (
    <>
      <Button
        variant="PRIMARY"
        {...sendingButton(lines.saving, text('orderLines.cta2'))}
        disabled={!lines.isRearranged || lines.saving.isChecking}
        onClick={() => void lines.saveOrder()}
      />
      <Button variant="SECONDARY" onClick={lines.reset}>
        {text('orderLines.cta3')}
      </Button>
    </>
  );
  return (
    <Screen {...frame} background="white" scroll={scroll} footer={footer}>
      <Title level="FOUR">{text('orderLines.title')}</Title>
      <SortableLines lines={lines.combinedData} edges={edges} onChange={lines.setCombinedData} />
    </Screen>
  );
}

export const RenameAllLinesScreen = observer(function RenameAllLinesScreen(props: {
  isOnboarding?: boolean;
}) {
  const { isOnboarding } = props;
  const lines = useRenameAllLines();
  const frame = { header: isOnboarding ? 'none' : 'bar', title: text('titleScreen') } as const;
  useTracking1717();
  useSkipForOnlyLine();

  if (lines.changeOrder) return <Ordering lines={lines} frame={frame} />;
  const footer = (
    <>
      <SendingNotice
        sending={lines.ending}
        refused={{
          title: text('orderLines.error.title'),
          description: text('orderLines.error.description'),
        }}
      />
      <Button onClick={lines.startOrdering}>{text('orderLines.cta1')}</Button>
    </>
  );
  return (
    <Screen
      {...frame}
      footer={footer}
      list={{
        data: lines.combinedData,
        // Of many lines, only those near the screen are drawn.
        windowSize: 5,
        keyExtractor: ({ id }) => id,
        renderItem: ({ item }) => <BoxCardLines item={item} isOnboarding={isOnboarding} />,
      }}
    >
      <NamesAndOrderNotice />
      <Title level="FOUR">{lines.title}</Title>
    </Screen>
  );
});
