export { Coachmark } from './Coachmark';
export { CoachmarkProvider } from './CoachmarkProvider';
export { useCoachmark, useCoachmarkController, useTourShown } from './hooks';
export { ArrrowDirection, CoachmarkPosition } from './types';
