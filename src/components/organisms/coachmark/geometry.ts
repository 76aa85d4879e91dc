import { CoachmarkPosition, type StepConfig } from './types';

export type Size = { width: number; height: number };
export type Rect = Size & { top: number; left: number };

/** Layout leaves fractions of a unit over an edge. */
const SLACK = 1;
/** An element may run off the bottom, but this much of it must show. */
const LEAST_SHOWN = 24;

export const isInView = ({ top, left, width, height }: Rect, stage: Size) =>
  width > 0 &&
  height > 0 &&
  top >= -SLACK &&
  left >= -SLACK &&
  left + width <= stage.width + SLACK &&
  top + height <= 1.5 * stage.height &&
  top + Math.min(height, LEAST_SHOWN) <= stage.height + SLACK;

export const roomierSide = ({ top, height }: Rect, stage: Size) =>
  top > stage.height - (top + height) ? CoachmarkPosition.BOTTOM : CoachmarkPosition.TOP;

/** The highlight around an element, and the element's place inside its border. */
export function highlightOf(element: Rect, { border = 2, paddingHorizontal = 8, paddingVertical = 4 }: StepConfig) {
  const copy = { ...element, left: Math.max(0, paddingHorizontal), top: Math.max(0, paddingVertical) };
  const frame = {
    left: element.left - copy.left - border,
    top: element.top - copy.top - border,
    width: element.width + 2 * (copy.left + border),
    height: element.height + 2 * (copy.top + border),
    borderWidth: border,
  };
  return { frame, copy };
}

const within = (value: number, from: number, length: number, clearance: number) => {
  const margin = Math.min(clearance, length / 2);
  return Math.min(Math.max(value, from + margin), from + length - margin);
};

/** Where the arrow's tip lies across the stage: at the highlight, and clear of the card's round corners. */
export function arrowTip(frame: Rect, stage: Size, cardMargin: number, direction?: StepConfig['arrowDirection']) {
  const aside = 2 * frame.left + frame.width / 2;
  const offset = { left: -aside, right: aside, center: frame.left / 2 }[direction ?? 'center'];
  const atFrame = within(stage.width / 2 + (offset - 8) / 2, frame.left, frame.width, 16);
  return within(atFrame, cardMargin, stage.width - 2 * cardMargin, 24);
}
