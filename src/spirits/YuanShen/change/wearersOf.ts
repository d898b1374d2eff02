import type { YuanShenVo } from '../YuanShenVo';

const NO_LIMIT = 99;

/** How many pets wear a spirit, of how many that may. */
export function wearersOf({ cfg, generalWear }: YuanShenVo): string {
  return cfg.cdrs === NO_LIMIT ? '无限制' : `${generalWear.length}/${cfg.cdrs}`;
}
