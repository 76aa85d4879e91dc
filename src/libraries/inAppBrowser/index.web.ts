import { onBack } from '../back';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

const setting = standInSetting<{ isAvailable?: boolean }>('inAppBrowser') ?? {};
const opened: string[] = [];
let leavePage: ((type: string) => void) | undefined;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.append(...children);
  return made;
}

function drawWindow(address: URL, onClose: () => void) {
  const close = element('button', 'width:48px;height:48px;border:0;background:none;font-size:24px;cursor:pointer', '×');
  close.ariaLabel = 'Close';
  close.onclick = onClose;
  const bar = element('div', 'display:flex;align-items:center;border-bottom:1px solid #ddd', close, address.host);
  const frame = element('iframe', 'flex:1;border:0');
  frame.sandbox.add('allow-scripts', 'allow-forms', 'allow-same-origin', 'allow-popups');
  frame.title = 'In-app browser';
  frame.src = address.href;
  const cover = 'position:fixed;inset:0;z-index:10000;background:#fff';
  return element('div', `${cover};display:flex;flex-direction:column;font:14px sans-serif`, bar, frame);
}

offerControls('inAppBrowser', { opened: () => opened, close: () => leavePage?.('cancel') });

export const isBrowserAvailable: typeof Phone.isBrowserAvailable = async () => setting.isAvailable ?? true;

export const openBrowser: typeof Phone.openBrowser = address =>
  new Promise(resolve => {
    const page = new URL(address);
    if (!['http:', 'https:'].includes(page.protocol)) throw new Error('Not a web address');
    leavePage?.('dismiss');

    const shown = drawWindow(page, () => leavePage?.('cancel'));
    const backKey = onBack(() => {
      leavePage?.('cancel');
      return true;
    });
    leavePage = type => {
      leavePage = undefined;
      backKey.remove();
      shown.remove();
      resolve({ type });
    };
    opened.push(address);
    document.body.append(shown);
  });

export const closeBrowser: typeof Phone.closeBrowser = async () => leavePage?.('dismiss');
