/*
 * Lets the customer pick one of the lines whose plan can be changed, and hands its contract id to
 * usePlanChange when the button is pressed. Eligibility is known line by line, so lines appear as
 * their answers come, with skeletons for those still awaited. The lists come from myLinesStore and
 * follow it, while the choice lives in the component's own state. Lines found ineligible stand
 * below the button with the first message of their answer.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { isMobile } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import {
  Alignable,
  Button,
  ButtonVariant,
  Divider,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyAlign,
} from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useLineDetails } from '@/modules/myLines';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { NotEligiblePackageComponent } from '../lineSelector/NotEligiblePackageComponent';
import { RadioComponent } from '../lineSelector/RadioComponent';
import { usePlanChange } from '../lineSelector/usePlanChange';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.shopping.lineSelector.${name}`);
const centered = TypographyAlign.TEXT_CENTERED;
const tileHeight = 84;
/** As many as a tall phone shows. */
const mostSkeletons = 10;

/** For an observer: asks which plans can be changed. What isn't a mobile line has none that is changed from here. */
function useEligibilities() {
  const { contracts, details, isError, isLoading, packageChangeEligibilityArray } = useStores().myLinesStore;
  // Only these lines are asked about and counted. A contract of another kind would get no answer
  // and keep the page loading.
  const lines = contracts.filter(isMobile);
  useLineDetails(['packageChangeEligibility'], lines);
  const failed = lines.filter(({ id }) => details.packageChangeEligibility.at(id).hasFailed);
  const known = packageChangeEligibilityArray.map(({ contractId }) => contractId);
  // A failed line is no longer awaited, or its skeleton would never go. With four mobile lines,
  // two answered and one failed, one is still awaited.
  const awaitedCount = lines.filter((line) => !known.includes(line.id) && !failed.includes(line)).length;
  // The store's own loading counts too, since an empty list of contracts awaits nothing. One
  // failed line is enough to report a failure, so that it isn't mistaken for an ineligible one.
  return {
    awaitedCount,
    isLoading: isLoading || awaitedCount > 0,
    hasFailed: isError || failed.length > 0,
  };
}

/** A line that isn't in service yet has no number, and goes by the name of its offer. */
function namesOf(contract: Contract | undefined) {
  // With no number to show, the offer becomes the name and the second field stays falsy, so the
  // offer isn't given twice.
  const phoneNumber = nationalizeAndSpace(contract?.numeroTel ?? '');
  const offer = contract?.abonnement?.libelle ?? '';
  return { name: phoneNumber || offer, offer: phoneNumber && offer };
}

/** Asks which line's plan is to be changed. */
export const MobileMigrationLineSelector = observer(function MobileMigrationLineSelector() {
  const { getRawContractFromContractId, notPackageChangeEligibileList, packageChangeEligibileList } =
    useStores().myLinesStore;
  const { awaitedCount, hasFailed, isLoading } = useEligibilities();
  // The button looks this id up in the eligible list at each render, so a line that leaves the
  // list after being chosen disables it again.
  const [radio, setRadio] = useState('');
  const changePlan = usePlanChange();
  const reload = useSessionReload();
  // Used twice: as the skeleton of LoadSwitch, and under the lines that have already been
  // answered. Fourteen awaited lines give ten boxes, and none gives false, which becomes undefined
  // for the skeleton.
  const awaited = awaitedCount > 0 && (
    <SkeletonBoxes heights={Array<number>(Math.min(awaitedCount, mostSkeletons)).fill(tileHeight)} />
  );

  // The ineligible lines are outside LoadSwitch, so they show even while others load or after one
  // has failed.
  return (
    <Screen title={text('title')} background="white">
      <Icon name={IconName.SIM_CARDS} size={IconSize.LARGE} align={Alignable.ALIGNED_CENTER} />
      <Title level={TitleLevels.FOUR} typo={centered}>
        {text('subtitleOne')}
      </Title>
      <Text level={TextLevels.ONE} typo={centered}>
        {text('content')}
      </Text>
      <LoadSwitch
        hasFailed={hasFailed}
        isLoading={isLoading}
        isEmpty={packageChangeEligibileList.length === 0}
        onRetry={reload}
        skeleton={awaited || undefined}
        empty={<Text typo={centered}>{text('none')}</Text>}
      >
        <View role="radiogroup" aria-label={text('subtitleOne')} style={styles.lines}>
          {packageChangeEligibileList.map(({ contractId }) => (
            <RadioComponent
              key={contractId}
              value={contractId}
              isChosen={contractId === radio}
              setRadio={setRadio}
              {...namesOf(getRawContractFromContractId(contractId))}
            />
          ))}
        </View>
        {awaited}
      </LoadSwitch>
      <Button
        variant={ButtonVariant.CONVERSION}
        disabled={!packageChangeEligibileList.some(({ contractId }) => contractId === radio)}
        onClick={() => changePlan(radio)}
      >
        {text('cta')}
      </Button>
      {notPackageChangeEligibileList.length > 0 && (
        <>
          <Divider />
          <Title level={TitleLevels.THREE} typo={centered}>
            {text('subtitleTwo')}
          </Title>
          {notPackageChangeEligibileList.map(({ contractId, packageChangeEligibility }) => (
            <NotEligiblePackageComponent
              key={contractId}
              name={namesOf(getRawContractFromContractId(contractId)).name}
              errorContent={packageChangeEligibility.messages?.[0]}
            />
          ))}
        </>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({ lines: { gap: SpacerSize.THREE } });
