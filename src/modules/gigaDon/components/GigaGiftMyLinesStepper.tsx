import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Alert, CheckboxTile, IconName, SpacerSize, Tag, Text, View } from '@/design/app';

import { formatVolume, volumesOf } from '../rules';
import type { EligibleLine } from '../types';
import { t } from '../wording.fr';

const text = (key: string) => t(`modules.gigaDon.gigaGiftStepper.checkBoxLineStepper.${key}`);

const CheckboxLineStepper = observer(function CheckboxLineStepper({ line }: { line: EligibleLine }) {
  const { gigaDonStore } = useStores();
  const { available, boost } = volumesOf(line);
  const volume = `${formatVolume(available)} ${text('go')} ${text(available < 2 ? 'available' : 'availablePlural')}`;
  return (
    <CheckboxTile
      horizontal
      name={line.idContrat ?? ''}
      label={nationalizeAndSpace(line.numeroLigneMobile)}
      disabled={!available}
      readonly={!available || gigaDonStore.sending.isBusy}
      checked={gigaDonStore.selectedLinesEligibleList.includes(line)}
      onChange={() => gigaDonStore.toggleLine(line)}
      description={
        <View style={styles.description}>
          <Text level="TWO">{available ? volume : text('alreadyGiven')}</Text>
          {boost > 0 && (
            <Tag
              small
              variant="SUCCESS"
              iconName={IconName.V_SIGN}
              label={`${text('boost')} ${formatVolume(boost)} ${text('go')}`}
            />
          )}
        </View>
      }
    />
  );
});

export const GigaGiftMyLinesStepper = observer(function GigaGiftMyLinesStepper() {
  return useStores().gigaDonStore.lines.map((line) => (
    <CheckboxLineStepper key={line.idContrat} line={line} />
  ));
});

/** Says why the lines give more than usual. */
export const AlertMyLinesStepper = observer(function AlertMyLinesStepper() {
  const { hasVolumeToBoost, linesWithVolumeNewContract } = useStores().gigaDonStore;
  if (hasVolumeToBoost) return <Alert status="INFO" title={text('weBoostYourGift')} />;
  if (linesWithVolumeNewContract.length === 0) return null;
  return (
    <Alert
      status="INFO"
      title={text('weBoostYourGiftNewLineTitle')}
      description={text('weBoostYourGiftNewLineDescription')}
    />
  );
});

const styles = StyleSheet.create({ description: { alignItems: 'flex-start', gap: SpacerSize.ONE } });
