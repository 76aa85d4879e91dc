import type * as Phone from './index';

const SHOWN_FOR = 2000;

const look = `
  position: fixed; left: 50%; bottom: 64px; transform: translateX(-50%); z-index: 10000; pointer-events: none;
  padding: 10px 20px; border-radius: 20px; background: #303338; color: white; white-space: nowrap;
  font: 14px system-ui, sans-serif;`;

let shown: HTMLElement | undefined;

export const showSystemMessage: typeof Phone.showSystemMessage = message => {
  const toast = Object.assign(document.createElement('div'), { role: 'status', textContent: message });
  toast.style.cssText = look;
  shown?.remove();
  shown = document.body.appendChild(toast);
  setTimeout(() => toast.remove(), SHOWN_FOR);
};

export const showSystemAlert: typeof Phone.showSystemAlert = showSystemMessage;

export const askInSystemAlert: typeof Phone.askInSystemAlert = async ({ title, message }) =>
  confirm(`${title}\n\n${message}`);
