/*
 * Chooses the folder of a portrait's files: `lihui_hx` when the variant table marks the id with 1
 * and the platform is not one of the listed mini games, otherwise `lihui`.
 */
import { platformName } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { Config } from '@/tables/Config';

/** Where only the harmless portraits may be shown. */
const MINI_GAMES: ReadonlySet<string> = new Set([
  platformName.wechat_kova_android,
  platformName.wechat_kova_H5,
  platformName.wechat_kova_gs_H5,
  platformName.bytedance_kova_H5,
  platformName.bytedance_kova_android,
  platformName.bytedance_kova_gs_H5,
]);

/** Some portraits have a variant. */
export function portraitFolder(id: number | string): 'lihui' | 'lihui_hx' {
  // An id without a row gives undefined here, which counts as no variant.
  const hasVariant = Config.yshx_209?.[id]?.hx === 1;
  return hasVariant && !MINI_GAMES.has(LoginParams.gInst().platformName) ? 'lihui_hx' : 'lihui';
}
