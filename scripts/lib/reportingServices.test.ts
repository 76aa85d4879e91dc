/*
 * Checks which packages are left unlinked when one service has its full settings and another has
 * half of them.
 */
import local from '../../environments/local.json';
import { unlinkedPackages } from './reportingServices';

test("a service's native part is linked only when its settings are complete", () => {
  // Adjust needs just its token, while Dynatrace gets an address without an application id and so
  // stays unlinked.
  const unlinked = Object.keys(unlinkedPackages({ ...local, ADJUST_APP_TOKEN: 'token', DYNATRACE_BEACON_URL: 'url' }));

  expect(unlinked).not.toContain('react-native-adjust');
  expect(unlinked).toEqual(expect.arrayContaining(['@dynatrace/react-native-plugin', '@react-native-firebase/app']));
});
