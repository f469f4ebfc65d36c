import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { isXGBox } from '@/core/utils/lineTypes';
import { openQtvApp } from '@/core/utils/openQtvApp';
import { SpacerSize, Title, View } from '@/design/app';
import { AssuranceType } from '@/modules/myLines';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { AdministrationModal } from './AdministrationModal';
import type { Block, BlockFacts } from './blocks';
import { equipmentBlocks } from './equipmentBlocks';
import { subscriptionBlocks } from './subscriptionBlocks';
import { manageText } from './wording.fr';

/** Whether the phone has the TV application, which does not depend on the line. */
function useTvApp(isWanted: boolean): BlockFacts['tvApp'] {
  const { kaleon } = useStores();
  const [tvApp, setTvApp] = useState<BlockFacts['tvApp']>();
  useEffect(() => {
    if (!isWanted) return;
    openQtvApp().then(setTvApp, (error: unknown) => {
      kaleon.traceError(error, 'Error opening QTV app:');
      setTvApp({ canOpen: false, uri: '' });
    });
  }, [isWanted, kaleon]);
  return tvApp;
}

const group = (name: string, blocks: Block[], facts: BlockFacts) => (
  <View style={styles.group}>
    <Title level="FOUR">{manageText(`${name}.title`)}</Title>
    {blocks.map((Block, place) => (
      <Block key={place} {...facts} />
    ))}
  </View>
);

export const ManageEquipmentAndSubscription = observer(function ManageEquipmentAndSubscription(props: {
  contract: Contract;
}) {
  const { contract } = props;
  const [isExplainingMove, setExplainingMove] = useState(false);
  const facts: BlockFacts = {
    contract,
    ...useProfileRights(),
    ...useFlag('ENABLE_BLOCKED_CALLS', 'ENABLE_CONSULT_THE_MANUAL_OUTSIDE'),
    isInsuredBySpb: useStores().myLinesStore.currentContractInsuranceType === AssuranceType.SPB,
    tvApp: useTvApp(isXGBox(contract.abonnement)),
    explainMove: () => setExplainingMove(true),
  };

  return (
    <>
      {group('manageEquipment', equipmentBlocks(contract), facts)}
      {group('manageSubscription', subscriptionBlocks, facts)}
      <AdministrationModal isOpen={isExplainingMove} onClose={() => setExplainingMove(false)} />
    </>
  );
});

const styles = StyleSheet.create({ group: { gap: SpacerSize.FOUR, marginTop: SpacerSize.FOUR } });
