import { DeviceEventEmitter } from 'react-native';
import { addBackHandlerListener, removeBackHandlerListener } from './listeners';

test('a handler is heard once however often it was added, and not after its removal', () => {
  const handler = jest.fn(() => true);
  addBackHandlerListener(handler);
  addBackHandlerListener(handler);
  DeviceEventEmitter.emit('hardwareBackPress');
  removeBackHandlerListener(handler);
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(handler).toHaveBeenCalledTimes(1);
});
