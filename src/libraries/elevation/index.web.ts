import type * as Phone from './index';

// A browser ignores `elevation`, so the shadow that Android would cast is drawn by hand.
export const elevation: typeof Phone.elevation = level => ({
  elevation: level,
  boxShadow: level > 0 ? `0 ${level / 2}px ${level * 2}px rgba(31, 45, 61, 0.16)` : undefined,
});
