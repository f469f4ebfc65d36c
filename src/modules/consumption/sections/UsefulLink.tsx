import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Icon, IconName, Slider, SliderItem, Text, Title, View } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { stack } from '../components/stack';
import { t } from './wording.fr';

const prices = {
  title: 'modules.consumption.priceAtInternational',
  description: 'modules.consumption.comAcrossWorld',
  iconName: IconName.EARTH,
  uriKey: 'interComPrices',
  nomclic: 'Consulter_tarifs_a_letranger',
} as const;

const internet = {
  title: 'modules.consumption.myInternetConsu',
  description: 'modules.consumption.continuUsingInternet',
  iconName: IconName.AT,
  uriKey: 'handleMobileConsu',
  nomclic: 'Continuer_utiliser_Internet',
} as const;

const expenses = {
  title: 'modules.consumption.handleMyExpenses',
  description: 'modules.consumption.handleMyExpensesSmoothly',
  iconName: IconName.BELL,
  uriKey: 'handleExpenses',
  nomclic: 'Maitriser_mes_depenses',
} as const;

function linksFor({ is4GBox, isMobile }: { is4GBox: boolean; isMobile: boolean }) {
  if (is4GBox) return [expenses, internet];
  return isMobile ? [prices, internet, expenses] : [prices, expenses];
}

export const UsefulLink = observer(function UsefulLink() {
  const line = useStores().consumptionStore.contract.useFullLink;
  const openPage = useWebView();
  if (!line) return null;

  const open = ({ title, uriKey, nomclic }: ReturnType<typeof linksFor>[number]) =>
    void openPage({
      params: { title: t(title), uriKey, uriParams: { id: line.id } },
      tagParams: { categorieclic: 'Ma_conso', nomclic },
    });

  return (
    <View style={stack.close}>
      <Title level="FIVE">{t('modules.consumption.allUsefulLink')}</Title>
      <Slider key={line.id} showNextSlide>
        {linksFor(line).map((link) => (
          <SliderItem key={link.uriKey}>
            <Box fullheight chevron="corner" role="link" onClick={() => open(link)}>
              <BoxContent style={stack.close}>
                <Icon name={link.iconName} size="large" circled />
                <Text typo="has-text-weight-semibold">{t(link.title)}</Text>
                <Text level="TWO">{t(link.description)}</Text>
              </BoxContent>
            </Box>
          </SliderItem>
        ))}
      </Slider>
    </View>
  );
});
