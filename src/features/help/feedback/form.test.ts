import { feedbackToSend, isEmailAddress, orEarlierTry } from './form';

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

test('a repeat keeps the time of its first try, and another text does not', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 3, 14, 5, 9) });
  const given = { email: 'a@b.co', feedback: 'Halo', category: { nid: 7, title: 'Aplikasi' } };
  const first = feedbackToSend(given);
  jest.advanceTimersByTime(60_000);
  expect(orEarlierTry(feedbackToSend(given), first).feed_created_at).toBe('2024-03-03 14:05:09');
  expect(orEarlierTry(feedbackToSend({ ...given, feedback: 'Halo!' }), first).feed_created_at).toBe(
    '2024-03-03 14:06:09',
  );
});
