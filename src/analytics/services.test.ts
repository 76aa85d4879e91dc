import { reportAs, reportsSent } from '@test/reports';
import { Analytic } from '@/analytics/Analytic';
import { startAdjust } from '@/analytics/attribution/adjust';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { startInsider } from '@/analytics/marketing/service';

jest.unmock('@/libraries/adjust');
jest.unmock('@/libraries/appsFlyer');
jest.unmock('@/libraries/dynatrace');
jest.unmock('@/libraries/firebaseAnalytics');
jest.unmock('@/libraries/insider');

const mockLoaded = jest.fn();
jest.mock('react-native-adjust', () => mockLoaded('adjust'));
jest.mock('react-native-appsflyer', () => mockLoaded('appsFlyer'));
jest.mock('react-native-insider', () => mockLoaded('insider'));
jest.mock('@dynatrace/react-native-plugin', () => mockLoaded('dynatrace'));
jest.mock('@react-native-firebase/analytics', () => mockLoaded('firebase'));

// Such a package is not in the native build either, so loading it would throw.
test('on a phone, a service without its key is never loaded', async () => {
  reportAs('prod');
  startAdjust();
  appsFlyerTracker.init();
  await Promise.all([startInsider(() => {}), dynatrace.startDynatrace()]);
  Analytic.InviteFriends();
  insider.onClickShareReferral(7);
  dynatrace.userOpenTopupPage()?.leaveAction();
  await reportsSent();

  expect(mockLoaded).not.toHaveBeenCalled();
  expect(await Analytic.getGoogleAdId()).toBe(false);
});
