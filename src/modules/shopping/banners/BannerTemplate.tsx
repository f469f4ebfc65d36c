import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { View } from 'react-native';

import { useInView } from '@/components/inView/InViewProvider';
import type { keyBanner } from '@/modules/banners';

import { ShopSection } from '../components/ShopSection';
import { BannerSkeleton } from '../components/skeletons';
import type { BannersLocation } from '../types';
import type { ShopBannerRecord } from './ShopBannerRecord';
import { AppMobileNative } from './template/AppMobileNative';
import { useBannerLink } from './useBannerLink';
import { useBannerTags } from './useBannerTags';

interface BannerTemplateProps {
  /** Null if there is none, and undefined as long as one may come. */
  bannerData: ShopBannerRecord | null | undefined;
  titleBox: string;
  location: BannersLocation;
  bannerKey: keyBanner;
}

/** One banner of the content editor under its title, or nothing. */
export const BannerTemplate = observer(function BannerTemplate(props: BannerTemplateProps) {
  const { bannerData, titleBox, location, bannerKey } = props;
  const { checkAllInView, getRef, isInView } = useInView();
  // The shop may be open twice: in its tab, and above the tabs.
  const viewKey = bannerKey + useId();
  const tagClick = useBannerTags(bannerData ?? undefined, location, isInView(viewKey));
  const followLink = useBannerLink();
  if (!bannerData) return bannerData === undefined ? <BannerSkeleton /> : null;

  const onClickBanner = async (id: ShopBannerRecord['id']) => {
    if (id === bannerData.id) await followLink(bannerData);
    tagClick();
  };

  return (
    <ShopSection title={titleBox}>
      <View ref={getRef(viewKey)} testID={bannerKey} collapsable={false} onLayout={checkAllInView}>
        <AppMobileNative data={bannerData} onClickBanner={(id) => void onClickBanner(id)} />
      </View>
    </ShopSection>
  );
});
