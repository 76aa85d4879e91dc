import { ok, refuse, type Feature } from '../kit';

export const demoBooth = {
  id: 7,
  type: 'booth',
  booth_type: 'Mall',
  name: 'Booth Kelvo Casablanca',
  open_at: '10.00 - 21.00',
  pay_on_premise: 1,
};

export const pickup: Feature = {
  signedIn: {
    getLocationBooth: ({ query }) =>
      query.booth_id === String(demoBooth.id) ? ok([demoBooth]) : refuse('no such booth'),
  },
};
