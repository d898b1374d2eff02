import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type * as FengShenBang from './FengShenBang.pkg';

/** Whom the player has guessed for a place, or who took it. */
export class FengShenBangHead extends component<typeof FengShenBang.FengShenBangHead, UIButton>(
  'FengShenBang',
  'FengShenBangHead',
  UIButton,
) {
  /** A free place invites to a guess while one can make it; a tick marks a right one. */
  setData(player: PlayerBaseStrut | null | undefined, isHit = false, isGuessing = false): void {
    this.addImg.visible = !player && !isHit && isGuessing;
    this.hitImg.visible = Boolean(player) && isHit;
    this.mask.visible = this.addImg.visible;
    this.head.setData2(player?.head, player?.headIcon);
    this.nameLb.text = player?.name ?? (this.form.selectedPage === 'line' ? '未竞猜' : '');
  }
}
