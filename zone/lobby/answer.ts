/*
 * Answers the web requests that a client makes around its login: server list, notices, review
 * state and agreements. `answer` looks the path up in a table of page functions, which read the
 * zone's lobby state and return an object, a text or null. From that it makes the reply: JSON or
 * plain text with 200, 403 for null, 404 for an unknown path.
 */
import type { HttpReply, HttpRequest } from '@/layer/host/Host';
import { roleOf } from '../login';
import type { Zone } from '../Zone';
import { lobby } from './lobby';
import { BIG_ZONES } from './realms';
import { isSigned } from './signature';

/** Where the game connects to, on the host that answered the request for the server list. */
export const SOCKET_PATH = '/zone';

/** Null refuses the request. */
type Page = (zone: Zone, address: URL) => object | string | null;

const PAGES: Readonly<Record<string, Page>> = {
  '/ov/server/bringInfo': reviewState,
  '/ov/server/notice': (zone) => ({ code: 0, data: lobby(zone).notices }),
  '/uc/user/get_protocol': agreementLinks,
  '/agreements/user': () => '这里只是本地的仙界，没有需要同意的条款。',
  '/agreements/privacy': () => '本地的仙界不保存任何资料，重启之后一切都会消失。',
  '/servers': servers,
};

/**
 * Own keys only, so that a path like '/constructor' doesn't find what objects inherit. The web
 * server asks this as well, to decide which requests it passes on.
 */
export function isPage(path: string): boolean {
  return Object.hasOwn(PAGES, path);
}

/** Answers the game's few web addresses. */
export function answer(zone: Zone, request: HttpRequest): HttpReply {
  // The base matters only for an address without a host; a full one keeps its own, and the links
  // built from it lead back there.
  const address = new URL(request.address, 'http://localhost');
  const page = isPage(address.pathname) ? PAGES[address.pathname] : undefined;
  if (!page) return { status: 404, statusText: 'Not Found', text: '' };
  const content = page(zone, address);
  // Compared with null itself, so that an empty text would still be a page.
  if (content === null) return { status: 403, statusText: 'Forbidden', text: '' };
  const text = typeof content === 'string' ? content : JSON.stringify(content);
  return { status: 200, statusText: 'OK', text };
}

function reviewState(zone: Zone): object {
  const { review, openTime } = lobby(zone);
  return { code: 0, data: { ...review, openTime, currentTime: zone.time, sqUrl: '' } };
}

function agreementLinks(_zone: Zone, address: URL): object {
  // The path starts with a slash, so it replaces the path and query of the request and keeps the
  // host.
  const linkTo = (text: string) => new URL(`/agreements/${text}`, address).href;
  return { ret: 0, data: { user_protocol: linkTo('user'), privacy_protocol: linkTo('privacy') } };
}

/** The server list, for requests whose signature is right. */
function servers(zone: Zone, address: URL): object | null {
  if (!isSigned(address.searchParams)) return null;
  const account = address.searchParams.get('openid') ?? '';
  const { realms, maintenance, banned, testers } = lobby(zone);
  const clienturl = new URL(SOCKET_PATH, address).href.replace(/^http/, 'ws');
  // Makes copies, because the realms are shared between zones. The closed state comes after the
  // realm's own and so overrides it; outside maintenance, spreading false adds nothing.
  const formal = realms.map((realm) => ({ ...realm, ...(maintenance && { state: 0 }), clienturl }));
  // An account has a separate role in each realm, so it may appear here several times, or not at
  // all, which makes it a new player.
  const recent = formal.flatMap((realm) => {
    const player = roleOf(zone, account, realm.zoneid);
    return player ? [{ ...realm, level: player.role.level }] : [];
  });
  return {
    white: Number(testers.has(account)),
    black: Number(banned.has(account)),
    newPlayer: Number(!recent.length),
    formal,
    recent,
    bigZones: BIG_ZONES,
    server_num: formal.length,
  };
}
