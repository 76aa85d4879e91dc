import { html, page } from '../../kit';

type Markup = ReturnType<typeof html>;

const style = (colour: string) =>
  html`<style>
    html {
      background: linear-gradient(${colour} 11rem, #f2f4fa 11rem) no-repeat #f2f4fa;
    }
    body {
      padding: 1.25rem;
      font-size: 0.9rem;
      background: none;
    }
    h1 {
      margin: 0.75rem 0 1.5rem;
      font-size: 1.5rem;
      color: #fff;
    }
    h2,
    p {
      margin: 0;
    }
    h2 {
      font-size: 1.1rem;
    }
    .card {
      margin-bottom: 1rem;
      padding: 1.25rem;
      border-radius: 1.25rem;
      background: #fff;
      box-shadow: 0 8px 24px #1d234014;
    }
    .centred {
      text-align: center;
    }
    .amount {
      margin-bottom: 0.75rem;
      font-size: 2rem;
      font-weight: 700;
    }
    .row {
      display: flex;
      gap: 1rem;
      justify-content: space-between;
      padding: 0.6rem 0;
      border-top: 1px solid #e6e9f2;
    }
    h2 + .row {
      margin-top: 0.75rem;
    }
    .row b {
      text-align: right;
      overflow-wrap: anywhere;
    }
    .sign {
      display: grid;
      place-items: center;
      width: 4rem;
      height: 4rem;
      margin: 0.5rem auto 1rem;
      border-radius: 50%;
      font-size: 2rem;
      color: #fff;
      background: #7a8499;
    }
    .sign.paid {
      background: #15965a;
    }
    .soft,
    .row span,
    small {
      color: #5b6478;
    }
    small {
      display: block;
      margin-top: 1.25rem;
      text-align: center;
    }
    button,
    .button {
      display: block;
      margin-top: 0.75rem;
      padding: 0.8rem 1.2rem;
      border-radius: 2rem;
      font-weight: 600;
      text-align: center;
      text-decoration: none;
      color: #fff;
      background: ${colour};
      cursor: pointer;
    }
    .quiet {
      color: ${colour};
      background: #fff;
      box-shadow: inset 0 0 0 1px ${colour};
    }
    .pair {
      display: flex;
      gap: 0.5rem;
    }
  </style>`;

export const row = (label: string, value: unknown) => html`<div class="row"><span>${label}</span><b>${value}</b></div>`;

export const standInNote = (isEnglish: boolean) =>
  html`<small>
    ${
      isEnglish
        ? "A stand-in on Kelvo's demo server. No real money moves."
        : 'Tiruan di server demo Kelvo. Tidak ada uang sungguhan yang berpindah.'
    }
  </small>`;

/** A page of somebody else than the operator, under a band of their colour. */
export const partnerPage = ({ name, colour }: { name: string; colour: string }, content: Markup) =>
  page(name, html`${style(colour)}${content}`);
