import type { PictureKey } from '@/components/theme/pictures';

/** Where the arrow sits on the tooltip: with `TOP` the tooltip hangs below its element, with `BOTTOM` it is above. */
export const CoachmarkPosition = { TOP: 'top', BOTTOM: 'bottom' } as const;
export const ArrrowDirection = { LEFT: 'left', RIGHT: 'right', CENTER: 'center' } as const;

export type ArrowPosition = (typeof CoachmarkPosition)[keyof typeof CoachmarkPosition];

export type StepConfig = {
  /** The tour parameter that fills the description's placeholder. */
  paramsKey?: string;
  arrowDirection?: (typeof ArrrowDirection)[keyof typeof ArrrowDirection];
  border?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  borderRadius?: number;
  bgColor?: string;
  borderColor?: string;
};

export type CoachmarkStep = {
  order: number;
  name: string;
  tourKey: string;
  title: string;
  description?: string;
  image?: PictureKey;
  imageSize?: number;
  configStep?: StepConfig;
};

export type CoachmarkSteps = Readonly<Record<string, CoachmarkStep>>;
export type CoachmarkLabels = Partial<Record<'previous' | 'next' | 'finish' | 'skip', string>>;
export type TourParams = Readonly<Record<string, string | number | null | undefined>>;
