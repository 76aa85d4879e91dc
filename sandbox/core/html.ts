import { file } from './replies';

class Markup {
  constructor(readonly text: string) {}
}

function rendered(value: unknown): string {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(rendered).join('');
  return String(value ?? '').replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);
}

/** Escapes every value put into it, except what `html` itself made. */
export const html = (parts: TemplateStringsArray, ...values: unknown[]) =>
  new Markup(parts.map((part, index) => part + rendered(values[index])).join(''));

/** A whole page that reads well on a phone. */
export function page(title: string, content: Markup) {
  const document = html`<!doctype html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      body {
        max-width: 30rem;
        margin: 0 auto;
        padding: 1.5rem;
        font:
          1rem/1.5 system-ui,
          sans-serif;
        color: #1d2340;
        background: #fff;
      }
      button,
      input {
        box-sizing: border-box;
        width: 100%;
        margin-top: 0.75rem;
        padding: 0.8rem 1.2rem;
        border: 1px solid #c9cee0;
        border-radius: 2rem;
        font: inherit;
      }
      button {
        border: 0;
        font-weight: 600;
        color: #fff;
        background: #1d2340;
      }
    </style>
    <h1>${title}</h1>
    ${content}`;
  return file('text/html; charset=utf-8', document.text);
}
