import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Icon,
  IconSize,
  SpacerSize,
  Title,
  TitleLevels,
  TypographyAlign,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';

import type { AssistanceContent } from '../contents';
import { t } from '../wording.fr';

/** Heads the cards, for a host that has no title of its own. */
export const HeaderListEquipment = () => (
  <Title level={TitleLevels.ONE}>{t('modules.assistance.subTitle')}</Title>
);

/** Leads from the hub to one kind of line's help. */
export const EquipementCard = ({ icon, title, data, type }: AssistanceContent) => (
  <Box testId={`typeContract-${type}`} onClick={() => navigate('AssistanceItemScreen', { data, type })}>
    <BoxContent style={styles.content}>
      <Icon name={icon} size={IconSize.LARGE} />
      <Title level={TitleLevels.THREE} typo={TypographyAlign.TEXT_CENTERED}>
        {title}
      </Title>
    </BoxContent>
  </Box>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: SpacerSize.TWO } });
