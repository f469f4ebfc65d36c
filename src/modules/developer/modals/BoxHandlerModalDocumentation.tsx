import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { RebootBoxModal } from '@/modules/boxHandler/equipment/RebootBoxModal';
import { ConfirmationRuleCreationModal, DeleteRuleModal } from '@/modules/boxHandler/pauses/ruleModals';
import { LeaveModal } from '@/modules/boxHandler/setUp/Footer';
import { ConfigureLaterModal } from '@/modules/boxHandler/setUp/OnboardingTemplate';
import { BandModal } from '@/modules/boxHandler/wifi/BandModal';
import { BandsInfoModal } from '@/modules/boxHandler/wifi/BandsInfoModal';
import {
  ConfirmationModal,
  OnBoardingLoginModal,
  ProposeBandModal,
} from '@/modules/boxHandler/wifi/questions';
import { WifiBand } from '@/modules/boxHandler/wifiBands';
import { DestinationsModal } from '@/modules/consumption/mobile/DestinationsModal';

import { Fold } from '../components/pieces';
import { doNothing, entriesOf, EntryTitle } from './ModalDocumentationTemplate';
import type { SectionProps } from './ModalDocumentationTemplate';

const bands = Object.values(WifiBand);
const pause = { days: ['Monday', 'Friday'], start: '10', end: '10' };

export const BoxHandlerModalDocumentation = observer(function BoxHandlerModalDocumentation(
  props: SectionProps,
) {
  const entry = entriesOf(props);
  const wifiInfo = useStores().wirelessStore.bands.find(({ band }) => band !== WifiBand.BAND_2_4);
  return (
    <Fold title="Box Handler">
      {entry('BandsInfo Modal', 'bandsInfoModal', (isOpen, close) => (
        <BandsInfoModal isOpen={isOpen} onClose={close} bands={bands} />
      ))}
      {entry('Band Modal', 'bandModal', (isOpen, close) => (
        <BandModal openModal={isOpen} onClose={close} bands={bands} />
      ))}
      <EntryTitle>Leave BoxHandler Modal</EntryTitle>
      <LeaveModal />
      {entry('Boxhandler Confirmation Modal', 'boxHandlerConfirmationModal', (isOpen, close) => (
        <ConfirmationModal openModal={isOpen} onCancel={close} onValidate={doNothing} />
      ))}
      {entry('Boxhandler OnBoarding Login Modal', 'boxHandlerOnBoardingLoginModal', (isOpen, close) => (
        <OnBoardingLoginModal isOpen={isOpen} onClose={close} />
      ))}
      {entry('Propose Band Modal', 'proposeBandModal', (isOpen, close) => (
        <ProposeBandModal
          openModal={isOpen}
          wifiInfo={wifiInfo}
          onClose={close}
          onCancel={doNothing}
          onValidate={doNothing}
        />
      ))}
      {entry('Configure Later Modal', 'boxConfigureLater', (isOpen, close) => (
        <ConfigureLaterModal isOpen={isOpen} onClose={close} />
      ))}
      {entry('Confirmation Rule Creation Modal', 'confirmationBoxRulesModal', (isOpen, close) => (
        <ConfirmationRuleCreationModal
          openModal={isOpen}
          onClose={close}
          onModalHide={doNothing}
          isWifi
          pause={pause}
        />
      ))}
      {entry('Delete Rule Modal', 'deleteBoxRuleModal', (isOpen, close) => (
        <DeleteRuleModal openModal={isOpen} isBusy={false} onClose={close} onValidate={doNothing} />
      ))}
      {entry('Reboot Box Modal', 'rebootBoxModal', (isOpen, close) => (
        <RebootBoxModal openModal={isOpen} onCancel={close} />
      ))}
      {entry('Destinations Modal', 'destinationsModal', (isOpen, close) => (
        <DestinationsModal isOpen={isOpen} onClose={close} />
      ))}
    </Fold>
  );
});
