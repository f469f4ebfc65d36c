import { Box, BoxContent, Link, Text, Title, View } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getAssociations } from '../associations';
import { t } from '../wording.fr';
import { AssociationLogos } from './AssociationLogos';
import { GigaGiftFaq } from './GiftFaq';
import { stack } from './styles';

const texts = 'modules.gigaDon.gigaGiftWelcome';

const GigaGiftDescription = () => (
  <View style={stack.close}>
    <Text typo="has-text-weight-semibold">{t(`${texts}.title`)}</Text>
    {['first', 'second'].map((step) => (
      <View key={step}>
        <Text level="TWO" typo="has-text-weight-semibold">
          {t(`${texts}.${step}SubTitle`)}
        </Text>
        <Text level="TWO">{t(`${texts}.${step}Description`)}</Text>
      </View>
    ))}
    <Text level="TWO">{t(`${texts}.thirdDescription`)}</Text>
  </View>
);

/** Explains the gift, and names those who receive it. */
export function GigaGiftWelcome() {
  const openPage = useWebView();
  const title = t(`${texts}.link`);
  return (
    <Box>
      <BoxContent endsInRow style={stack.apart}>
        <Title level="FOUR">{t(`${texts}.headline`)}</Title>
        <GigaGiftDescription />
        <AssociationLogos associations={getAssociations()} />
        <Link onClick={() => void openPage({ params: { uriKey: 'volunteeringAssociation', title } })}>
          {title}
        </Link>
        <GigaGiftFaq />
      </BoxContent>
    </Box>
  );
}
