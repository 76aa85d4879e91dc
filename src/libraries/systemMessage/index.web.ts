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

const dialogLook = `
  width: 280px; max-width: 80vw; padding: 20px 20px 12px; border: 0; border-radius: 12px; color: #303338;
  font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px #0004;`;
const buttonLook = `
  min-height: 44px; margin-left: 8px; padding: 0 12px; border: 0; background: none; color: #0397c9; cursor: pointer;
  font: 600 15px system-ui, sans-serif;`;

export const showSystemDialog: typeof Phone.showSystemDialog = ({ title, message, buttons, cancelable }) => {
  const dialog = document.createElement('dialog');
  const answers = buttons.map(({ text, onPress }) => {
    const button = Object.assign(document.createElement('button'), { textContent: text });
    button.style.cssText = buttonLook;
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    return button;
  });
  const row = document.createElement('div');
  row.style.cssText = 'display: flex; flex-wrap: wrap; justify-content: flex-end; margin-top: 12px;';
  row.append(...answers);
  const heading = title ? [Object.assign(document.createElement('b'), { textContent: title })] : [];
  dialog.append(...heading, Object.assign(document.createElement('div'), { textContent: message }), row);
  dialog.style.cssText = dialogLook;
  dialog.onclose = () => dialog.remove();
  dialog.oncancel = event => cancelable || event.preventDefault();
  dialog.onclick = ({ target }) => cancelable && target === dialog && dialog.close();
  document.body.append(dialog);
  dialog.showModal();
};
