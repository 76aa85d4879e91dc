/*
 * Starts an HTTP server that plays the operator's backend, with its state held in one world
 * object. A request is tried as a page first, then as an operation, and otherwise goes to the
 * fallback. An operation is received, shown to the test handle, checked for headers and signature,
 * handled and delivered, in that order. Refusals become ordinary replies, while other errors are
 * kept as crashes and answered with 500.
 */
import { createServer, type IncomingMessage, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { OperationName } from '../src/api/endpoints';
import { Accounts } from './accounts';
import { checkHeaders, tokenOf } from './core/access';
import { deliver, replyUnder } from './core/failures';
import { gatherHandlers } from './core/handlers';
import { receive } from './core/receive';
import { asReply, json, Refusal, refuse } from './core/replies';
import { findOperation, pathOfOperation } from './core/routes';
import { verifiedBody } from './core/signatures';
import { createTestHandle, type Recorded } from './core/testHandle';
import type { Call, Feature, World } from './core/types';
import { demoAccounts } from './demoAccounts';
import * as allFeatures from './features';

export interface BackendOptions {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** Answers whatever is none of the operator's addresses: the built app and the gallery. */
  fallback?: RequestListener;
  /** The backend's console, where one-time codes arrive. */
  log?: (line: string) => void;
  /**
   * Replaces the whole default set; it is not added to it.
   */
  features?: Feature[];
}

const notFound: RequestListener = (_, response) => void response.writeHead(404).end();

/**
 * Builds what a handler receives: the request, the world, and the account that its token leads to.
 */
function callFrom(world: World, request: Recorded): Call {
  const token = tokenOf(request.operation, request);
  return {
    ...request,
    world,
    token,
    account: world.accounts.withToken(token),
    // Only the exact value "en" picks the second text; a missing header or another language gets
    // the first.
    inLanguage: (id, en) => (request.headers.lang === 'en' ? en : id),
    // The path is appended after a slash without escaping, so "order 7" keeps its space. Without a
    // path there is no trailing slash.
    addressOf: (operation, path) => request.origin + pathOfOperation(operation) + (path ? `/${path}` : ''),
  };
}

function allowOtherOrigins({ headers }: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  // Echoes the header names a preflight asks for, so a browser may send the app's custom headers.
  response.setHeader('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '*');
}

export async function startBackend(options: BackendOptions = {}) {
  const { port = 0, host = '127.0.0.1', fallback = notFound, log, features = Object.values(allFeatures) } = options;
  const consoleLines: string[] = [];
  const crashes: string[] = [];
  const world: World = {
    accounts: new Accounts(demoAccounts),
    // Lines are kept for the test handle's user and also passed to the caller's log, if there is
    // one.
    log(line) {
      consoleLines.push(line);
      log?.(line);
    },
  };
  const handlers = gatherHandlers(features);
  const { admit, ...testHandle } = createTestHandle();

  // Turns whatever was thrown into a reply. Only a Refusal is expected; anything else is recorded
  // with its stack, or as plain text if it has none.
  function answerTo(error: unknown) {
    if (error instanceof Refusal) return asReply(error.answer);
    const crash = String((error as Error).stack ?? error);
    crashes.push(crash);
    world.log(crash);
    return json(refuse(String(error)), 500);
  }

  async function serveOperation(
    operation: OperationName,
    path: string,
    incoming: IncomingMessage,
    response: ServerResponse,
  ) {
    const request = { ...(await receive(incoming, path)), operation };
    // Taken before the checks, so a planned failure also reaches deliver when the checks refuse
    // the request.
    const failure = admit(request);
    // Being async, this turns even a synchronous throw from a check into a rejection, which
    // answerTo then converts. The verified body must be in place before callFrom copies the
    // request for the handler.
    const answer = async () => {
      checkHeaders(request);
      request.body = verifiedBody(world, operation, request);
      return replyUnder(failure, () => handlers.handle(operation, callFrom(world, request)));
    };
    await deliver(response, await answer().catch(answerTo), failure);
  }

  async function serve(incoming: IncomingMessage, response: ServerResponse) {
    const { method = 'GET', url = '/' } = incoming;
    allowOtherOrigins(incoming, response);
    // A preflight ends here, after the headers above are set and before any routing.
    if (method === 'OPTIONS') return void response.writeHead(204).end();

    const page = handlers.findPage(method, url);
    if (page) {
      // Pages skip the operation checks, and an error here travels to the catch in createServer.
      const answer = await page.handle({ ...(await receive(incoming, '')), world, params: page.params });
      return deliver(response, asReply(answer));
    }
    const found = findOperation(method, url);
    return found ? serveOperation(found.operation, found.path, incoming, response) : fallback(incoming, response);
  }

  // The last net, for errors outside an operation's own catch. Once the headers are out or the
  // incoming stream has failed, no proper reply can follow, so the connection is cut.
  const server = createServer((incoming, response) =>
    serve(incoming, response).catch(error =>
      incoming.errored || response.headersSent ? void response.destroy() : deliver(response, answerTo(error)),
    ),
  );
  // Resolves once the server listens; a port already in use rejects instead of leaving the caller
  // waiting. The port in origin can be read only after this.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));

  return {
    ...testHandle,
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    world,
    accounts: world.accounts,
    consoleLines,
    /** What handlers threw by mistake. */
    crashes,
    // Open connections are dropped first, because close calls back only when none are left. Its
    // error is passed to resolve, so closing twice does not reject.
    async close() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
