import { createListeners } from './listeners';

const changes = createListeners<void>();
let takeAway: (() => void) | undefined;

export const isOtherAppShown = () => takeAway !== undefined;

export const onOtherAppChange = changes.add;

export function leaveOtherApp() {
  takeAway?.();
  takeAway = undefined;
  changes.emit();
}

/**
 * For a browser: lays a page over the app as if the phone had switched to another one. The page comes back with
 * `parent.postMessage({ kelvoReturn: link }, '*')`; the bar under it and the back key come back without a link.
 */
export function showOtherApp(address: string, onReturn: (link: string) => void) {
  takeAway?.();

  const frame = Object.assign(document.createElement('iframe'), { src: address, title: 'Other app' });
  frame.style.cssText = 'flex:1;min-height:0;border:0';
  // A frame's loads enter the browser's history, where they would swallow the back key.
  frame.onload = () => history.pushState(null, '');
  const bar = Object.assign(document.createElement('button'), { textContent: '◀ Kelvo', onclick: leaveOtherApp });
  bar.ariaLabel = 'Switch to Kelvo';
  bar.style.cssText = 'height:44px;border:0;background:#1a2433;color:#fff;font:600 14px sans-serif;cursor:pointer';
  const cover = document.createElement('div');
  cover.style.cssText = 'position:fixed;inset:0;z-index:10001;display:flex;flex-direction:column;background:#fff';
  cover.append(frame, bar);

  function hear({ source, data }: MessageEvent) {
    if (source !== frame.contentWindow || typeof data?.kelvoReturn !== 'string') return;
    onReturn(data.kelvoReturn);
    leaveOtherApp();
  }
  addEventListener('message', hear);
  document.body.append(cover);
  takeAway = () => {
    removeEventListener('message', hear);
    cover.remove();
  };
  changes.emit();
}
