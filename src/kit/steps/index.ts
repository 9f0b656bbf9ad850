export { Stepper, useStepper } from './Stepper';
