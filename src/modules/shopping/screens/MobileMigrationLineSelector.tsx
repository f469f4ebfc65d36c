import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { reservedForHolder } from '@/components/ineligibility/reasons';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { isBox } from '@/core/utils/lineTypes';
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
import { rightOn } from '@/screenHelpers/lineSelector/rights';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { NotEligiblePackageComponent } from '../lineSelector/NotEligiblePackageComponent';
import { RadioComponent } from '../lineSelector/RadioComponent';
import { usePlanChange } from '../lineSelector/usePlanChange';
import { t } from '../wording.fr';

const text = (name: string) => t(`modules.shopping.lineSelector.${name}`);
const centered = TypographyAlign.TEXT_CENTERED;
const tileHeight = 84;

/** A box's offer may change too, which is not done from here. */
function useMobileLines() {
  const { myLinesStore } = useStores();
  const contracts = myLinesStore.contracts.filter((contract) => !isBox(contract));
  useLineDetails(['packageChangeEligibility'], contracts);
  const lines = contracts.map((contract) => {
    const { hasFailed, value } = myLinesStore.details.packageChangeEligibility.at(contract.id);
    const phoneNumber = nationalizeAndSpace(contract.numeroTel ?? '');
    const offer = contract.abonnement?.libelle ?? '';
    const isReserved = rightOn(contract) === UserRight.RESTRICTED;
    return {
      contractId: contract.id,
      eligibility: isReserved
        ? { eligible: false, messages: [{ code: reservedForHolder }] }
        : value?.consulterEligibiliteMaintenanceOffres,
      hasFailed,
      // A line that isn't in service yet has no number, and goes by the name of its offer.
      name: phoneNumber || offer,
      offer: phoneNumber && offer,
    };
  });
  const awaitedCount = lines.filter(({ eligibility, hasFailed }) => !eligibility && !hasFailed).length;
  return {
    eligible: lines.filter(({ eligibility }) => eligibility?.eligible),
    refused: lines.filter(({ eligibility }) => eligibility && !eligibility.eligible),
    awaitedCount,
    isLoading: myLinesStore.isLoading || awaitedCount > 0,
    hasFailed: myLinesStore.isError || lines.some((line) => line.hasFailed),
  };
}

/** Asks which line's plan is to be changed. */
export const MobileMigrationLineSelector = observer(function MobileMigrationLineSelector() {
  const { awaitedCount, eligible, refused, hasFailed, isLoading } = useMobileLines();
  const [radio, setRadio] = useState('');
  const changePlan = usePlanChange();
  const reload = useSessionReload();
  const awaited = awaitedCount > 0 && (
    <SkeletonBoxes heights={Array<number>(awaitedCount).fill(tileHeight)} />
  );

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
        isEmpty={eligible.length === 0}
        onRetry={reload}
        skeleton={awaited || undefined}
        empty={<Text typo={centered}>{text('none')}</Text>}
      >
        <View role="radiogroup" aria-label={text('subtitleOne')} style={styles.lines}>
          {eligible.map(({ contractId, name, offer }) => (
            <RadioComponent
              key={contractId}
              value={contractId}
              radio={radio}
              setRadio={setRadio}
              name={name}
              offer={offer}
            />
          ))}
        </View>
        {awaited}
      </LoadSwitch>
      <Button
        variant={ButtonVariant.CONVERSION}
        disabled={!eligible.some(({ contractId }) => contractId === radio)}
        onClick={() => changePlan(radio)}
      >
        {text('cta')}
      </Button>
      {refused.length > 0 && (
        <>
          <Divider />
          <Title level={TitleLevels.THREE} typo={centered}>
            {text('subtitleTwo')}
          </Title>
          {refused.map(({ contractId, name, eligibility }) => (
            <NotEligiblePackageComponent
              key={contractId}
              name={name}
              errorContent={eligibility?.messages?.[0]}
            />
          ))}
        </>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({ lines: { gap: SpacerSize.THREE } });
