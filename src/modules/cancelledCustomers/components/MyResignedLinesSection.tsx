/*
 * Lists the ended lines held by the cancelled customers' store as cards, behind a switch between
 * loading, error, empty and content. It shows a short list first and keeps the choice to expand it
 * in local state. Retrying goes through the reload of the session.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { IconName, Link, SpacerSize, Title } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { t } from '../wording.fr';
import { ResignedCard } from './ResignedCard';

const texts = 'common.solvantaHomeScreen.myLines.resignedLineCard';
/**
 * Also the threshold for the link below: with two lines or fewer there is nothing to expand.
 */
const firstLines = 2;

/** The lines that have ended: the first ones, and all of them on request. */
export const MyResignedLinesSection = observer(function MyResignedLinesSection() {
  const { cancelledCustomersStore, lineSelectoreStore } = useStores();
  const { customerStatut, lines } = cancelledCustomersStore;
  const [isExpanded, setExpanded] = useState(false);
  const reload = useSessionReload();
  // With five lines this gives two cards, then five once expanded. The order is the store's, not
  // that of the end dates.
  const shown = isExpanded ? customerStatut : customerStatut.slice(0, firstLines);

  // Being offline counts as loading. On failure the title depends on whether some lines are known.
  // A card's key falls back to its place, because an unknown id is an empty text.
  return (
    <View style={styles.section}>
      <LoadSwitch
        // The global response doesn't tell this list's loader which contracts it lost.
        hasFailed={lines.hasFailed || lineSelectoreStore.hasFailed}
        isLoading={lines.isLoading || lines.status === StoreStatus.OFFLINE}
        isEmpty={customerStatut.length === 0}
        errorTitle={t(
          customerStatut.length > 0 ? 'common.solvantaHomeScreen.myLines.lostLines' : `${texts}.error`,
        )}
        onRetry={reload}
      >
        <Title level="FOUR">{t(`${texts}.title`)}</Title>
        {shown.map((line, place) => (
          <ResignedCard key={line.id || place} contract={line} />
        ))}
        {customerStatut.length > firstLines && (
          <Link
            typo="has-text-centered"
            iconName={isExpanded ? IconName.ARROW_UP : IconName.ARROW_DOWN}
            onClick={() => setExpanded(!isExpanded)}
          >
            {t(`${texts}.${isExpanded ? 'seeLess' : 'seeMore'}`)}
          </Link>
        )}
      </LoadSwitch>
    </View>
  );
});

const styles = StyleSheet.create({ section: { paddingHorizontal: pageMargin, gap: SpacerSize.FOUR } });
