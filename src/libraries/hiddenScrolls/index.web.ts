import type * as Phone from './index';

/** A browser reports a covered page as scrolled to its top, and says nothing when it comes back at its old place. */
export const ignoreHiddenScrolls: typeof Phone.ignoreHiddenScrolls = () =>
  document.addEventListener(
    'scroll',
    event => {
      if (event.target instanceof HTMLElement && event.target.offsetHeight === 0) event.stopPropagation();
    },
    true,
  );
