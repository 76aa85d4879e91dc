/*
 * Reports the welcome buttons and each onboarding slide.
 */
import { inProduction } from '../guards';
import { event, send } from './rows';

/**
 * Slide 3 gives welcome_page3_screenView on 'Welcome Page 3'; a call without a number counts as
 * slide 1.
 */
export const analyticWelcome = {
  onPressRoduzButton: event('rOduz_buttonClick'),
  onPressLoginButton: event('login_buttonClick'),
  onActiveOnboardingScreen: inProduction((slide: number = 1) =>
    send(`welcome_page${slide}_screenView`, `Welcome Page ${slide}`),
  ),
};
