import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { platformName } from '@/libraries/platform';
import { useVisitLoads } from '../useVisitLoads';
import { HubSection } from './HubSection';
import type { HubPresses } from './presses';
import { renderWithStore } from '@test/renderWithStore';

it('leaves the rewards out at later visits once a membership has been refused', async () => {
  let end: () => void;
  const load = () => ({ reward: () => new Promise<void>(resolve => (end = resolve)) });
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    getParent: () => undefined,
    addListener(_: string, heard: () => void) {
      listeners.add(heard);
      return () => void listeners.delete(heard);
    },
  };
  const focus = (next: boolean) =>
    act(async () => {
      isFocused = next;
      listeners.forEach(heard => heard());
    });
  const isShown = () => screen.queryByTestId('Hub-reward') !== null;

  function Hub() {
    const section = { sectionPrefix: 'reward' } as never;
    return <HubSection isActive section={section} presses={{} as HubPresses} load={useVisitLoads(load)} />;
  }
  renderWithStore(
    <NavigationContext value={navigation as never}>
      <Hub />
    </NavigationContext>,
    { setting: { featureStatus: { KELVO_LOYALTY: { [platformName]: true } } } },
  );
  await act(async () => {});
  expect(isShown()).toBe(true);
  await act(async () => end());
  expect(isShown()).toBe(false);

  await focus(false);
  await focus(true);
  expect(isShown()).toBe(false);
});
