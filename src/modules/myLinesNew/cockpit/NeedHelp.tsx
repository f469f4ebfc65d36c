/*
 * Lists the help pages that suit the current line's kind and opens the chosen one in a webview.
 * The entries come from needHelpData as ids, wording keys and page keys; this component turns them
 * into texts and presses.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Link, SpacerSize, Text, Title, View } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { helpEntriesOf } from './needHelpData';
import type { HelpEntry } from './needHelpData';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.myLinesNew.needHelp.${name}`);

export const NeedHelp = observer(function NeedHelp({ isRendering }: { isRendering: boolean }) {
  const { currentContract } = useStores().lineSelectoreStore;
  const openPage = useWebView();
  if (!isRendering) return null;

  // Position decides the look: the last entry is drawn as a link and those before it as boxes. A
  // phone's five entries thus give four boxes, then a link for mobile.accessSupport.
  const entries = helpEntriesOf(currentContract);
  // The entry's label serves twice, as the text that is pressed and as the title of the page it
  // opens.
  const open = ({ label, uri }: HelpEntry) =>
    void openPage({ params: { uriKey: uri, uriParams: { id: currentContract?.id }, title: text(label) } });

  return (
    <View style={styles.section}>
      <Title level="THREE">{text('title')}</Title>
      {entries.slice(0, -1).map((entry) => (
        <Box key={entry.id} testId={entry.id} onClick={() => open(entry)}>
          <BoxContent>
            <Text level="TWO">{text(entry.label)}</Text>
          </BoxContent>
        </Box>
      ))}
      {entries.slice(-1).map((entry) => (
        <Link key={entry.id} testId={entry.id} onClick={() => open(entry)}>
          {text(entry.label)}
        </Link>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: SpacerSize.THREE, marginTop: SpacerSize.FOUR },
});
