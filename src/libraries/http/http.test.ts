import { exchange } from '.';

/** Answers nothing; the test moves its upload. */
class StandIn {
  static last: StandIn;
  upload: { onprogress?: () => void } = {};
  abort = jest.fn();
  open() {}
  setRequestHeader() {}
  send() {
    StandIn.last = this;
  }
}

test('an upload that moves may take its time, and one that stands still is broken off', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { XMLHttpRequest: StandIn });
  const ended = jest.fn();
  exchange({ url: 'https://api.example', method: 'POST', data: new FormData(), timeout: 30_000 }).catch(ended);

  for (let sent = 0; sent < 3; sent++) {
    await jest.advanceTimersByTimeAsync(25_000);
    StandIn.last.upload.onprogress?.();
  }
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(ended).toHaveBeenCalledWith(new Error('timeout'));
  expect(StandIn.last.abort).toHaveBeenCalled();
});
