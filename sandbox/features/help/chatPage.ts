import { html, page, pathOf, settings, type Feature } from '../../kit';
import { openSigned } from './signedPage';

export const chatPages: Feature['pages'] = {
  [`${pathOf('URL_CHATBOT')}/:channel/widget-page/:time`](call) {
    const opened = openSigned(call, settings.CHATBOT_KEY, ({ name, email, phone }) => ({
      channel: call.params.channel,
      email,
      msisdn: phone,
      username: name,
    }));
    if (!opened) return page('Miora', html`<p>Tautan chat ini gak berlaku. Buka lagi dari aplikasi Kelvo, ya.</p>`);
    return page('Miora', html`<p>Hai, ${opened.visitor.name}!</p>`);
  },
};
