import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { danaOf } from '../../../../sandbox/features/payments/linkedWallet';
import { getEwalletList } from './actions';
import { unlinkWallet } from './detailSteps';
import { readWalletBalance } from './listSteps';

it('really ends the link of a wallet that the server calls "DANA"', async () => {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  danaOf(account).isLinked = true;
  const { dana } = await store.dispatch(getEwalletList());
  backend.fail('updateSettingEwalletPreferred', { body: { status: 1 } });

  await store.dispatch(unlinkWallet({ ...dana, prefix: 'DANA' }));
  expect(danaOf(account).isLinked).toBe(false);
});

it.each(['here, though the list after it is lost', 'on another phone'])(
  'asks for no new login once a link that had lapsed is ended %s',
  async place => {
    const backend = await startTestBackend();
    const { account, token } = await backend.signIn();
    Object.assign(danaOf(account), { isLinked: true, lapsedTokens: [token] });
    const { dana } = await store.dispatch(getEwalletList());
    await store.dispatch(readWalletBalance('dana'));
    const needsLogin = () => Boolean(store.getState().ewallet.ewalletList.dana.isNeedRelink);
    expect(needsLogin()).toBe(true);

    if (place === 'on another phone') {
      danaOf(account).isLinked = false;
      await store.dispatch(getEwalletList());
    } else {
      backend.fail('leaPaymentList', { cutOff: 'before' });
      await store.dispatch(unlinkWallet(dana));
    }
    expect(needsLogin()).toBe(false);
  },
);
