import { StringUtil } from '@/core/utils/StringUtil';
import { escapeMarkup } from '@/layer/text/markup';
import { Config } from '@/tables/Config';

const GUILD_JOBS = ['成员', '族长', '副族长', '长老'];

/** Names for arguments that are ids; undefined for an id that has none. */
const CONVERTERS = new Map<string | undefined, (id: number) => string | undefined>([
  ['zongzuJob', (job) => GUILD_JOBS[job]],
  ['yuanshenName', (id) => Config.ysjcdj_110?.[id]?.ysmc],
  ['itemName', (id) => Config.daoju_201[id]?.name],
]);

/** Fills the templates of broadcasts, mails and logs with what the server sends for them. */
export class BroadCastManager {
  static readonly reTxt = StringUtil.reTxt;

  /**
   * `paramCall` names a converter for each argument, joined by "_". Templates have markup; arguments, players'
   * names among them, show as they are.
   */
  static repText(template: string, args: readonly string[] | null | undefined, paramCall = ''): string {
    if (!args?.length) return template;
    const converters = paramCall.split('_');
    const texts = args.map((arg, index) => CONVERTERS.get(converters[index])?.(Number(arg)) ?? arg);
    return StringUtil.reTxt(template, texts.map(escapeMarkup));
  }

  /** The same for arguments that come joined by "_". The first one is mostly a name, which may have some of its own. */
  static fill(template: string, joined: string, paramCall = ''): string {
    const places = [...template.matchAll(/\{(\d+)\}/g)].map(([, index]) => Number(index) + 1);
    const count = Math.max(paramCall.split('_').length, ...places);
    const parts = joined.split('_');
    const first = parts.splice(0, Math.max(1, parts.length - count + 1)).join('_');
    return BroadCastManager.repText(template, [first, ...parts], paramCall);
  }
}
