import type { ComponentType } from 'react';
import { Buttons } from './Buttons';

/** Each is shown at /gallery?page=<name>&lang=<id or en>. */
export const pages: Record<string, ComponentType> = {
  buttons: Buttons,
};
