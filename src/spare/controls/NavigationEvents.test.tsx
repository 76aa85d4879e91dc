/*
 * Checks that NavigationEvents keeps the handlers it subscribed first and takes new ones only when
 * navigation changes. Two fake screens emit events between draws, and heard records which handlers
 * ran.
 */
import { render } from '@testing-library/react-native';
import { EventEmitter } from 'node:events';
import { NavigationEvents } from './NavigationEvents';

function screenHandle() {
  const events = new EventEmitter();
  return {
    emit: (event: string) => events.emit(event),
    addListener(event: string, listener: () => void) {
      events.on(event, listener);
      return () => void events.off(event, listener);
    },
  };
}

test('the first handlers listen until the screen changes or the view goes', () => {
  const [first, second] = [screenHandle(), screenHandle()];
  const heard: string[] = [];
  const listening = (navigation: typeof first, name: string) => (
    <NavigationEvents
      navigation={navigation}
      onFocus={() => heard.push(`${name} focus`)}
      onBlur={() => heard.push(`${name} blur`)}
    />
  );

  // The 'b' draw keeps the same handle, so 'a' hears the focus. Moving to second drops 'a' before
  // first blurs, and unmounting drops 'c' before the last focus.
  const view = render(listening(first, 'a'));
  view.rerender(listening(first, 'b'));
  first.emit('focus');
  view.rerender(listening(second, 'c'));
  first.emit('blur');
  second.emit('blur');
  view.unmount();
  second.emit('focus');

  expect(heard).toEqual(['a focus', 'c blur']);
});
