import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { is4Gor5GKey, is4GOr5GBox, isBox, isKubo, isMobileDataFixe } from '@/core/utils/lineTypes';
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

function subjectOf({ contract, isKubo: isForBox }: SupportProps) {
  if (isForBox || isKubo(contract)) return { wording: 'box', uriKey: 'kubo' } as const;
  if (is4GOr5GBox(contract)) return { wording: 'boxXG', uriKey: 'setupBox4g' } as const;
  if (isMobileDataFixe(contract) || is4Gor5GKey(contract))
    return { wording: 'cle4G', uriKey: 'key4g' } as const;
  return { wording: 'mobile', uriKey: 'mobile' } as const;
}

const openTopic = ({ data, type }: AssistanceContent, goBack?: boolean) =>
  navigate(assistanceNavigationScreenList.ASSISTANCE_ITEM_SCREEN, { data, type, goBack });

/** Leads to the help that fits the customer's line. */
export const Support = observer(function Support(props: SupportProps) {
  const { contracts, currentContract } = useStores().lineSelectoreStore;
  const openPage = useWebView();
  const tagClick = useClickTag({ page: 'Homepage', parcours: 'Homepage', univers: 'Homepage' });
  const { wording, uriKey } = subjectOf(props);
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
