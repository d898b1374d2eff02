/*
 * Draws one card of the podium, with background and badge chosen by the place and the player's
 * figure on it.
 */
import { component } from '@/layer/layout/component';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as FengShenBang from './FengShenBang.pkg';

const SCALE = 0.6;

/** One of the best three. */
export class FengShenTop3Card extends component<typeof FengShenBang.FengShenTop3Card>(
  'FengShenBang',
  'FengShenTop3Card',
) {
  setData(player: PlayerBaseStrut | undefined, place: number): void {
    CommonManager.setFengShenBangUrl(this.bg, place);
    CommonManager.setFengShenBangUrl(this.winImg, `win${place}`);
    // Without a player the model counts as 0.
    const id = CommonUtils.getLihuiIdBysettingcfg(player?.model ?? 0);
    if (id) this.spine.spineComp.setLiHui({ id, scaleX: SCALE, scaleY: SCALE });
    else this.spine.spineComp.clearData();
    this.nameLb.text = player?.name ?? '虚位以待';
  }
}
