import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon, IconName, IconSize, SpacerSize, Text, TextLevels, TitleLevels } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { pageMargin } from '@/design/helpers/spacing';
import { slopFor } from '@/design/helpers/touch';
import { goBack } from '@/navigation/navigate';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import { Header } from '../headers/Header';
import { ScreenTitle } from '../headers/ScreenTitle';
import { t } from '../wording.fr';

export interface ScreenHeaderProps {
  /**
   * - `bar`, the default: a back arrow and a centred title, like a stack's header.
   * - `page`: a "Retour" row, and a large title below it.
   * - `modal`: a close cross and a centred title.
   * - `tab`: a large title and no way back, for the root of a tab.
   * - `none`: something else stands above the screen (a stack's header, top tabs), or a picture reaches the edge.
   */
  header?: 'bar' | 'page' | 'modal' | 'tab' | 'none';
  title?: string;
  /** A control at the end of the title's row. */
  action?: ReactNode;
  /** Replaces going back, for the header's control and for Android's back key. Null leaves the control out. */
  onBack?: (() => void) | null;
  backTestID?: string;
}

const backRowHeight = 24;

function BackRow({ onBack, testID }: { onBack: () => void; testID?: string }) {
  const label = t('common.back');
  return (
    <Pressable testID={testID} aria-label={label} slop={slopFor(backRowHeight)} onClick={() => onBack()}>
      <View style={styles.row}>
        <Icon name={IconName.ARROW_LEFT} size={IconSize.SMALL} />
        <Text level={TextLevels.ONE} numberOfLines={1}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

/** The top of a `Screen`, clear of the status bar. */
export function ScreenHeader(props: ScreenHeaderProps) {
  const { header = 'bar', title, action, onBack = goBack, backTestID } = props;
  const hasControl = header !== 'none' && header !== 'tab';
  useBackKey((hasControl && props.onBack) || null);
  if (header === 'none') return null;
  if (header === 'bar' || header === 'modal') {
    const icon = header === 'bar' ? IconName.ARROW_LEFT : IconName.TIMES;
    return (
      <SafeAreaView edges={['top']}>
        <Header title={title} icon={icon} action={action} goBack={onBack} closeTestID={backTestID} />
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView edges={['top']}>
      <View style={[styles.large, header === 'tab' && styles.tab]}>
        {header === 'page' && onBack && <BackRow onBack={onBack} testID={backTestID} />}
        {!!(title || action) && (
          <View style={styles.row}>
            <View style={styles.title}>
              {!!title && <ScreenTitle level={TitleLevels.TWO}>{title}</ScreenTitle>}
            </View>
            {action}
          </View>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  large: { gap: SpacerSize.FOUR, padding: pageMargin, paddingTop: SpacerSize.FOUR },
  tab: { paddingTop: pageMargin + SpacerSize.FOUR },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  title: { flex: 1 },
});
