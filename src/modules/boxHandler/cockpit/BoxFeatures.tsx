import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { useLoader } from '@/core/gateway/useLoader';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Divider, Icon, IconName, IconSize, SpacerSize, Text, Title } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { getWireless } from '../api/wireless';
import { loadPfsIds } from '../loadPfsIds';
import { isBoxManaged } from '../reach';
import type { boxFeaturesCta } from '../types';
import { useBoxFeatures } from './useBoxFeatures';
import type { BoxFeature } from './useBoxFeatures';
import { useRedirectToShareWifi } from './useRedirectToShareWifi';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.solvantaCockpit.boxFeatures';

interface SectionProps extends BoxFeature {
  shouldDisplayDivider: boolean;
  handleClick: (cta: boxFeaturesCta) => void;
}

/** Waits only until it is known whether the box can be reached remotely: a line without that still works at home. */
const BoxFeaturesSection = observer(function BoxFeaturesSection(props: SectionProps) {
  const { cta, iconLeft, id, title, shouldDisplayDivider, handleClick } = props;
  const { boxContracts } = useStores().boxLoginStore;
  const skeleton = !boxContracts.value && !boxContracts.hasFailed;
  return (
    <>
      <Pressable
        testID={id}
        aria-label={title}
        disabled={skeleton}
        style={styles.row}
        onClick={() => handleClick(cta)}
      >
        <Icon skeleton={skeleton} name={iconLeft} size={IconSize.SMALL} />
        <View style={styles.wide}>
          <Text skeleton={skeleton} level="ONE">
            {title}
          </Text>
        </View>
        <Icon skeleton={skeleton} name={IconName.ARROW_RIGHT} size={IconSize.SMALLER} />
      </Pressable>
      {shouldDisplayDivider && <Divider />}
    </>
  );
});

/** The box's name comes with its Wi-Fi, which only its administrator may read. */
function useBoxName(isWanted: boolean): string | undefined {
  const stores = useStores();
  const canRead = isWanted && isBoxManaged(stores);
  const { isDistantAvailable } = stores.boxLoginStore;
  useEffect(() => {
    if (canRead) void getWireless(stores);
  }, [canRead, isDistantAvailable, stores]);
  return stores.wirelessStore.boxName;
}

/** The cockpit's card about the home box. */
export const BoxFeatures = observer(function BoxFeatures({ isRendering }: { isRendering: boolean }) {
  const { authStore, boxLoginStore, myLinesStore } = useStores();
  const { boxFeaturesSection, handleClick, placeholder } = useBoxFeatures();
  const boxName = useBoxName(isRendering);
  const load = useLoader(loadPfsIds, { idPerson: authStore.idPerson });
  useHealing(boxLoginStore.boxContracts.hasFailed, load);
  useRedirectToShareWifi();
  if (!isRendering) return null;

  const { devicePhotoLink } = myLinesStore.equipment;
  return (
    <Box>
      <BoxContent endsInRow style={styles.content}>
        <View style={styles.row}>
          <View style={styles.name}>
            <Title level="FIVE">{t(`${texts}.titleKubo`)}</Title>
            {!!boxName && (
              <View>
                <Text level="ONE" typo="has-text-weight-semibold">
                  {t(`${texts}.boxName`)}
                </Text>
                <Text level="TWO" numberOfLines={1}>
                  {boxName}
                </Text>
              </View>
            )}
          </View>
          <View style={styles.picture}>
            <RemoteImage
              src={devicePhotoLink}
              width="100%"
              height={pictureHeight}
              fallback={<Icon name={placeholder} size={IconSize.LARGE} align="ALIGNED_CENTER" />}
            />
          </View>
        </View>
        {boxFeaturesSection.map((feature, index) => (
          <BoxFeaturesSection
            key={feature.id}
            {...feature}
            handleClick={handleClick}
            shouldDisplayDivider={index < boxFeaturesSection.length - 1}
          />
        ))}
      </BoxContent>
    </Box>
  );
});

const pictureHeight = 100;

const styles = StyleSheet.create({
  // The picture has room around it.
  content: { paddingTop: SpacerSize.ONE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.THREE,
    minHeight: 52,
    paddingVertical: SpacerSize.TWO,
  },
  name: { flex: 2, gap: SpacerSize.TWO },
  wide: { flex: 1 },
  picture: { flex: 1, minHeight: pictureHeight, justifyContent: 'center' },
});
