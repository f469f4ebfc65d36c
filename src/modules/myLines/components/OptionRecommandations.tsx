import { View } from 'react-native';

import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { tWithConditions } from '@/core/wording/t';
import {
  Box,
  BoxContent,
  ContentSize,
  Image,
  Price,
  PriceLevel,
  Slider,
  SliderItem,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { RecommendedOption } from '../types';
import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

interface OptionRecommandationsProps {
  typeLine: LineKind;
  recommandedOptions: RecommendedOption[];
  contractId?: Maybe<string>;
}

const texts = 'modules.myLines.options.optionRecommandations';

/** Options that the line lacks and may like. */
export function OptionRecommandations(props: OptionRecommandationsProps) {
  const { typeLine, recommandedOptions, contractId } = props;
  const openPage = useWebView();

  const open = ({ gencode }: RecommendedOption) =>
    openPage({
      params: {
        title: t(`${texts}.titleWebview`),
        uriKey: 'go2option',
        uriParams: { contractId: contractId ?? '', n_offre: gencode },
      },
    });

  return (
    <>
      <Title level={TitleLevels.FOUR}>{tWithConditions(`${texts}.title`, typeLine === TypeLine.FIXE)}</Title>
      <Spacer size={SpacerSize.THREE} />
      <Slider
        key={contractId}
        contentSize={ContentSize.LARGE}
        doted={recommandedOptions.length > 1}
        showNextSlide
      >
        {recommandedOptions.map((option, index) => {
          const price = amountOf(option, 'final_price');
          return (
            <SliderItem key={option.gencode ?? index}>
              <Box fullheight chevron="corner" onClick={() => void open(option)}>
                <BoxContent style={cardStyles.spread}>
                  {!!option.small_image && (
                    <Image
                      src={option.small_image}
                      alt={option.label ?? undefined}
                      width="100%"
                      height={80}
                      resizeMode="contain"
                    />
                  )}
                  <Text level={TextLevels.TWO} typo="has-text-centered">
                    {option.short_description}
                  </Text>
                  <View style={cardStyles.atFoot}>
                    {price !== undefined && (
                      <Price align="ALIGNED_CENTER" amount={price} level={PriceLevel.FOUR} period="mois" />
                    )}
                  </View>
                </BoxContent>
              </Box>
            </SliderItem>
          );
        })}
      </Slider>
    </>
  );
}
