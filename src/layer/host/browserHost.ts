import { Emitter } from '../events/Emitter';
import { guarded } from '../guarded';
import { type Host, HostEvent, type HostKind, type KeyValueStore } from './Host';
import { MemorySocket } from './MemorySocket';
import { MemoryStore } from './MemoryStore';
import { requestByFetch } from './requestByFetch';
import type { Socket } from './Socket';
import { webAddress } from './webAddress';

const PAGE_LIMIT_MS = 10_000;
const SYSTEMS = [
  ['HarmonyOS', /Harmony/],
  ['Android', /Android/],
  ['iOS', /iPhone|iPad|iPod/],
] as const;

declare global {
  /** Set by whoever embeds the game, before it starts. */
  var params: Record<string, unknown> | undefined;
}

/** The page that the game runs in. Made once a page; it outlives the runs. */
export function browserHost(): Host {
  const events = new Emitter();
  const params = globalThis.params ?? {};
  document.addEventListener('visibilitychange', () => {
    events.emit(document.hidden ? HostEvent.Hidden : HostEvent.Shown);
  });
  return {
    params,
    globals: globalThis as unknown as Record<string, unknown>,
    kind: kindOf(params.runsIn, navigator.userAgent),
    store: browserStore(),
    events,
    get online() {
      return navigator.onLine;
    },
    request: requestByFetch,
    openSocket,
    findClient: async () => void (await fetchPage()),
    isOutdated,
    reload: () => location.reload(),
    openPage,
    leaveFor,
    copyText,
  };
}

/** Apps name their system, and mini-games say that they are some; anything else is a page. */
function kindOf(runsIn: unknown, userAgent: string): HostKind {
  const app = SYSTEMS.find(([name]) => name === runsIn)?.[0];
  const system = app ?? SYSTEMS.find(([, pattern]) => pattern.test(userAgent))?.[0] ?? 'other';
  return {
    native: app !== undefined,
    mobile: system !== 'other',
    miniGame: runsIn === 'miniGame',
    preview: import.meta.env.DEV,
    system,
  };
}

/** A page may have no storage, be forbidden to use it, or run out of room: the game then goes on without. */
function browserStore(): KeyValueStore {
  try {
    const { localStorage }: { localStorage: Storage | null } = window;
    if (!localStorage) return new MemoryStore();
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

async function fetchPage(): Promise<string> {
  const signal = AbortSignal.timeout(PAGE_LIMIT_MS);
  const response = await fetch(location.href, { cache: 'no-store', signal });
  if (!response.ok) throw new Error(`The page's server answers ${response.status}`);
  return response.text();
}

/** A page lists its files, under names that change with them. */
async function isOutdated(): Promise<boolean> {
  const files = document.querySelector('#files')?.textContent ?? '';
  return !(await fetchPage()).includes(files);
}

/** Nobody answers at an address that the browser refuses. */
function openSocket(address: string): Socket {
  try {
    const socket = new WebSocket(address);
    socket.binaryType = 'arraybuffer';
    return socket as unknown as Socket;
  } catch (error) {
    console.warn(error);
    return MemorySocket.refused();
  }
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
