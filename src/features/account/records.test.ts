import { store } from '@/store/store';
import { resetStore } from '@test/resetStore';
import { getProfileGuest } from './actions';
import { createProfile } from './records';
import type { UserRecord } from './types';

test.each<[UserRecord, object]>([
  [{}, { id: '0', name: 'Pelanggan Kelvo', picture: '', phone: '', languagePreference: 'id' }],
  [{ id: 0, user_id: 42 }, { id: '42' }],
  [{ id: 15, user_id: 42 }, { id: '15' }],
  [{ name: '', email: 'sari@a@example.com' }, { name: 'sari' }],
  [{ name: null, email: 'sari' }, { name: 'sari' }],
  [
    { is_rated: '1', is_unbinding: '1', is_request_sim: '0' },
    { isRatedApp: false, isUnbind: true, isRequestSIM: true },
  ],
  [{ is_request_sim_approved: 1 }, { isRequestSIMApproved: true }],
  [{ is_request_sim_approved: 2 }, { isRequestSIMApproved: false }],
  [{ is_request_sim_approved: '1' }, { isRequestSIMApproved: null }],
  [{ account_status: 'Activated' }, { isActivated: false }],
  [
    { referral_detail: null, address_information: null },
    { referralDetail: { name: {} }, addressInformation: { receiverName: '' } },
  ],
  [
    { address_information: { receiver_city: 'Bandung', receiver_zipcode: null } },
    { addressInformation: { receiverCity: 'Bandung', receiverZipcode: '' } },
  ],
  [
    { phone: 6285100000001, referral_code: 778899, address_information: { receiver_zipcode: 40111 } },
    { phone: '6285100000001', referralCode: '778899', addressInformation: { receiverZipcode: '40111' } },
  ],
  [{ picture: 'https://a.example/me.png' }, { picture: expect.stringMatching(/me\.png\?random=\w*$/) }],
  [{ picture: 'https://a.example/me?size=2' }, { picture: expect.stringMatching(/me\?size=2&random=\w*$/) }],
])('%j', (user, fields) => {
  expect(createProfile(user)).toMatchObject(fields);
});

test("a guest keeps the phone's language, a user brings their own", async () => {
  resetStore({ profile: { languagePreference: 'en' } });
  await expect(store.dispatch(getProfileGuest())).resolves.toMatchObject({ languagePreference: 'en' });
  expect(createProfile({ language_setting: null }).languagePreference).toBe('id');
});
