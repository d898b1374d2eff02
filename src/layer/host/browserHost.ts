import { Emitter } from '../events/Emitter';
import { guarded } from '../guarded';
import { type Host, HostEvent, type HostKind, type KeyValueStore } from './Host';
import { MemoryStore } from './MemoryStore';
import { requestByFetch } from './requestByFetch';
import type { Socket } from './Socket';
import { webAddress } from './webAddress';

declare global {
  /** Set by whoever embeds the game, before it starts. */
  var params: Record<string, unknown> | undefined;
}

/** The page that the game runs in. Made once a page; it outlives the runs. */
export function browserHost(): Host {
  const events = new Emitter();
  document.addEventListener('visibilitychange', () => {
    events.emit(document.hidden ? HostEvent.Hidden : HostEvent.Shown);
  });
  return {
    params: globalThis.params ?? {},
    globals: globalThis as unknown as Record<string, unknown>,
    kind: kindOf(navigator.userAgent),
    store: browserStore(),
    events,
    get online() {
      return navigator.onLine;
    },
    request: requestByFetch,
    openSocket,
    reload: () => location.reload(),
    openPage,
    leaveFor,
    copyText,
  };
}

function kindOf(userAgent: string): HostKind {
  const systems = [
    ['HarmonyOS', /HarmonyOS/],
    ['Android', /Android/],
    ['iOS', /iPhone|iPad|iPod/],
  ] as const;
  const system = systems.find(([, pattern]) => pattern.test(userAgent))?.[0] ?? 'other';
  return { native: false, mobile: system !== 'other', miniGame: false, preview: import.meta.env.DEV, system };
}

/** A page may be forbidden to store anything, or run out of room: the game then goes on without. */
function browserStore(): KeyValueStore {
  try {
    const { localStorage } = window;
    return {
      getItem: (key) => localStorage.getItem(key),
      setItem: (key, text) => guarded(() => localStorage.setItem(key, text)),
      removeItem: (key) => localStorage.removeItem(key),
      clear: () => localStorage.clear(),
    };
  } catch {
    return new MemoryStore();
  }
}

function openSocket(address: string): Socket {
  const socket = new WebSocket(address);
  socket.binaryType = 'arraybuffer';
  return socket as unknown as Socket;
}

function openPage(address: string): void {
  const page = webAddress(address);
  if (page) window.open(page, '_blank', 'noopener');
}

function leaveFor(address: string): void {
  const page = webAddress(address);
  if (page) location.assign(page);
}

function copyText(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position: fixed; opacity: 0';
  document.body.append(field);
  try {
    field.select();
    return document.execCommand('copy');
  } finally {
    field.remove();
  }
}
