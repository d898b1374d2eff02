import { WebSocket } from 'ws';
import type { Host } from './Host';
import { memoryHost } from './memoryHost';
import { requestByFetch } from './requestByFetch';
import type { Socket } from './Socket';

/** A host in Node with a real network. Never import it from what the browser loads. */
export function nodeHost(parts: Partial<Host> = {}): Host {
  return memoryHost({ request: requestByFetch, openSocket, ...parts });
}

function openSocket(address: string): Socket {
  const socket = new WebSocket(address, { allowSynchronousEvents: false });
  socket.binaryType = 'arraybuffer';
  // An error that nobody hears would end the process.
  socket.on('error', () => {});
  return socket as unknown as Socket;
}
