import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageMargin, SpacerSize } from '@/design/helpers/spacing';
import { Skeleton } from '@/design/components/Skeleton';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { getColorStyle } from '@/design/theme';

/** In milliseconds. Mostly the code is there before, and nothing should flash. */
const patience = 300;
/** When one was last on view. A screen that leads to another at once has two waits, which look like one. */
let lastSeen = 0;

/** Stands for a screen whose code is on its way: on what screens stand on, and after a while with a title and cards. */
export function ScreenWait() {
  const [isLong, setLong] = useState(() => Date.now() - lastSeen < patience);
  useEffect(() => {
    if (isLong) return () => void (lastSeen = Date.now());
    const timer = setTimeout(() => setLong(true), patience);
    return () => clearTimeout(timer);
  }, [isLong]);
  return (
    <View style={styles.screen}>
      {isLong && (
        <>
          <Skeleton style={styles.title} />
          <SkeletonBoxes heights={[110, 110, 110]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: SpacerSize.FIVE,
    padding: pageMargin,
    // Where the larger titles stand.
    paddingTop: pageMargin + SpacerSize.FIVE,
    backgroundColor: getColorStyle('NEUTRAL_FADE'),
  },
  title: { width: '45%', height: 20, borderRadius: 5 },
});
