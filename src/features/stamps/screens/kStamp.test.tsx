import { render, waitFor } from '@testing-library/react-native';
import { startTestBackend } from '@test/backend';
import { startFocus } from '@test/focus';
import { navigationReference } from '@/navigation/reference';
import { markSetting } from '@/store/slices/setting';
import { store } from '@/store/store';
import { appSettingsOf } from '../../../../sandbox/features/appSettings';
import { KStamp } from './KStamp';

jest.mock('../tabs', () => ({ KstampTab: () => null }));

test('stamps that are off leave the page alone that lies over them, and close once they are in view', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  appSettingsOf(backend.world).switches.KSTAMP_MISSION = false;
  const bringSwitches = backend.hold('getFeatureStatus');
  store.dispatch(markSetting({ name: 'switches', isLost: true }));

  jest.spyOn(navigationReference, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationReference, 'canGoBack').mockReturnValue(true);
  const goBack = jest.spyOn(navigationReference, 'goBack').mockReturnValue();
  const { navigation, wrapper, focus } = startFocus();
  render(<KStamp navigation={navigation} route={{} as never} />, { wrapper });
  await focus(false);
  bringSwitches();
  await waitFor(() => expect(store.getState().setting.lostSettings).toEqual([]));
  expect(goBack).not.toHaveBeenCalled();
  await focus(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});
