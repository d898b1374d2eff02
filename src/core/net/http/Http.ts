import { host } from '@/layer/host/currentHost';
import type { HttpReply, HttpRequest } from '@/layer/host/Host';
import { parseJson } from '../../utils/parseJson';
import { loggedAddress } from './loggedAddress';

type Fields = Readonly<Record<string, unknown>>;

/** Requests outside the game channel. Each calls back at most once. */
export class Http {
  /** Posts the fields as a form. Only a reply in JSON calls back. */
  static Post<T>(address: string, fields: Fields | null | undefined, onReply: (reply: T) => void): void {
    send({ method: 'POST', address, body: Http.querify(fields) }, ({ status, text }) => {
      const reply = status === 200 ? parseJson(text) : undefined;
      if (reply !== undefined) onReply(reply as T);
    });
  }

  /** Calls back with the text of the reply, if there is one. */
  static Get(address: string, onReply: (text: string) => void): void {
    send({ method: 'GET', address }, ({ status, text }) => {
      if (status === 200) onReply(text);
    });
  }

  /** Ends in one of the two callbacks. */
  static Get_pro<T>(
    address: string,
    onReply: (reply: T) => void,
    onFailure?: (reason: unknown) => void,
  ): void {
    send(
      { method: 'GET', address },
      ({ status, statusText, text }) => {
        const reply = parseJson(text);
        if (status !== 200) onFailure?.(statusText);
        else if (reply === undefined) onFailure?.('Failed to parse response.');
        else onReply(reply as T);
      },
      (error) => {
        const shown = loggedAddress(address);
        console.error('Get request error: ', shown, String(error).replaceAll(address, shown));
        onFailure?.(error);
      },
    );
  }

  static querify(fields?: Fields | null): string {
    return Object.entries(fields ?? {})
      .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
      .join('&');
  }
}

const LIMIT_MS = 15_000;
const HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

function send(
  request: HttpRequest,
  onReply: (reply: HttpReply) => void,
  onError: (error: unknown) => void = () => {},
): void {
  host()
    .request({ ...request, headers: HEADERS, limitMs: LIMIT_MS })
    .then(onReply, onError)
    .catch(console.error);
}
