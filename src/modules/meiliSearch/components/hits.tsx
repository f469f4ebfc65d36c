import { Keyboard, StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { capitalizeFirstLetterAndMinimize as displayed } from '@/core/utils/texts';
import {
  Box,
  BoxContent,
  Button,
  Divider,
  Icon,
  IconSize,
  Link,
  SpacerSize,
  Text,
  TextLevels,
} from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { navigate } from '@/navigation/navigate';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import type { Hit } from '../client';
import { hitClick } from '../rules';
import { useOpenHit } from '../useOpenHit';

interface RowProps {
  text: string;
  iconName?: string | undefined;
  lines?: number;
  onPress: () => void;
}

function Row({ text, iconName, lines, onPress }: RowProps) {
  function press() {
    Keyboard.dismiss();
    onPress();
  }
  return (
    <Pressable onClick={press} style={styles.row}>
      {!!iconName && <Icon name={iconName} size={IconSize.SMALL} />}
      <Text level={TextLevels.ONE} numberOfLines={lines} style={styles.rowText}>
        {displayed(text)}
      </Text>
    </Pressable>
  );
}

/** A recent or a popular search, which a press searches again. */
export function SearchComponent({ searchText, iconName }: { searchText: string; iconName?: string }) {
  const { meiliSearchStore } = useStores();
  function search() {
    meiliSearchStore.setMeiliSearchSearchBoxValue(searchText);
    navigate('MeiliSearchResultScreen');
  }
  return searchText ? <Row text={searchText} iconName={iconName} lines={2} onPress={search} /> : null;
}

/** A hit while the customer types. */
export function HitComponent({ hit, iconName }: { hit: Hit; iconName?: string }) {
  const openHit = useOpenHit();
  const text = hit.query ?? hit.titre ?? '';
  return <Row text={text} iconName={iconName} onPress={() => openHit(hit, text)} />;
}

/** A hit among the results. */
export function HitResultComponent({ hit }: { hit: Hit }) {
  const openHit = useOpenHit();
  const tagClick = useClickTag();
  function open() {
    tagClick(hitClick(hit));
    openHit(hit);
  }
  return (
    <View style={styles.result}>
      <Link onClick={open}>{displayed(hit.titre ?? '')}</Link>
      <Text level={TextLevels.TWO}>{hit.description}</Text>
      <Divider />
    </View>
  );
}

/** The tool that fits best, above the results. */
export function HitBoxDetail({ hit }: { hit: Hit }) {
  const openHit = useOpenHit();
  const open = () => openHit(hit);
  return (
    // A button may not stand inside another one.
    <Box onClick={hit.labelBouton ? undefined : open}>
      <BoxContent style={styles.tool}>
        {!!hit.image && <Icon name={hit.image} size={IconSize.HUGE} color="MAIN" style={styles.picture} />}
        <Text level={TextLevels.TWO}>{hit.description}</Text>
        {!!hit.labelBouton && (
          <Button variant="PRIMARY" onClick={open}>
            {hit.labelBouton}
          </Button>
        )}
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.THREE,
    paddingVertical: SpacerSize.ONE,
  },
  rowText: { flex: 1, alignSelf: 'center' },
  result: { gap: SpacerSize.THREE, paddingTop: SpacerSize.ONE },
  tool: { gap: SpacerSize.FOUR },
  picture: { alignSelf: 'center' },
});
