import { feedbackToSend, isEmailAddress } from './form';

test.each([
  ['sari.wulandari@mail.example.com', true],
  ['"sari w"@example.com', true],
  ['sari@[10.0.0.1]', true],
  ['sari.example.com', false],
  ['sari@example.com ', false],
  ['sari..w@example.com', false],
  ['.sari@example.com', false],
  ['sari@example.c', false],
  ['sari@example', false],
])('"%s" as an address: %s', (text, expected) => {
  expect(isEmailAddress(text)).toBe(expected);
});

test('an afternoon is told from a morning', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 3, 14, 5, 9) });
  const sent = feedbackToSend({ email: 'a@b.co', feedback: 'Halo ', category: { nid: 7, title: 'Aplikasi' } });
  expect(sent).toMatchObject({
    title: 'Aplikasi',
    feed_message: 'Halo ',
    feed_category: { target_id: 7 },
    feed_created_at: '2024-03-03 14:05:09',
  });
});
