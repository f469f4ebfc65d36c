import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Box, Icon, IconName, IconSize, SpacerSize, Text, View } from '@/design/app';
import { useEnv } from '@/screenHelpers/config/useEnv';

import { Field, Line } from '../components/pieces';
import { t } from '../wording.fr';
import { findAccounts, useStubAccounts } from './stubAccounts';
import { useStubSignIn } from './useStubSignIn';

/** Signs in as one of the stub server's people, without a password. */
export function StubsAccountPicker() {
  const { currentEnvType } = useEnv();
  const accounts = useStubAccounts();
  const { signIn, offer } = useStubSignIn();
  const [filter, setFilter] = useState('');
  if (currentEnvType !== 'LOCAL' || accounts.length === 0) return null;

  const clear = (
    <Icon
      name={IconName.MINUS_CIRCLE}
      size={IconSize.MEDIUM}
      accessibilityLabel="Clear filter"
      onClick={() => setFilter('')}
    />
  );
  return (
    <>
      <Text level="THREE">{t('modules.debug_panel.connect')}</Text>
      <Line end={clear}>
        <Field placeholder="Filter" value={filter} onType={setFilter} />
      </Line>
      <View style={styles.chips}>
        {findAccounts(accounts, filter).map((account) => (
          <Box
            key={account.scope}
            testId={account.scope}
            flat
            chevron={false}
            backgroundColor="INFO"
            style={styles.chip}
            onClick={() => void signIn(account)}
          >
            <Text level="TWO" inverted>
              {account.label}
            </Text>
          </Box>
        ))}
      </View>
      {offer}
    </>
  );
}

const chipHeight = 44;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacerSize.TWO },
  chip: {
    width: 'auto',
    minHeight: chipHeight,
    borderRadius: chipHeight / 2,
    justifyContent: 'center',
    paddingHorizontal: SpacerSize.FOUR,
  },
});
