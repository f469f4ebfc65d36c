import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { BoxBottom } from '@/components/layout/BoxBottom';
import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Section, SpacerSize, TesseraColor, Title, TitleLevels } from '@/design/app';
import {
  assistanceNavigationScreenList,
  contentTypes,
  getTypeLinesData,
  TypeLineIcon,
} from '@/modules/assistance';
import type { ContentType } from '@/modules/assistance';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.needHelp';

const entry = (type: ContentType, id: string, text: string) => ({
  type,
  id,
  icon: TypeLineIcon[type],
  description: t(`${texts}.${text}`),
});

/** In the order in which they are shown. */
const NeedHelpData: Record<ContentType, ReturnType<typeof entry>> = {
  [TypeLine.FIXE]: entry(TypeLine.FIXE, 'needHelpKubo', 'kuboDescription'),
  [TypeLine.MOBILE]: entry(TypeLine.MOBILE, 'needHelpMobile', 'mobileDescription'),
  [TypeLine.KUBO4G]: entry(TypeLine.KUBO4G, 'needHelpCle4GOr5GBox', 'cle4GOr5GBoxDescription'),
  [TypeLine.CLE4G]: entry(TypeLine.CLE4G, 'needHelpCle4G', 'cle4GDescription'),
};

/** One way to help for each kind of line that the customer has. */
export const NeedHelpSection = observer(function NeedHelpSection() {
  const { lineSelectoreStore } = useStores();
  const held = lineSelectoreStore.listTypeOfLines.map((kind) => contentTypes[kind]);
  const entries = Object.values(NeedHelpData).filter(({ type }) => held.includes(type));
  if (entries.length === 0) return null;

  function open(type: ContentType) {
    const contents = getTypeLinesData(lineSelectoreStore.contracts);
    // The tab of somebody with one kind of line opens on that kind.
    if (contents.length === 1) return navigate(BottomTapScreens.ASSISTANCE_NAVIGATOR);
    const data = contents.find((content) => content.type === type)?.data;
    navigate(assistanceNavigationScreenList.ASSISTANCE_ITEM_SCREEN, { data, goBack: true, type });
  }

  return (
    <Section backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.section}>
      <Title level={TitleLevels.FOUR}>{t(`${texts}.title`)}</Title>
      {entries.map(({ id, icon, description, type }) => (
        <BoxBottom key={id} small id={id} icon={icon} description={description} onClick={() => open(type)} />
      ))}
    </Section>
  );
});

const styles = StyleSheet.create({ section: { gap: SpacerSize.THREE } });
