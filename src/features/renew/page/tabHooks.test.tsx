import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { setOrderCreditToCart } from '@/store/slices/order';
import { store } from '@/store/store';
import { useShop, VodazoContext } from '../VodazoContext';
import { useShopLink, useSinceAsked } from './tabHooks';

let isInFront: boolean;
let listeners: (() => void)[];
const submitOrder = jest.fn();
const run = jest.fn((order: () => void) => order());
const showBasket = jest.fn<void, [{ noteOrder: () => void }]>();

const navigation = {
  isFocused: () => isInFront,
  addListener(_event: string, listener: () => void) {
    listeners.push(listener);
    return () => {};
  },
};

type Props = { asked: string; isLoaded: boolean };

function Tab({ isLoaded }: Pick<Props, 'isLoaded'>) {
  useShopLink(isLoaded, run);
  return null;
}

function Page({ asked, isLoaded }: Props) {
  const { noteOrder, ...since } = useSinceAsked(asked);
  const shop = { ...useShop(), asked, ...since, isInFront, submitOrder };
  useEffect(() => showBasket({ noteOrder }));
  return (
    <VodazoContext value={shop}>
      <Tab isLoaded={isLoaded} />
    </VodazoContext>
  );
}

const page = (props: Props) => (
  <NavigationContext value={navigation as never}>
    <Page {...props} />
  </NavigationContext>
);

async function cover(isCovered: boolean) {
  isInFront = !isCovered;
  await act(async () => listeners.forEach(listener => listener()));
}

async function lookElsewhere() {
  await cover(true);
  await cover(false);
}

function choose(amount?: string) {
  store.dispatch(setOrderCreditToCart({ data: amount ? { [amount]: true } : {}, price: 0 }));
}

test.each([
  ['stays', async () => {}, [1, 1]],
  ['looks at another page', lookElsewhere, [1, 0]],
  ['chooses something in the shop', async () => choose('10000'), [1, 0]],
  ['orders something else', () => act(async () => showBasket.mock.lastCall?.[0].noteOrder()), [0, 0]],
])('a link waits for its list while the user %s', async (_, meanwhile, [runs, orders]) => {
  jest.clearAllMocks();
  listeners = [];
  isInFront = true;
  choose();
  const { rerender } = render(page({ asked: 'first', isLoaded: false }));
  await meanwhile();
  rerender(page({ asked: 'first', isLoaded: true }));
  expect([run.mock.calls.length, submitOrder.mock.calls.length]).toEqual([runs, orders]);

  rerender(page({ asked: 'next', isLoaded: true }));
  expect([run.mock.calls.length, submitOrder.mock.calls.length]).toEqual([runs + 1, orders + 1]);
});
