import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import type { UriKey } from '@/core/config/tables/uri';
import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { getTypeLine, isBox } from '@/core/utils/lineTypes';
import { Box, BoxContent, Button, SpacerSize, Text, Title } from '@/design/app';
import { assistanceNavigationScreenList, getTypeLinesData } from '@/modules/assistance';
import type { AssistanceContent } from '@/modules/assistance';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from './wording.fr';

interface SupportProps {
  /** Chooses the texts and the web page. */
  contract?: Contract;
  isKubo?: boolean;
  /** Called before the web page opens. */
  tagAssistance?: () => void;
  isComingFromOnboarding?: boolean;
  isMobileNetwork?: boolean;
}

interface Subject {
  wording: 'box' | 'boxXG' | 'cle4G' | 'mobile';
  uriKey: UriKey;
}

const homeBox: Subject = { wording: 'box', uriKey: 'kubo' };
const wirelessBox: Subject = { wording: 'boxXG', uriKey: 'setupBox4g' };
const key: Subject = { wording: 'cle4G', uriKey: 'key4g' };
const phone: Subject = { wording: 'mobile', uriKey: 'mobile' };

const subjects: Record<LineKind, Subject> = {
  [TypeLine.FIXE]: homeBox,
  [TypeLine.KUBO4G]: wirelessBox,
  [TypeLine.KUBO5G]: wirelessBox,
  [TypeLine.CLE4G]: key,
  [TypeLine.CLE5G]: key,
  [TypeLine.MOBILE_DATA_FIXE]: key,
  [TypeLine.MOBILE]: phone,
  [TypeLine.NONE]: phone,
};

const openTopic = ({ data, type }: AssistanceContent, goBack?: boolean) =>
  navigate(assistanceNavigationScreenList.ASSISTANCE_ITEM_SCREEN, { data, type, goBack });

/** Leads to the help that fits the customer's line. */
export const Support = observer(function Support(props: SupportProps) {
  const { contracts, currentContract } = useStores().lineSelectoreStore;
  const openPage = useWebView();
  const tagClick = useClickTag({ page: 'Homepage', parcours: 'Homepage', univers: 'Homepage' });
  const { wording, uriKey } = props.isKubo ? homeBox : subjects[getTypeLine(props.contract)];
  const text = (name: string) => t(`common.homeScreen.assistance.${wording}.${name}`);

  function openBoxHelp() {
    const box = contracts?.find(isBox);
    const [topic] = box ? getTypeLinesData([box]) : [];
    if (topic) openTopic(topic);
  }

  function openHelp() {
    tagClick({ categorieclic: 'Mon_assistant', nomclic: `Mon_assistant_${text('title')}` });
    if (props.isComingFromOnboarding) return openBoxHelp();
    const [topic, another] = getTypeLinesData(currentContract ? [currentContract] : contracts);
    if (another) return navigate(BottomTapScreens.ASSISTANCE_NAVIGATOR);
    if (topic) return openTopic(topic, props.isMobileNetwork);
    props.tagAssistance?.();
    void openPage({ params: { uriKey, title: t('common.support') } });
  }

  return (
    <Box role="link" chevron={false} onClick={openHelp}>
      <BoxContent style={styles.content}>
        <Title level="FOUR">{text('title')}</Title>
        <Text level="TWO">{text('content')}</Text>
        <Button variant="PRIMARY" testId="ctaSupport" onClick={openHelp}>
          {text('button')}
        </Button>
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({ content: { gap: SpacerSize.THREE } });
