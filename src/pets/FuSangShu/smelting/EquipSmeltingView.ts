/*
 * Lets the player mark pieces of equipment for smelting and shows what they would give. The chosen
 * pieces are kept in FuSangShuCtrl under their sid, while the view holds just the pieces on offer.
 * Whatever changes the choice ends in #draw, which reads both. Messages about equipment or
 * smelting lead to refresh, which brings the choice back in line with the offer.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { EquipVo } from '@/core/items/EquipVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { EquipCtrl } from '@/player/Equip/EquipCtrl';
import { ItemStruct } from '@/protocol/ItemStruct';
import { Config } from '@/tables/Config';
import { grouped } from '@/tables/grouped';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import { showHost } from '../showHost';

const HOST = 3;
const RULES = 1104;

/** Smelts equipment that is no better than what is worn. */
export class EquipSmeltingView extends component<typeof FuSangShu.EquipSmeltingView>(
  'FuSangShu',
  'EquipSmeltingView',
) {
  #offer: readonly EquipVo[] = [];

  override onConstruct(): void {
    this.list_sele.on(UIEvent.CLICK_ITEM, ({ vo }: GridComStatue) => {
      if (vo instanceof EquipVo) this.#toggle(vo);
    });
    this.btn_allsele.onClick(() => {
      for (const piece of usable()) FuSangShuCtrl.gInst().addEquipSmelting(piece.sid, piece);
      this.#draw();
    });
    this.btn_ronglian.onClick(() => FuSangShuCtrl.gInst().CS_363());
    this.help_btn.on(UIEvent.CLICK, () => RuleView.showRule(RULES));
  }

  open(): void {
    showHost(this.bg, this.spineComp, FuSangShuCtrl.gInst().getTabIndexModel(HOST));
    this.refresh();
  }

  refresh(): void {
    this.#offer = usable();
    const offered = new Set(this.#offer);
    const hub = FuSangShuCtrl.gInst();
    // A chosen piece may have been put on or smelted since. Pieces are compared as objects, not by
    // sid, so one that was replaced by a new object drops out of the choice too.
    for (const piece of hub.equipSmelTingChoose.values())
      if (!offered.has(piece)) hub.removeEquipSmelting(piece.sid);
    this.#draw();
  }

  close(): void {
    this.spineComp.removeModel();
    // The choice lives in the controller and would otherwise still be there when the view opens
    // again.
    FuSangShuCtrl.gInst().clearEquipSmelting();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.equip_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.fusangshu_Ronglianupdate, this.refresh, this);
  }

  #toggle(piece: EquipVo): void {
    const hub = FuSangShuCtrl.gInst();
    if (hub.hasEquipSmelting(piece.sid)) hub.removeEquipSmelting(piece.sid);
    else hub.addEquipSmelting(piece.sid, piece);
    this.#draw();
  }

  #draw(): void {
    const hub = FuSangShuCtrl.gInst();
    const count = hub.chooseNumByQuipSmelting();
    // Both controllers have two pages, so any count above 0 becomes page 1, which shows the number
    // and the returns.
    this.c1.selectedIndex = this.c2.selectedIndex = Number(count > 0);
    this.txt_num.text = `已放入：[color=#abff86]${count}[/color]`;
    this.emptyTip.visible = !this.#offer.length;
    this.list_sele.show(this.#offer, (cell, piece) => {
      cell.setData(piece, hub.hasEquipSmelting(piece.sid) ? ClaimState.Taken : ClaimState.Idle);
      cell.grid.isShowTips = false;
    });
    this.list_reward.show(returnsOf([...hub.equipSmelTingChoose.values()]), (cell, gain) =>
      cell.setData(gain),
    );
  }
}

/** What is worth least first. */
function usable(): EquipVo[] {
  return EquipCtrl.gInst().useless.sort((a, b) => Number(a.quality) - Number(b.quality));
}

/**
 * Adds up what the pieces give, tier by tier: if a piece of some tier gives 2 of an item, three
 * such pieces give 6. Pieces without cfg count as tier 0, and a tier without a row in the table
 * gives nothing. The same item can come from several tiers, so the gains are merged before they
 * are listed.
 */
function returnsOf(pieces: readonly EquipVo[]) {
  const byTier = grouped(pieces, ({ cfg }) => cfg?.tz ?? 0);
  const gains = [...byTier].flatMap(([tier, { length }]) => {
    const each = Config.zbpztz_208[tier]?.ronglian ?? [];
    return each.map(([type, configId, num]) => ItemStruct.create({ type, configId, num: num * length }));
  });
  return CommonUtils.makeItemListArr(CommonUtils.aggregateByArrElements(gains));
}
