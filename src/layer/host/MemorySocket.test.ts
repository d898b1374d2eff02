/*
 * Drives both ends of an in-process connection and compares one shared log, so the order between
 * client and server counts as well as what each hears. Nothing is logged until the clock is
 * advanced, as the sockets put their events on it. The server's end is open from the start, so no
 * log holds a server opening.
 */
import { expect, test } from 'vitest';
import { Clock } from '../time/Clock';
import { MemorySocket } from './MemorySocket';
import type { Socket } from './Socket';

function listen(name: string, socket: Socket, seen: string[]): void {
  socket.onopen = () => seen.push(`${name} open`);
  socket.onmessage = ({ data }) => seen.push(`${name} got ${new Uint8Array(data)}`);
  socket.onerror = () => seen.push(`${name} error`);
  socket.onclose = ({ code, reason }) => seen.push(`${name} closed ${code} ${reason}`);
}

function pair(): { client: MemorySocket; server: MemorySocket; seen: string[] } {
  const [client, server] = MemorySocket.pair();
  const seen: string[] = [];
  listen('client', client, seen);
  listen('server', server, seen);
  return { client, server, seen };
}

test('frames arrive in order, after the opening and before the close, as they were when sent', async () => {
  const { client, server, seen } = pair();
  const frame = Uint8Array.of(1, 2);
  server.send(frame);
  // The send above took a copy, so the client still gets 1,2, while the client's own later send
  // carries 9,2.
  frame[0] = 9;
  expect(() => client.send(frame)).toThrow();
  expect(seen).toEqual([]);
  await Clock.gInst().advance(0);
  client.send(frame);
  client.close(4000, 'bye');
  // Dropped without an error: the close before it stops sending at once, though its events come
  // later.
  client.send(frame);
  await Clock.gInst().advance(0);
  expect(seen).toEqual([
    'client open',
    'client got 1,2',
    'server got 9,2',
    'server closed 4000 bye',
    'client closed 4000 bye',
  ]);
});

test('a broken line fails at both ends, once', async () => {
  const { client, server, seen } = pair();
  await Clock.gInst().advance(0);
  server.cut();
  // Does nothing, as the cut has already set both ends to closing.
  client.close();
  await Clock.gInst().advance(0);
  expect(seen).toEqual([
    'client open',
    'server error',
    'server closed 1006 ',
    'client error',
    'client closed 1006 ',
  ]);
});

test('nothing follows the close, not even when the line breaks meanwhile', async () => {
  const { client, server, seen } = pair();
  await Clock.gInst().advance(0);
  client.close();
  // The events of the close are queued first, so those of the cut find both ends closed and stay
  // silent.
  server.cut();
  await Clock.gInst().advance(0);
  expect(seen).toEqual(['client open', 'server closed 1005 ', 'client closed 1005 ']);
});

test('a refused connection never opens', async () => {
  const client = MemorySocket.refused();
  const seen: string[] = [];
  listen('client', client, seen);
  await Clock.gInst().advance(0);
  expect(seen).toEqual(['client error', 'client closed 1006 ']);
});
