import { Headline, HeadlineLevel, Stepper as Bars, StepperStep } from '@/design/editions/restitution';
import { useIsWebArea } from '@/packages/kit';

import { t } from '../wording.fr';

const names = ['step-one', 'step-two', 'step-three', 'step-four'];

export function Stepper({ step }: { step: number }) {
  return (
    <>
      {useIsWebArea() && (
        <Headline level={HeadlineLevel.LEVEL3}>{t('components.Stepper.Stepper.title')}</Headline>
      )}
      <Bars>
        {names.map((name, index) => (
          <StepperStep
            key={name}
            wide
            step={index + 1}
            label={t(`components.Stepper.Stepper.${name}`)}
            done={index + 1 < step}
            current={index + 1 === step}
          />
        ))}
      </Bars>
    </>
  );
}
