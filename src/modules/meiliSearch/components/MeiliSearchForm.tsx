import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Icon, IconName, IconSize, SpacerSize, Text } from '@/design/app';
import { FieldFrame } from '@/design/components/FieldFrame';
import { Pressable } from '@/design/components/Pressable';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { t } from '../wording.fr';

/** Looks like a field, and leads to the search. A real one would open it whenever the keyboard's focus passes by. */
export const MeiliSearchForm = observer(function MeiliSearchForm() {
  const { isMeiliSearchEnabled } = useFlag('ENABLE_MEILI_SEARCH');
  if (!isMeiliSearchEnabled) return null;
  return (
    <Pressable testID="meiliSearchInput" onClick={() => navigate('MeiliSearchScreen')}>
      <FieldFrame focused={false} style={styles.field}>
        <Icon name={IconName.SEARCH} size={IconSize.SMALL} />
        <Text style={styles.hint}>{t('modules.meiliSearch.assistanceFormSearch.placeholderSearch')}</Text>
      </FieldFrame>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  hint: { flex: 1, alignSelf: 'center' },
  field: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.TWO,
    paddingHorizontal: SpacerSize.THREE,
  },
});
