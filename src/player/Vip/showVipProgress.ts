import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { UIText } from '@/layer/text/UIText';
import type { UIGroup } from '@/layer/tree/UIGroup';
import type { UIBar } from '@/layer/widgets/UIBar';
import { Config } from '@/tables/Config';

interface Progress {
  readonly lvLb: UIText;
  readonly expBar: UIBar & { readonly title: UIText };
  /** Tells how much is missing, and is gone at the highest level. */
  readonly czGroup: UIGroup;
  readonly numLb: UIText;
}

/** The player's VIP level, and how far it is to the next one. */
export function showVipProgress({ lvLb, expBar, czGroup, numLb }: Progress): void {
  const { vipLevel = 0, vip_exp: experience = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const full = Config.zzvip_224[vipLevel]?.sjexp ?? 0;
  lvLb.text = vipLevel;
  numLb.text = full - experience;
  czGroup.visible = full > 0;
  expBar.max = full;
  expBar.value = experience;
  if (!full) expBar.title.text = '已满级';
}
