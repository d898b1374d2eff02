/*
 * Builds a host whose answers are fixed or kept in memory, so code can run with neither page nor
 * network. The given parts are spread last and so replace the defaults.
 */
import { Emitter } from '../events/Emitter';
import type { Host } from './Host';
import { MemorySocket } from './MemorySocket';
import { MemoryStore } from './MemoryStore';

/** A host without an outside world, but for the parts that are handed in. */
export function memoryHost(parts: Partial<Host> = {}): Host {
  return {
    params: {},
    globals: {},
    kind: { native: false, mobile: false, miniGame: false, preview: false, system: 'other' },
    store: new MemoryStore(),
    events: new Emitter(),
    online: true,
    request: ({ address }) => Promise.reject(new Error(`Nobody answers at ${address}`)),
    // The refusal is told by later events, so the caller has time to set its handlers.
    openSocket: () => MemorySocket.refused(),
    findClient: async () => {},
    isOutdated: async () => false,
    reload() {},
    openPage() {},
    leaveFor() {},
    copyText: () => false,
    ...parts,
  };
}
