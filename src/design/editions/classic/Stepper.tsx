import type { ViewProps } from 'react-native';

import { Stepper as Shared, Step } from '../../components/Stepper';
import { renamed } from '../../renamed';

/** What a step is on the design system's web pages. */
export const StepperStepMarkup = { DIV: 'div', A: 'a' } as const;

/** Properties that it does not name go to the row of bars. */
export const Stepper = ({ children, centered, ...row }: ViewProps & { centered?: boolean }) => (
  <Shared titled centered={centered} row={row}>
    {children}
  </Shared>
);

Stepper.displayName = 'Stepper';

export const StepperStep = renamed(Step, {}, 'StepperStep');
