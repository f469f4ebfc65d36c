import { useState } from 'react';

import { Screen } from '@/components/screen/Screen';

import {
  AccountFormModalDocumentation,
  InterstitialModalDocumentation,
  MyAccountModalDocumentation,
} from './accountSections';
import { BoxHandlerModalDocumentation } from './BoxHandlerModalDocumentation';
import {
  DravelleModalDocumentation,
  GigaDonModalDocumentation,
  ImpactCarbonModalDocumentation,
} from './consumptionSections';
import { HomeModalDocumentation, NotificationsModalDocumentation } from './homeSections';
import type { SectionProps } from './ModalDocumentationTemplate';

/** The application's modals and toasts, outside their flows. They keep their real actions. */
export function ModalDocumentation() {
  const [modalsState, setModalsState] = useState<SectionProps['modalsState']>({});
  const setOpen = (isOpen: boolean) => (key: string) =>
    setModalsState((state) => ({ ...state, [key]: isOpen }));
  const section = { modalsState, openModal: setOpen(true), closeModal: setOpen(false) };
  return (
    <Screen header="bar" title="Modal Documentation">
      <NotificationsModalDocumentation {...section} />
      <HomeModalDocumentation {...section} />
      <AccountFormModalDocumentation {...section} />
      <InterstitialModalDocumentation {...section} />
      <MyAccountModalDocumentation {...section} />
      <BoxHandlerModalDocumentation {...section} />
      <ImpactCarbonModalDocumentation {...section} />
      <DravelleModalDocumentation {...section} />
      <GigaDonModalDocumentation {...section} />
    </Screen>
  );
}
