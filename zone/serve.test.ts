/*
 * Runs a zone behind a real HTTP server on the local machine and talks to it through the host
 * layer that runs on Node. It first fetches a page of the zone and one that isn't its own, then
 * sends a heartbeat over a socket, and finally a message that is too large.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { nodeHost } from '@/layer/host/nodeHost';
import { frame, MOST_BYTES, unframe } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';
import { SOCKET_PATH } from './lobby/answer';
import { serveZone } from './serve';
import { startZone } from './startZone';

/** How a socket is closed that sends more than is taken. */
const TOO_LONG = 1009;

test('a web server passes pages and sockets on to its zone, and all else to others', async () => {
  const server = createServer((request, response) => {
    // `serve` is assigned only below, because serveZone needs the server first. That works, as
    // requests can't arrive before the server listens.
    serve(request, response, () => response.writeHead(404).end());
  });
  const serve = serveZone(startZone(), server);
  // Port 0 lets the system choose a free one, which is read back below.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  onTestFinished(() => void server.close());
  const address = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  const host = nodeHost();

  const get = (path: string) => host.request({ method: 'GET', address: `http://${address}${path}` });
  expect((await get('/ov/server/notice')).text).toContain('"code":0');
  expect((await get('/index.html')).status).toBe(404);

  const socket = host.openSocket(`ws://${address}${SOCKET_PATH}`);
  const reply = new Promise<number>((resolve) => {
    socket.onopen = () => socket.send(frame(NProtoNum.CS_251, new Uint8Array()));
    socket.onmessage = ({ data }) => resolve(unframe(new Uint8Array(data)).id);
  });
  expect(await reply).toBe(NProtoNum.SC_252);
  // Listens before the oversized message goes out, so the close can't be missed.
  const closed = new Promise<number>((resolve) => {
    socket.onclose = ({ code }) => resolve(code);
  });
  // One byte more than the payload limit.
  socket.send(new Uint8Array(MOST_BYTES + 1));
  expect(await closed).toBe(TOO_LONG);
});
