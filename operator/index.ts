/*
 * Starts one HTTP server and shares its traffic out between the control interface, the stage's
 * routes and sockets, a built web app and a development server. The port comes first because the
 * stage is created with it; the handlers are attached after that. `answer` decides about requests
 * and the `upgrade` handler about sockets, both by way of `isOwn`. The stage is asked for its
 * frame and routes on each request instead of once.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import {
  answerControl,
  type Control,
  CONTROL_PATH,
  createControl,
  isFromForeignPage,
} from './control';
import { WrongForm } from './frame/exactForm';
import { answerCall } from './frame/http/answerCall';
import { isWellFormed, send } from './frame/http/exchange';
import { listen } from './frame/http/listen';
import { passRequest, passUpgrade } from './frame/http/proxy';
import { json } from './frame/http/route';
import { serveFolder } from './frame/http/serveFolder';
import { isUnder } from './frame/paths';
import { isSitePage } from './pages/sitePagesArea';
import { createStage, type Stage, type StageOptions } from './stage';

export type { Control };

export type OperatorOptions = StageOptions & {
  /** 0, the default, takes a free one. */
  port?: number;
  /** The address to listen on. Without it only this machine gets in. */
  host?: string;
  /** The folder of a built web app. */
  serve?: string;
  /** The origin of a development server, which gets all that is not the operator's. */
  proxy?: string;
};

export type Operator = { origin: string; port: number; control: Control; close(): Promise<void> };

/**
 * Matched by whole segments through `isUnder`: `/rest/x` is the operator's, `/restful` is not.
 */
const OWN_PATHS = [
  '/online-api',
  '/rest',
  '/cdn',
  '/api/mobile',
  '/kelvaro',
  '/widgets',
  '/pages',
  '/customer/action',
  '/download',
];

export async function startOperator(options: OperatorOptions = {}): Promise<Operator> {
  const { port: wantedPort = 0, host, serve, proxy, ...stageOptions } = options;
  // Connections stay until the caller ends them: a request must never meet one that is just closing.
  const server = createServer({ keepAliveTimeout: 0 });
  const port = await listen(server, wantedPort, host);

  let stage: Stage;
  try {
    stage = createStage(port, stageOptions);
  } catch (error) {
    // Without this the listening server would hold the port and keep the process alive after a
    // failed start.
    server.close();
    throw error;
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const path = pathOf(request);
    const isControl = isUnder(path, CONTROL_PATH);
    // The order matters. Foreign pages are turned away from control paths before `OPTIONS` gets
    // its 204, so their preflight fails too. The proxy comes before `OPTIONS`, which leaves the
    // development server to answer its own preflights.
    if (!isWellFormed(request)) send(response, { status: 400 });
    else if (isControl && isFromForeignPage(request)) send(response, { status: 403 });
    else if (proxy && !isControl && !isOwn(request)) passRequest(proxy, request, response);
    else if (request.method === 'OPTIONS') send(response, { status: 204 });
    else if (isControl) send(response, await answerControl(stage, request));
    else if (isOwn(request)) await answerCall(stage.frame(), stage.routes(), request, response);
    else send(response, serve ? await serveFolder(serve, path) : { status: 404 });
  }

  // Holds every connection, including those that `listen` passes on from the IPv6 twin and those
  // upgraded to WebSockets, so that `close` can end them.
  const wires = new Set<Socket>();
  server.on('connection', (wire) => {
    wires.add(wire);
    wire.on('close', () => wires.delete(wire)).on('error', () => wire.destroy());
  });
  server.on('request', (request, response) => {
    // `answer` is async, so a throw in any branch arrives here: `WrongForm` becomes 400, anything
    // else 500. After the headers are out, only cutting the connection is left.
    answer(request, response).catch((error) => {
      if (response.headersSent) response.destroy();
      else send(response, json({ reason: String(error) }, error instanceof WrongForm ? 400 : 500));
    });
  });
  server.on('upgrade', (request, wire, head) => {
    if (!isWellFormed(request)) wire.end('HTTP/1.1 400 Bad Request\r\n\r\n');
    else if (isOwn(request)) stage.frame().sockets.upgrade(stage.sockets(), request, wire, head);
    else if (proxy) passUpgrade(proxy, request, wire, head);
    else wire.destroy();
  });

  return {
    origin: stage.frame().origin,
    port,
    control: createControl(stage),
    async close() {
      stage.frame().close();
      // Closing first stops new connections, but its callback waits for the existing ones.
      // Awaiting it before the wires are destroyed could hang on an idle connection, as
      // `keepAliveTimeout` is 0.
      const closed = new Promise((resolve) => server.close(resolve));
      for (const wire of wires) wire.destroy();
      await closed;
    },
  };
}

function pathOf(request: IncomingMessage) {
  return request.url?.split('?')[0] ?? '/';
}

function isOwn(request: IncomingMessage) {
  const [path = '/', query] = request.url?.split('?') ?? [];
  return OWN_PATHS.some((own) => isUnder(path, own)) || isSitePage(path, query);
}
