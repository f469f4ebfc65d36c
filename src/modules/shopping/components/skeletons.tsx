/*
 * Draws the grey shapes that hold the place of a banner or of a product selection during loading.
 * Both sit in the same ShopSection as the real blocks, and take their main sizes from the real
 * components, so that the page moves little when the content arrives.
 */
import { StyleSheet, View } from 'react-native';

import { Box, BoxContent, Slider, SliderItem, SpacerSize, Text, Title, TitleLevels } from '@/design/app';
import { Skeleton } from '@/design/components/Skeleton';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';

import { bannerHeight } from '../banners/template/looks';
import { pictureSize } from './ProductRow';
import { ShopSection } from './ShopSection';

/**
 * One element serves both skeletons, which React allows since elements are never modified. It is a
 * child because ShopSection would draw a title of its own as text.
 */
const sectionTitle = <SkeletonBoxes heights={[20]} />;

/** Stands where a banner may come. */
export const BannerSkeleton = () => (
  <ShopSection>
    {sectionTitle}
    <Box style={styles.banner}>
      <BoxContent style={styles.bannerContent}>
        <Skeleton style={styles.bannerTitle} />
        <Skeleton style={styles.bannerPicture} />
        <Skeleton style={styles.bannerPrice} />
      </BoxContent>
    </Box>
  </ShopSection>
);

/** Nobody sees the texts: they give the bars their lengths. */
const ProductCard = () => (
  <Box>
    <BoxContent style={styles.product}>
      <Skeleton style={styles.picture} />
      <View style={styles.lines}>
        <Title skeleton level={TitleLevels.SIX}>
          Nom du produit
        </Title>
        <Title skeleton level={TitleLevels.TWO}>
          00,00
        </Title>
        <Text skeleton>Une remise</Text>
      </View>
    </BoxContent>
  </Box>
);

/** Stands where a selection of the catalogue may come. */
export const ProductsSkeleton = () => (
  <ShopSection>
    {sectionTitle}
    <Slider showNextSlide>
      {[1, 2].map((key) => (
        <SliderItem key={key}>
          <ProductCard />
        </SliderItem>
      ))}
    </Slider>
  </ShopSection>
);

/**
 * The banner's height and the product picture's size are imported, so they follow the real ones.
 * The other sizes are set here: the banner's three bars take 20 + 120 + 150 = 290 in height,
 * before the gaps between them.
 */
const styles = StyleSheet.create({
  banner: { minHeight: bannerHeight },
  bannerContent: { alignItems: 'center', justifyContent: 'space-between', gap: SpacerSize.FOUR },
  bannerTitle: { width: '70%', height: 20, borderRadius: 5 },
  bannerPicture: { width: 160, height: 120, borderRadius: 8 },
  bannerPrice: { width: '100%', height: 150, borderRadius: 8 },
  product: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  picture: { width: pictureSize, height: pictureSize, borderRadius: 8 },
  lines: { flex: 1, gap: SpacerSize.TWO },
});
