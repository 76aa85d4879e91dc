import { request, type ClientRequest } from 'node:http';
import { text } from 'node:stream/consumers';

/** As much of `XMLHttpRequest` as the app uses. Whatever host is asked for, the request goes to this port. */
export const requestClassFor = (port: string) =>
  class {
    status = 0;
    responseText = '';
    upload = {};
    onload?: () => void;
    onerror?: () => void;
    private outgoing?: ClientRequest;

    open(method: string, url: string) {
      const { host, pathname, search } = new URL(url);
      this.outgoing = request({ host: '127.0.0.1', port, method, path: pathname + search, headers: { host } });
      this.outgoing.on('error', () => this.onerror?.());
      this.outgoing.on('response', response => {
        this.status = response.statusCode ?? 0;
        text(response).then(
          content => {
            this.responseText = content;
            this.onload?.();
          },
          () => this.onerror?.(),
        );
      });
    }

    setRequestHeader(name: string, value: string) {
      this.outgoing?.appendHeader(name, value);
    }

    async send(body?: string | FormData) {
      if (body instanceof FormData) {
        const form = new Response(body);
        this.setRequestHeader('Content-Type', form.headers.get('Content-Type') ?? '');
        this.outgoing?.end(Buffer.from(await form.arrayBuffer()));
      } else {
        this.outgoing?.end(body);
      }
    }

    abort() {
      this.outgoing?.destroy();
    }
  };
