import { useState } from 'react';

import { Alert, Button, IconName, RadioTile, RadioTiles, StatusState } from '@/design/app';

import { eSimChoice, eSimScreen, installMode } from '../enums';
import { Step } from './Step';
import type { StepProps } from './Step';
import { t } from './wording.fr';

type Held = (typeof installMode)[keyof typeof installMode];

const installationChoice = [
  { id: eSimChoice.ONE_CLICK, icon: IconName.MOBILE, label: 'my-phone' },
  { id: eSimChoice.QR_CODE, icon: IconName.HAND_MOBILE, label: 'other-phone' },
];

interface EsimRadioProps {
  id: eSimChoice;
  icon: IconName;
  title: string;
  value: Held;
  onChange: (id: eSimChoice) => void;
}

const EsimRadio = ({ id, icon, title, value, onChange }: EsimRadioProps) => (
  <RadioTile
    value={id}
    icon={icon}
    label={title}
    checked={value === id}
    onChange={() => onChange(id)}
    look={tile}
  />
);

const tile = { frame: { flex: 1 } };

/** The first step: which device gets the profile. */
export function EsimInstallMode({ onChangeScreen }: StepProps) {
  const [choice, setChoice] = useState<Held>(installMode.NONE);
  const next = choice === installMode.ONE_CLICK ? eSimScreen.ESIM_DOWNLOADING : eSimScreen.ESIM_QRCODE;
  return (
    <Step
      page="Choix_appareil"
      title={t('modules.esim.title')}
      description={t('modules.esim.description')}
      buttons={
        <Button variant="PRIMARY" disabled={choice === installMode.NONE} onClick={() => onChangeScreen(next)}>
          {t('modules.esim.button')}
        </Button>
      }
    >
      <Alert
        status={StatusState.WARNING}
        title={t('modules.esim.alert.title')}
        description={t('modules.esim.alert.description')}
      />
      <RadioTiles align="ALIGNED_CENTER" aria-label={t('modules.esim.title')}>
        {installationChoice.map(({ id, icon, label }) => (
          <EsimRadio
            key={id}
            id={id}
            icon={icon}
            title={t(`modules.esim.choice.${label}`)}
            value={choice}
            onChange={setChoice}
          />
        ))}
      </RadioTiles>
    </Step>
  );
}
