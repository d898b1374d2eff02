import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { WebSocketServer } from 'ws';
import type { Socket } from '@/layer/host/Socket';
import { MOST_BYTES } from '@/protocol/frame';
import { answer, isPage, SOCKET_PATH } from './lobby/answer';
import type { Zone } from './Zone';

/** Puts a zone behind a web server: takes its sockets and gives what answers the zone's own pages. */
export function serveZone(zone: Zone, server: Server) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES });
  sockets.on('connection', (socket) => {
    socket.binaryType = 'arraybuffer';
    // An error that nobody hears would end the process; the close event follows it.
    socket.on('error', () => {});
    zone.connect(socket as unknown as Socket);
  });
  server.on('upgrade', (request, line, head) => {
    if (request.url !== SOCKET_PATH) return;
    sockets.handleUpgrade(request, line, head, (socket) => sockets.emit('connection', socket, request));
  });
  return (request: IncomingMessage, response: ServerResponse, next: () => void): void => {
    const { pathname, href } = new URL(request.url ?? '/', `http://${request.headers.host}`);
    if (!isPage(pathname)) {
      next();
      return;
    }
    const method = request.method === 'POST' ? 'POST' : 'GET';
    const { status, text } = answer(zone, { method, address: href });
    response.writeHead(status, { 'Content-Type': 'text/plain; charset=utf-8' }).end(text);
  };
}
