import { act, screen } from '@testing-library/react-native';
import { platformName } from '@/libraries/platform';
import { useVisitLoads } from '../useVisitLoads';
import { HubSection } from './HubSection';
import type { HubPresses } from './presses';
import { startFocus } from '@test/focus';
import { renderWithStore } from '@test/renderWithStore';

it('leaves the rewards out at later visits once a membership has been refused', async () => {
  let end: () => void;
  const load = () => ({ reward: () => new Promise<void>(resolve => (end = resolve)) });
  const { wrapper, focus } = startFocus();
  const isShown = () => screen.queryByTestId('Hub-reward') !== null;

  function Hub() {
    const section = { sectionPrefix: 'reward' } as never;
    return <HubSection isActive section={section} presses={{} as HubPresses} load={useVisitLoads(load)} />;
  }
  renderWithStore(<Hub />, { setting: { featureStatus: { KELVO_LOYALTY: { [platformName]: true } } } }, { wrapper });
  await act(async () => {});
  expect(isShown()).toBe(true);
  await act(async () => end());
  expect(isShown()).toBe(false);

  await focus(false);
  await focus(true);
  expect(isShown()).toBe(false);
});
