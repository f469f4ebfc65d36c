/*
 * Draws a titled box with one pressable row per displayed entry, and carries out an entry when its
 * row is pressed. A press first sends a click tag, then either opens the refusal modal, for a
 * restricted entry, or runs the action that the entry's type selects. The open state of that modal
 * is the component's only state, so the restricted rows of a box share one modal.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';

import { OpenURL } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { isIOS } from '@/core/utils/device';
import { replaceSpacesByUnderscore } from '@/core/utils/texts';
import { Divider, Icon, IconName, SpacerSize, Text, View } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { navigateUnchecked } from '@/navigation/navigate';
import { applications } from '@/platform/applications';
import { links } from '@/platform/links';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { ManageLineEntry } from './entries';
import { ManageLineTemplateModal } from './ManageLineTemplateModal';
import { TitledBox } from './TitledBox';

export interface ManageLineTemplateProps {
  title: string;
  iconName: IconName;
  /**
   * May hold entries that are not to be shown. They are dropped while drawing, and the box keeps
   * its title even if no row is left.
   */
  blocksData: ManageLineEntry[];
}

/**
 * Returns the function that opens an entry according to its actionType. Because it is async, a
 * synchronous throw in a branch also becomes a rejection, so the caller needs a single catch.
 */
function useEntryAction() {
  const openPage = useWebView();
  return async ({ actionType, actionLink, params = {}, title, onClose }: ManageLineEntry): Promise<void> => {
    if (typeof actionType === 'function') return actionType();
    if (actionType === OpenURL.NAVIGATE) return navigateUnchecked(actionLink, params);
    if (actionType === OpenURL.WEBVIEW) return openPage({ params: { title, uri: actionLink }, onClose });
    // Only a deep link on a platform other than iOS goes through openApp. A deep link on iOS, and
    // a remaining type such as OUTSIDE, go to links.open.
    return actionType === OpenURL.DEEPLINK && !isIOS
      ? applications.openApp(actionLink)
      : links.open(actionLink);
  };
}

/** A box of things to do about a line. */
export function ManageLineTemplate({ title, iconName, blocksData }: ManageLineTemplateProps) {
  const { kaleon } = useStores();
  const { sendTags } = useTags();
  const carryOut = useEntryAction();
  const [isRefusing, setRefusing] = useState(false);

  function press(entry: ManageLineEntry) {
    // Sent before the restriction is tested, so a refused press is tagged too. The promise is not
    // awaited, so the action does not wait for the tag.
    void sendTags(TagCoType.CLIC, {
      actionclic: ActionClic.REDIRECTION,
      categorieclic: entry.categorieClic,
      nomclic: replaceSpacesByUnderscore(entry.title),
    });
    if (entry.restrict) setRefusing(true);
    else carryOut(entry).catch((error: unknown) => kaleon.traceError(error, 'ManageLineTemplate'));
  }

  // Rows are filtered before they are numbered, so the dividers count displayed rows only: if the
  // first of three entries is hidden, the second gets index 0 and no divider above it.
  return (
    <TitledBox endsInRow title={title} iconName={iconName}>
      <View>
        {blocksData
          .filter(({ actionDisplay }) => actionDisplay)
          .map((entry, index) => (
            <Fragment key={entry.id}>
              {index > 0 && <Divider marginless />}
              <Pressable
                testID={entry.id}
                aria-label={entry.title}
                style={styles.row}
                onClick={() => press(entry)}
              >
                <View flexable>
                  <Text level="TWO">{entry.title}</Text>
                </View>
                <Icon name={IconName.ARROW_RIGHT} size="smaller" />
              </Pressable>
            </Fragment>
          ))}
        <ManageLineTemplateModal isOpen={isRefusing} onClose={() => setRefusing(false)} />
      </View>
    </TitledBox>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.THREE,
    minHeight: 48,
    paddingVertical: SpacerSize.TWO,
  },
});
