import type { Places } from '../support/places';

export const places: Places = {
  menu: { route: 'PROFILE', shows: 'screen-Profile' },
};
