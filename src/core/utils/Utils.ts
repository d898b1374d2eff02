/*
 * Takes an address apart into its path and a map of parameters, and puts it together again with
 * one of them set. A text is JSON when parseJson finds a value in it.
 */
import { MathUtils } from './MathUtils';
import { parseJson } from './parseJson';

export interface ParsedUrl {
  url: string;
  /**
   * Undefined for a name without "=", so that "flag" does not come back as "flag=".
   */
  params: Map<string, string | undefined>;
}

/** Addresses and versions, for the hot update. */
export class Utils {
  static readonly compareVersion = MathUtils.compareVersion;

  static isJsonString(text: string): boolean {
    // The text "null" gives null, not undefined, and so counts as JSON.
    return parseJson(text) !== undefined;
  }

  static getUrlParam(address: string): ParsedUrl {
    const [url = '', query = ''] = address.split('?');
    // Without a query the split gives one empty piece, which would become a parameter without a
    // name.
    const pairs = query.split('&').filter(Boolean);
    return {
      url,
      params: new Map(
        pairs.map((pair) => {
          const [name = '', value] = pair.split('=');
          return [name, value];
        }),
      ),
    };
  }

  /** Sets a parameter in its place, or adds it at the end. */
  static addUrlParam(address: string, name: string, value: string | number): string {
    const { url, params } = Utils.getUrlParam(address);
    params.set(name, String(value));
    const pairs = Array.from(params, ([key, text]) => (text === undefined ? key : `${key}=${text}`));
    return `${url}?${pairs.join('&')}`;
  }
}
