import type { Places } from '../support/places';

export const places: Places = {
  splash: {
    route: 'SPLASHSCREEN',
    as: 'nobody',
    // Held, or the start would move on before the picture is taken.
    before: ({ backend }) => backend.hold('getStatus'),
    shows: 'screen-SplashScreen',
  },
  welcome: { route: 'ONBOARDING', as: 'nobody', shows: 'welcome-slides' },
};
