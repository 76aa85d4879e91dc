import type * as Phone from './index';
import { MIN_TOUCH_SIZE } from './size';

// A browser ignores `hitSlop`; an unseen box behind the control does the same without measuring it.
document.head.appendChild(document.createElement('style')).textContent = `
  [data-touch-area]::before {
    content: '';
    position: absolute;
    inset: min(0px, 50% - ${MIN_TOUCH_SIZE / 2}px);
    z-index: -1;
  }`;

export const useTouchArea: typeof Phone.useTouchArea = ({ hitSlop, onLayout }) => ({
  onLayout,
  ...(hitSlop !== 0 && { dataSet: { touchArea: '' } }),
});
