import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StaysOpen } from '@/components/kit/renewal';
import { setIsConnected } from '@/store/slices/setting';
import { store } from '@/store/store';
import { startFocus } from '@test/focus';
import { useVisitLoads } from './useVisitLoads';

it.each([
  ['again what was lost', false, 2],
  ['for nothing that has just come', true, 1],
])('asks %s once the line is back', async (_, hasCome, requests) => {
  const load = jest.fn(() => (hasCome ? Promise.resolve() : Promise.reject({ status: 0 })));
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { wrapper: Page } = startFocus();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Page>
      <StaysOpen>{children}</StaysOpen>
    </Page>
  );
  renderHook(() => useVisitLoads(() => ({ article: load })), { wrapper });
  await act(async () => {});
  for (const isConnected of [false, true]) await act(async () => void store.dispatch(setIsConnected(isConnected)));
  expect(load).toHaveBeenCalledTimes(requests);
});
