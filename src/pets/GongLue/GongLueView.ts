/*
 * Shows the lineup whose tab is selected and lets the player take its rewards one by one. The
 * selection in the list is the only state: #lineup looks it up anew each time, and the other
 * methods go through it. A tap on a tab redraws the lineup, while gonglue_update redraws the tabs
 * as well, so their dots and counts follow a reward that was taken.
 */
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { YiShouVo } from '../YiShou/YiShouVo';
import type * as GongLue from './GongLue.pkg';

const BATTLEFIELD = 'palace';

/** Recommended lineups, with rewards for those who collect their pets. */
@OrvaneViewReg(UIConstEnum.gong_lue)
export class GongLueView extends component<typeof GongLue.GongLueView>('GongLue', 'GongLueView') {
  override onConstruct(): void {
    // A tap on the grid belongs to #takeReward, which shows the tips itself when there is nothing
    // to take.
    this.grid.isShowTips = false;
    CommonManager.setBattleBg(this.bg, BATTLEFIELD);
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.gonglue_update, this.#draw, this);
    EventUtil.register(on, this.list, UIEvent.CLICK_ITEM, this.#showLineup, this);
    EventUtil.register(on, this.btnVideo, EventUtil.TOUCH, this.#playRecording, this);
    EventUtil.register(on, this.grid, EventUtil.TOUCH, this.#takeReward, this);
  }

  get #lineup(): Row<'tjzr_209'> {
    return Object.values(Config.tjzr_209)[this.list.selectedIndex] as Row<'tjzr_209'>;
  }

  #draw(): void {
    this.list.show(Object.values(Config.tjzr_209), (tab, lineup) => tab.setData(lineup));
    // Keeps the player's selection on a redraw and turns -1, for none, into the first tab. This
    // has to precede #showLineup, as #lineup finds no row at -1.
    this.list.selectedIndex = Math.max(0, this.list.selectedIndex);
    this.#showLineup();
  }

  #showLineup(): void {
    const { name, shuchu, desc, biaoqian, luxiang } = this.#lineup;
    this.labTitle.text = name;
    this.labName.text = shuchu;
    this.labDesc.text = desc.replaceAll('@', '\n');
    // The separator is the full-width comma of the table. With fewer than three words the
    // remaining tags stay blank.
    const tags = biaoqian.split('，');
    for (const [index, tag] of [this.labPos0, this.labPos1, this.labPos2].entries())
      tag.title = tags[index] ?? '';
    this.btnVideo.greyed = !luxiang;
    this.#showReward();
    this.#showPets();
  }

  /**
   * The number of rewards taken is also the index of the next one: after one, award[1] is due.
   * Once all are taken the index is past the end and the result is undefined, which hides the
   * reward.
   */
  get #nextReward() {
    const { key, award } = this.#lineup;
    return award[YiShouCtrl.gInst().getRewardsLength(key)];
  }

  #showReward(): void {
    const [item, count, kinds] = this.#nextReward ?? [];
    this.rewGroup.visible = Boolean(item);
    if (!item || !count) return;
    this.grid.setData(ItemVo.create(item, count));
    this.grid.redImg.visible = YiShouCtrl.gInst().checkGLTab(this.#lineup.key);
    this.rewLb.text = `集齐${kinds}种异兽可领`;
  }

  #showPets(): void {
    const { array, hexin } = this.#lineup;
    const seats = [this.item0, this.item1, this.item2, this.item3, this.item4, this.item5];
    // A lineup of four leaves item4 and item5 without a kind: they are hidden, and setData clears
    // the figure that an earlier lineup may have left there.
    for (const [index, seat] of seats.entries()) {
      const kind = array[index];
      const pet = kind ? YiShouVo.create(kind) : undefined;
      seat.visible = Boolean(pet);
      seat.setData(pet, true);
      // hexin counts seats from 1, the loop from 0.
      seat.setCore(hexin.includes(index + 1));
      seat.onClick(() => ViewMgr.open(UIConstEnum.yishou_tujian_info, { vo: pet, camp: 0 }));
    }
  }

  #playRecording(): void {
    const { luxiang } = this.#lineup;
    if (luxiang) GlobalCtrl.gInst().CS_707(shi_wan, luxiang);
  }

  /** Or explains it, as long as it can't be taken. */
  #takeReward(): void {
    // The number of kinds goes along with the request, and the zone compares it with the tier that
    // is due. If a second tap sends 2 again after that tier was paid, the zone expects 3 and does
    // nothing.
    const [, , kinds = 0] = this.#nextReward ?? [];
    if (this.grid.redImg.visible) YiShouCtrl.gInst().CS_2201(this.#lineup.key, kinds);
    else if (this.grid.vo) CommonUtils.showTips(this.grid.vo);
  }
}
