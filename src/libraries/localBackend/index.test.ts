/*
 * Checks that the backend's host comes from the address of the running script, and that a bundled
 * script, which names no host, means localhost.
 */
import { NativeModules } from 'react-native';
import { localBackendOrigin } from '.';

test.each([
  ['http://10.0.2.2:8081/index.bundle?platform=android', 'http://10.0.2.2:4010'],
  ['assets://index.android.bundle', 'http://localhost:4010'],
])('a script from %s looks for the backend at %s', (scriptURL, origin) => {
  jest.spyOn(NativeModules.SourceCode, 'getConstants').mockReturnValue({ scriptURL });
  expect(localBackendOrigin()).toBe(origin);
});
