import { act } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { aPackage, localCampaign } from '@test/products';
import { renderWithStore, resetStore } from '@test/renderWithStore';
import * as actions from '@/indexes/actionIndex';
import type { PlainAction } from './createSlice';
import { useLanguage } from './hooks';
import { reducer } from './reducer';
import type { ActiveSubscription } from './slices/autorenewal';
import type { LastUsageRecord } from './slices/lastusage';
import type { RootState } from './types';
import type { TicketRecord } from './slices/ticket';

const start = reducer(undefined, { type: 'START' });
const sliceNames = Object.keys(start) as (keyof RootState)[];
const after = (...steps: PlainAction[]) => steps.reduce(reducer, start);

describe('the store', () => {
  it('offers every creator through the index, and shares an action type only on purpose', () => {
    const creators = readdirSync(`${__dirname}/slices`)
      .filter(file => !file.includes('.test.'))
      .flatMap(file => Object.entries(jest.requireActual<Record<string, unknown>>(`./slices/${file}`)))
      .filter((entry): entry is [string, (value: object) => PlainAction] => typeof entry[1] === 'function');

    const types = creators.map(([, create]) => create({}).type);
    const shared = types.filter((type, index) => types.indexOf(type) !== index);

    expect(shared.sort()).toEqual(['SET_LIST_TIER', 'SET_LOADING', 'SET_MODAL', 'SET_RODUZ_CONTACT_RECEIVER']);
    expect(creators.filter(([name]) => !(name in actions))).toEqual([]);
  });

  it('keeps the identity of whatever an action does not touch', () => {
    const next = after(actions.setLoading(true));

    expect(sliceNames.filter(name => next[name] !== start[name])).toEqual(['modal']);
    expect(after({ type: 'UNKNOWN' })).toBe(start);
  });

  it('redraws a reader only for its own slice', () => {
    const onRender = jest.fn();
    const Language = () => <Text>{useLanguage()}</Text>;
    const { store, getByText } = renderWithStore(
      <Profiler id="language" onRender={onRender}>
        <Language />
      </Profiler>,
      { profile: { languagePreference: 'en' } },
    );
    getByText('en');

    act(() => void store.dispatch(actions.setLoading(true)));
    expect(onRender).toHaveBeenCalledTimes(1);

    act(() => void store.dispatch(actions.setLanguage('id')));
    getByText('id');
  });

  it('fails loudly when state is changed in place', () => {
    const { ticket, order } = after(
      actions.setTicketList({ open: [{ id: '2' }, { id: '1' }] as TicketRecord[], closed: [] }),
    );

    expect(() => ticket.list.open.reverse()).toThrow();
    expect(() => (ticket.list.open[0].id = '3')).toThrow();
    expect(() => (order.giftDetail.note = 'hi')).toThrow();
  });

  it('leaves the views in a request unfrozen, since React writes to them', () => {
    const style = { opacity: 1 };
    after(actions.setPopUp({ isShow: true, content: <Text style={style} /> }));

    expect(Object.isFrozen(style)).toBe(false);
  });
});

describe('the end of a session', () => {
  it('resets 33 slices and keeps these 23', () => {
    const store = resetStore(Object.fromEntries(sliceNames.map(name => [name, { touched: true }])));
    store.dispatch(actions.setLogout());

    expect(sliceNames).toHaveLength(56);
    expect(sliceNames.filter(name => 'touched' in store.getState()[name]).join(' ')).toBe(
      'api lbo game news comic modal toast movie rating kstamp ewallet insight gifting loyalty simcard podcast ' +
        'mixtape network lastusage speedtest onboarding autorenewal planRemaining',
    );
  });

  it('leaves nothing of the user to the next one', () => {
    const secret = 'SECRET';
    const record = { secret };
    const state = after(
      actions.setAuthToken(secret),
      actions.setLastUsage([{ destinationNumber: secret } as LastUsageRecord]),
      actions.setPlanRemaining({ credits: 5000, listItem: [secret], totalQuota: null, detailQuota: null }),
      actions.setEwalletList({ dana: { url: secret, balance: 9000 } }),
      actions.setEwalletDetail({ url: secret }),
      actions.setEwalletMainMethod(secret),
      actions.setEwalletRelink({ isRunning: true, email: secret }),
      actions.setGiftHistory([{ msisdn: secret }]),
      actions.setRequestGiftHistory([{ msisdn: secret }]),
      actions.setLoyaltyProfile({ title: { id: secret }, level: 2, imageExtraKuota: '', benefit: {} }),
      actions.setHistoryKcoin({ key: [secret] }),
      actions.setKstampProfile({ validUntil: secret }),
      actions.setKstampHistory({ data: [{ group: secret, dataGroup: [] }] }),
      actions.setTemporaryIdentity({ nik: secret, nokk: secret }),
      actions.setActivationNik(secret),
      actions.setNoNIK(secret),
      actions.setImageKTP({ uri: secret }),
      actions.setStatusRequestNewSim({ status: 5, data: { comment: secret } }),
      actions.setAutorenewalActiveSubscriptions({ 1: { title: secret } as ActiveSubscription }),
      actions.setCurrentLocation({ city: secret }),
      actions.setLBOCampaignList({ packageList: [{ ...localCampaign, ...aPackage(), ...record }] }),
      actions.setPopupBirthDay({ visible: true, title: secret }),
      actions.setMonthversary({ params: record }),
      actions.setTrackData({ id: 1, url: secret, title: '', album: '', artist: '' }),
      actions.setPodcastAudioStream({ songId: 1, streamingUrl: secret, notifyUrl: '', sessionId: secret }),
      actions.setDetailChapter({ chapter: { id: 1, name: secret } }),
      actions.setListNews(actions.transformerArticles([{ id: secret }])),
      actions.setLogout(),
      actions.clearPersonalData(),
    );

    expect(sliceNames.filter(name => JSON.stringify(state[name]) !== JSON.stringify(start[name]))).toEqual([]);
  });

  it('keeps what belongs to the phone or to everybody', () => {
    const state = after(
      actions.setNotificationToken('push'),
      actions.setApiEndpoint('http://localhost'),
      actions.setIsLocationGranted(true),
      actions.setOnboardingData([{ order: 1 } as actions.OnboardingItem]),
      actions.showToast({ title: 'Bye' }),
      actions.setLoading(true),
      actions.setSkipVersion('1.51.0'),
      actions.setIsConnected(false),
      actions.setLogout(),
      actions.clearPersonalData(),
    );

    expect(state).toMatchObject({
      notification: { token: 'push' },
      api: { endpoint: 'http://localhost' },
      lbo: { permission: { location: true } },
      onboarding: { list: [{ order: 1 }] },
      toast: { isShow: true },
      modal: { isShow: true },
      setting: { skipVersion: '1.51.0', isConnected: false },
    });
  });

  it('closes a mission popup', () => {
    expect(after(actions.setModalMission(true), actions.clearPersonalData()).modal.isShow).toBe(false);
  });
});
