import { preset } from '../../preset';
import { StepperStep } from './Stepper';

/** The bars share the whole row. */
export const WideStepperStep = preset(StepperStep, { wide: true });
