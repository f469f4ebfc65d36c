import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import { Box, BoxContent, Button, IconName, SpacerSize, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';
import { Strong } from '../components/rows';
import type { Rule } from '../types';
import { listDays, texts } from './rules';
import { t } from './wording.fr';

function RuleBox({ group, index, isWifi }: { group: Rule[]; index: number; isWifi: boolean }) {
  const route = isWifi ? screens.MODIFY_RULE_WIFI : screens.MODIFY_RULE_BOX;
  const times = { start: String(group[0]?.start.hour), end: String(group[0]?.end.hour) };
  return (
    <Box fullheight chevron={false} onClick={() => navigate(route, { isWifi, rulesList: group })}>
      <BoxContent style={styles.card}>
        <Strong>{t(`${texts}.rules.name`, { index: String(index + 1) })}</Strong>
        <Text>{capitalizeFirstLetterAndMinimize(listDays(group.map(({ start }) => start.day)))}</Text>
        <Text>{t(`${texts}.rules.times`, times)}</Text>
        <Text typo="has-text-info">{t(`${texts}.rules.cta`)}</Text>
      </BoxContent>
    </Box>
  );
}

const RuleBoxes = ({ rulesList, isWifi }: { rulesList: Rule[][]; isWifi: boolean }) => (
  <View style={styles.grid}>
    {rulesList.map((group, index) => (
      <View key={`${group[0]?.start.hour}/${group[0]?.end.hour}`} style={styles.cell}>
        <RuleBox group={group} index={index} isWifi={isWifi} />
      </View>
    ))}
  </View>
);

/** The pauses of one side, and the button that adds one. */
export const ManageBreaks = observer(function ManageBreaks({ isWifi = false }: { isWifi?: boolean }) {
  const { boxRulesList, wifiRulesList } = useStores().dataStore;
  const rulesList = isWifi ? wifiRulesList : boxRulesList;
  const section = `${texts}.${isWifi ? 'wifi' : 'box'}.manageBreacks`;
  return (
    <>
      <Title level="FOUR">{t(`${section}.title`)}</Title>
      <Text>{t(`${section}.description`)}</Text>
      {rulesList.length > 0 && <RuleBoxes rulesList={rulesList} isWifi={isWifi} />}
      <Button
        variant="SECONDARY"
        iconName={IconName.PLUS_CIRCLE}
        onClick={() => navigate(isWifi ? screens.CREATE_RULE_WIFI : screens.CREATE_RULE_BOX, { isWifi })}
      >
        {t(`${texts}.cta`)}
      </Button>
    </>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -SpacerSize.ONE },
  cell: { width: '50%', padding: SpacerSize.ONE },
  card: { gap: SpacerSize.ONE },
});
