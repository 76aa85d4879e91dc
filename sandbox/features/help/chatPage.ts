/*
 * Serves the help chat as a web page that answers from the help articles. The page opens only when
 * `openSigned` accepts its address; the fields from that address choose the greeting and are
 * listed below the talk. The script in the page then sends each question to the answer route,
 * which replies with a piece of HTML for the next bubble. Nothing is kept between questions, so
 * the language travels along in the form's address.
 */
import { file, html, page, pathOf, settings, type Call, type Feature } from '../../kit';
import { partnerPage, row } from '../payments/look';
import { findArticles } from './search';
import { openSigned } from './signedPage';

const base = pathOf('URL_CHATBOT');

type Fields = Record<string, string>;

/**
 * Gives a chooser with the same arguments as `inLanguage`, for a language that comes from an
 * account or a query. Anything but `en`, including no language at all, gives Indonesian.
 */
const speaking =
  (language?: string): Call['inLanguage'] =>
  (id, en) =>
    language === 'en' ? en : id;

/**
 * Picks the opening line from the fields of the address. The first one that is filled in wins:
 * with both a title and an invoice, the chat asks about the article. Empty values count as absent,
 * and with no match it asks a general question.
 */
function topicOf(fields: Fields, say: Call['inLanguage']) {
  const { 'faq-title': title, 'kv-transaction-id': invoice, 'kv-ticket-id': ticket, action } = fields;
  if (title)
    return say(`Kamu lagi baca “${title}”. Ada yang belum jelas?`, `You were reading “${title}”. Is anything unclear?`);
  if (invoice) return say(`Ini soal transaksi ${invoice}, ya?`, `Is this about the transaction ${invoice}?`);
  if (ticket) return say(`Ini soal tiket ${ticket}, ya?`, `Is this about the ticket ${ticket}?`);
  if (fields['kv-change-card-status']) return say('Ini soal ganti SIM Card, ya?', 'Is this about your new SIM card?');
  if (action === 'speedtest') return say('Hasil tes jaringanmu udah aku terima.', 'I have your speed test result.');
  return say('Ada yang bisa kubantu?', 'How can I help?');
}

const style = html`<style>
  .bubble {
    width: fit-content;
    max-width: 85%;
    margin: 0 0 0.6rem;
    padding: 0.7rem 1rem;
    border-radius: 0.3rem 1.1rem 1.1rem;
    background: #e8f7fd;
  }
  .mine {
    margin-left: auto;
    border-radius: 1.1rem 0.3rem 1.1rem 1.1rem;
    color: #fff;
    background: #0397c9;
  }
  .bubble p {
    margin: 0 0 0.5rem;
  }
  form {
    display: flex;
    gap: 0.5rem;
  }
  form button {
    width: auto;
  }
</style>`;

/**
 * The user's own words are set as text, so a typed `<b>` shows up as typed, while replies are set
 * as HTML because the answer route sends markup. The question is read before the form is reset,
 * which would empty it. The form's address already has `?lang=`, so the question is added with
 * `&q=`, encoded so that an `&` in it doesn't end the value.
 */
const script = html`<script>
  const form = document.querySelector('form');
  const say = (text, isMine) => {
    const bubble = document.createElement('div');
    bubble.className = isMine ? 'bubble mine' : 'bubble';
    if (isMine) bubble.textContent = text;
    else bubble.innerHTML = text;
    document.querySelector('#talk').append(bubble);
    bubble.scrollIntoView({ block: 'nearest' });
  };
  form.onsubmit = async event => {
    event.preventDefault();
    const question = form.question.value.trim();
    if (!question) return;
    form.reset();
    say(question, true);
    const answer = await fetch(form.action + '&q=' + encodeURIComponent(question));
    say(await answer.text());
  };
</script>`;

const markup = (text: string) => file('text/html; charset=utf-8', text);

export const chatPages: Feature['pages'] = {
  [`${base}/:channel/widget-page/:time`](call) {
    // These four values are part of the signature but don't stand in the address, so they are
    // filled in from each candidate visitor. Their names count too, since the signed values are
    // joined in the order of their names: renaming one can change the order and make the signature
    // fail.
    const opened = openSigned(call, settings.CHATBOT_KEY, ({ name, email, phone }) => ({
      channel: call.params.channel,
      email,
      msisdn: phone,
      username: name,
    }));
    if (!opened) return page('Miora', html`<p>Tautan chat ini gak berlaku. Buka lagi dari aplikasi Kelvo, ya.</p>`);

    const { fields, visitor } = opened;
    // The language is looked up by the visitor's phone number. A visitor without an account has
    // none, so the page falls back to Indonesian.
    const language = call.world.accounts.find(visitor.phone)?.language_setting;
    const say = speaking(language);
    return partnerPage(
      { name: 'Miora', colour: '#0397c9' },
      html`${style}
        <div class="card">
          <div id="talk">
            <div class="bubble">${say('Hai', 'Hi')}, ${visitor.name || 'Kak'}! ${topicOf(fields, say)}</div>
          </div>
          <form action="${base}/answer?lang=${language}">
            <input name="question" placeholder="${say('Pesan', 'Message')}" autocomplete="off" />
            <button>${say('Kirim', 'Send')}</button>
          </form>
        </div>
        <div class="card" id="handed">
          <p class="soft">${say('Dibawa dari aplikasi', 'Handed over by the app')}</p>
          ${Object.entries(fields).map(([name, value]) => row(name, value))}
        </div>
        ${script}`,
    );
  },

  [`${base}/answer`]({ query }) {
    const say = speaking(query.lang);
    // Results come best first, so the first one is the answer. A question without any matching
    // word gives an empty list, and the reply says that the team will follow up.
    const article = findArticles(query.q ?? '').at(0);
    // The question is repeated in bold, to show which article was matched. The opening tags of
    // pictures and videos are cut out, so that neither loads inside a bubble.
    return article
      ? markup(`<p><b>${say(...article.question)}</b></p>${say(...article.answer).replace(/<(img|iframe)[^>]*>/g, '')}`)
      : markup(
          say(
            'Aku belum tahu jawabannya. Tim kami akan membalas di sini, ya.',
            "I don't know that yet. Our team will reply here.",
          ),
        );
  },
};
