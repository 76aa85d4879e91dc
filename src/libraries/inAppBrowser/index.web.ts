import { onBack } from '../back';
import { onIncomingLink, openLink } from '../links';
import { isAndroid } from '../platform';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

interface Session {
  returnAddress: string;
  onReturn(link: string): void;
}

const setting = standInSetting<{ isAvailable?: boolean }>('inAppBrowser') ?? {};
const opened: string[] = [];
let shown: { leave(type: string): void; isSession: boolean } | undefined;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.append(...children);
  return made;
}

/** A frame cannot load the app's own address, so links to it are caught. Only pages of the app's origin can be read. */
function catchLinks(frame: HTMLIFrameElement, session: Session) {
  frame.style.visibility = 'hidden';
  frame.onload = () => {
    frame.style.visibility = 'visible';
    frame.contentDocument?.addEventListener('click', event => {
      const link = (event.target as Element).closest('a')?.href;
      if (!link?.startsWith(session.returnAddress)) return;
      event.preventDefault();
      session.onReturn(link);
    });
  };
}

function drawWindow(address: URL, onClose: () => void, session?: Session) {
  const close = element('button', 'width:48px;height:48px;border:0;background:none;font-size:24px;cursor:pointer', '×');
  close.ariaLabel = 'Close';
  close.onclick = onClose;
  const bar = element('div', 'display:flex;align-items:center;border-bottom:1px solid #ddd', close, address.host);
  const frame = element('iframe', 'flex:1;border:0');
  frame.sandbox.add('allow-scripts', 'allow-forms', 'allow-same-origin', 'allow-popups');
  frame.title = 'In-app browser';
  frame.src = address.href;
  if (session) catchLinks(frame, session);
  const cover = 'position:fixed;inset:0;z-index:10000;background:#fff';
  return element('div', `${cover};display:flex;flex-direction:column;font:14px sans-serif`, bar, frame);
}

const showPage = (address: string, session?: Session) =>
  new Promise<{ type: string }>(resolve => {
    const page = new URL(address);
    if (!['http:', 'https:'].includes(page.protocol)) throw new Error('Not a web address');
    shown?.leave('dismiss');

    const drawn = drawWindow(page, () => leave('cancel'), session);
    const backKey = onBack(() => {
      leave('cancel');
      return true;
    });
    function leave(type: string) {
      shown = undefined;
      backKey.remove();
      drawn.remove();
      resolve({ type });
    }
    shown = { leave, isSession: session !== undefined };
    opened.push(address);
    document.body.append(drawn);
  });

offerControls('inAppBrowser', { opened: () => opened, close: () => shown?.leave('cancel') });

export const isBrowserAvailable: typeof Phone.isBrowserAvailable = async () => setting.isAvailable ?? true;

export const openBrowser: typeof Phone.openBrowser = address => showPage(address);

export const closeBrowser: typeof Phone.closeBrowser = async () => {
  if (!shown?.isSession) shown?.leave('dismiss');
};

/** On Android the return is an incoming link, which the whole app hears, and any link takes the page away. */
export const openAuthSession: typeof Phone.openAuthSession = async (address, returnAddress) => {
  let end: string | undefined;
  function finish(link: string) {
    if (link.startsWith(returnAddress)) end = link;
    shown?.leave('dismiss');
  }
  const links = isAndroid ? onIncomingLink(({ url }) => finish(url)) : undefined;
  await showPage(address, { returnAddress, onReturn: isAndroid ? openLink : finish }).finally(() => links?.remove());
  return end;
};
