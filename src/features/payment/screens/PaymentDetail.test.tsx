import { act, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import * as transports from '@/api/transports';
import * as back from '@/libraries/back';
import * as platform from '@/libraries/platform';
import type { ScreenProps } from '@/navigation/routes';
import { sampleDetail } from '@test/orderSamples';
import { recordMoves } from '@test/paying';
import { renderWithStore } from '@test/renderWithStore';
import { PaymentDetail } from './PaymentDetail';

// The page goes on looking for the payment, longer than the test lasts.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the card’s form leads to the other methods', '3ds', true, []],
  ['a charged card leads to its result', 'success', false, ['PAYMENTCONFIRMATION']],
  ['a card that may have been charged leads home', 'timeout', false, ['DASHBOARDIJOIN']],
])('a step back from %s', async (_, address, isStep, pages) => {
  jest.replaceProperty(platform, 'isIos', true);
  jest.spyOn(transports, 'transportFor').mockReturnValue(() => new Promise(() => {}));
  const listen = jest.spyOn(back, 'onBack');
  const moves = recordMoves();
  const navigation = { goBack: jest.fn(), setOptions: jest.fn() };
  const props = { navigation, route: { params: { paymentType: 'cc' } } } as unknown as ScreenProps<'PAYMENTDETAIL'>;
  renderWithStore(<PaymentDetail {...props} />, { order: { detail: sampleDetail() } });

  const url = `https://bank.example/${address}`;
  act(() => screen.UNSAFE_getByType(WebView).props.onNavigationStateChange({ url }));
  expect(navigation.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: isStep });
  await act(async () => void listen.mock.lastCall?.[0]());
  expect(navigation.goBack).toHaveBeenCalledTimes(Number(isStep));
  expect(moves.map(({ name }) => name)).toEqual(pages);
});
