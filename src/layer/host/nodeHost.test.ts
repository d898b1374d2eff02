/*
 * Tests the Node host against a real HTTP and WebSocket server on the local machine. The server
 * echoes what it gets, so the replies show what was really sent. Both kinds of traffic share one
 * port, which is known only once the server listens.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { WebSocketServer } from 'ws';
import { nodeHost } from './nodeHost';

let server: Server;
let place: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    // Left unanswered, so that the request's own limit of 50 ms is what ends it.
    if (request.url === '/silent') return;
    response.statusMessage = 'Here it is';
    request.on('data', (body) =>
      response.write(`${request.method} ${request.headers['content-type']} ${body}`),
    );
    request.on('end', () => response.end());
  });
  new WebSocketServer({ server }).on('connection', (socket) => {
    socket.on('message', (bytes) => {
      socket.send(bytes);
      socket.close(4000, 'done');
    });
  });
  // Port 0 lets the system pick a free one, hence the address is read after listening.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  place = `127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // Connections that are still open would keep the server from closing completely.
  server.closeAllConnections();
  server.close();
});

test('requests bring status and text, and fail without a reply', async () => {
  const { request } = nodeHost();
  const headers = { 'Content-Type': 'text/plain' };
  expect(await request({ method: 'POST', address: `http://${place}/`, headers, body: 'a=1' })).toEqual({
    status: 200,
    statusText: 'Here it is',
    text: 'POST text/plain a=1',
  });
  await expect(request({ method: 'GET', address: `http://${place}/silent`, limitMs: 50 })).rejects.toThrow();
});

test('a socket carries binary frames and tells how it was closed', async () => {
  const socket = nodeHost().openSocket(`ws://${place}`);
  const seen: unknown[] = [];
  // Sending has to wait for the opening, as a socket that is still connecting throws.
  socket.onopen = () => socket.send(Uint8Array.of(7, 8));
  socket.onmessage = ({ data }) => seen.push(new Uint8Array(data));
  const closed = new Promise((resolve) => {
    socket.onclose = ({ code, reason }) => resolve([code, reason]);
  });
  expect(await closed).toEqual([4000, 'done']);
  expect(seen).toEqual([Uint8Array.of(7, 8)]);
});
