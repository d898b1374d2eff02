/*
 * Draws one battle place as filled, locked or free. setData picks the state from the entry and the
 * post and keeps the lock text, which the tap handler reads later to choose between a tip and the
 * pop-up with the artefacts.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import type { FabaoEntry } from './FabaoEntry';
import { lockOf } from './places';

/** A place for an artefact in battles. A tap leads to the choice, or says what opens the place. */
export class FabaoBattleItem extends component<typeof Fabao.FabaoBattleItem>(
  'Fabao',
  'FabaoBattleItem',
  UIButton,
) {
  /**
   * Empty while the place is filled or free, so it doubles as the locked flag.
   */
  #lock = '';

  override onConstruct(): void {
    this.onClick(this.#act, this);
  }

  setData(entry: FabaoEntry | undefined, post: number): void {
    this.#lock = entry ? '' : lockOf(post);
    const isFree = !entry && !this.#lock;
    this.c1.selectedIndex = entry?.cfg.pinzhi ?? 0;
    if (entry) CommonManager.setFabaoIcon(this.ItemIcon, entry.cfg.icon);
    this.ItemIcon.visible = entry !== undefined;
    this.lockLb.text = this.#lock;
    this.lockImg.visible = this.#lock !== '';
    this.addImg.visible = isFree;
    this.redImg.visible = isFree && FabaoCtrl.gInst().checkPostRed();
    // Star 0 shows this image; an empty place gives undefined and does not.
    this.starImg.visible = entry?.star === 0;
    drawStars(this.list, entry?.star ?? 0);
  }

  #act(): void {
    if (this.#lock) ViewMgr.gInst().showTips(this.#lock);
    else if (!ViewMgr.gInst().isShowById(UIConstEnum.fabao_battle_tips)) {
      // FabaoBattleTipsView holds such places too, so a tap inside it must not open it a second
      // time.
      ViewMgr.open(UIConstEnum.fabao_battle_tips);
    }
  }
}
