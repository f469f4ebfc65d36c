import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import {
  Box,
  BoxContent,
  Button,
  SpacerSize,
  Tag,
  TagVariant,
  Text,
  Title,
  TypographyBold,
} from '@/design/app';
import { BottomTapScreens } from '@/navigation/routeNames';

import { eSimStatus, platformState } from '../enums';
import { useEsimEligibity } from '../useEsimEligibity';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.myLines.offer.eSIM.${name}`);

const ready = {
  content: 'ReadyToDownload',
  status: eSimStatus.READY_TO_DOWNLOAD,
  tagVariant: TagVariant.INFO,
};
const failed = { content: 'Error', status: eSimStatus.ERROR, tagVariant: TagVariant.ERROR };

const looks: Record<string, { content: string; status: eSimStatus; tagVariant: TagVariant }> = {
  [platformState.ACTIF]: { content: 'Active', status: eSimStatus.ACTIVE, tagVariant: TagVariant.SUCCESS },
  [platformState.INACTIF]: { content: 'Inactive', status: eSimStatus.INACTIVE, tagVariant: TagVariant.INFO },
  [platformState.SUPPRIME]: ready,
  [platformState.PUBLIE]: ready,
  [platformState.INSTALLATION_EN_ERREUR]: failed,
  [platformState.TELECHARGEMENT_EN_ERREUR]: failed,
};

/** What the card says of a profile in this state. */
export function getEsimCardInfos(state: string) {
  const look = looks[state] ?? { ...ready, tagVariant: TagVariant.WARNING };
  return { ...look, content: text(`boxContent.contentEsim${look.content}`) };
}

/** The state of the current line's eSIM. Whoever places it asks `shouldDisplayCard` first. */
export const EsimCard = observer(function EsimCard() {
  const { currentSimListItem } = useStores().myLinesStore;
  const { handleEsimNavigation, isEsimEligibilityLoading } = useEsimEligibity();
  const { content, status, tagVariant } = getEsimCardInfos(currentSimListItem?.etatPlateforme ?? '');
  return (
    <View style={styles.stack}>
      <Title level="FIVE">{text('title')}</Title>
      <Box>
        <BoxContent style={styles.stack}>
          <View style={styles.row}>
            <Text level="TWO" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {text('boxContent.title')}
            </Text>
            <Tag small label={status} variant={tagVariant} />
          </View>
          <Text level="TWO">{content}</Text>
          <Button
            variant="SECONDARY"
            loading={isEsimEligibilityLoading}
            onClick={() => handleEsimNavigation(BottomTapScreens.MY_LINES_NAVIGATOR)}
          >
            {text(status === eSimStatus.ACTIVE ? 'boxContent.ctaSuccess' : 'boxContent.cta')}
          </Button>
        </BoxContent>
      </Box>
    </View>
  );
});

const styles = StyleSheet.create({
  stack: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
});
