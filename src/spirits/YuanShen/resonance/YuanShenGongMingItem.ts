/*
 * Draws one resonance: its present gain, the gain of the next level, and the spirits that this
 * level asks for. `setData` derives everything from two rows, the current level and the next,
 * either of which may be missing. The clicks then work with the group and the notice that it
 * stored.
 */
import { describeGain } from '@/core/enums/attributes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { YuanShenCom } from '../slots/YuanShenCom';
import type * as YuanShen from '../YuanShen.pkg';
import { YuanShenCtrl } from '../YuanShenCtrl';
import { YuanShenVo } from '../YuanShenVo';

/** A resonance, and what its next level needs. */
export class YuanShenGongMingItem extends component<typeof YuanShen.YuanShenGongMingItem>(
  'YuanShen',
  'YuanShenGongMingItem',
) {
  /**
   * Kept for the click handlers, which are bound once, while a row of a virtual list can be handed
   * another group later.
   */
  #group = 0;

  override onConstruct(): void {
    this.upBt.onClick(this.#rise, this);
    this.attrBt.onClick(() => ViewMgr.open(UIConstEnum.yuanshen_gongming_attr, this.#group));
    this.list.on(UIEvent.CLICK_ITEM, ({ yuanshen_id }: YuanShenCom) => {
      // A cell carries a key of `ysjcdj_110`, but the player's spirits are looked up by that row's
      // `ystb`. A spirit the player doesn't own is shown from a fresh vo.
      const own = YuanShenCtrl.gInst().getVoById(rowIn(Config.ysjcdj_110, yuanshen_id).ystb);
      ViewMgr.open(UIConstEnum.yuanshen_tips, { vo: own ?? YuanShenVo.create(yuanshen_id) });
    });
  }

  /** Without a level the resonance isn't activated yet. */
  setData(current: Row<'ysgm_111'> | undefined, group: number): void {
    this.#group = group;
    const levels = YuanShenCtrl.gInst().getGmCfgArrByGroupId(group);
    // Searching the group's own rows makes the last level find nothing instead of running on into
    // another group. That missing `next` is what marks the resonance as complete below.
    const next = current ? levels.find(({ ysgm }) => ysgm === current.ysgm + 1) : levels[0];
    this.attrLb0.text = `共鸣属性：${gainOf(current ?? next)}`;
    this.attrLb1.visible = current !== undefined && next !== undefined;
    this.attrLb1.text = `下一级：${gainOf(next)}`;
    this.maxImg.visible = !next;
    this.upBt.visible = this.needLb.visible = next !== undefined;
    this.upBt.title = current ? '升 级' : '激 活';
    this.upBt.checkNotice = YuanShenCtrl.gInst().checkGongMingByGroup(group);
    this.needLb.text = current ? `元神均升至${next?.xj}星` : '激活元神图鉴';
    this.#showSpirits((next ?? current)?.gmz[0] ?? []);
  }

  #showSpirits(stars: readonly number[]): void {
    this.list.show(stars, (cell, star) => {
      cell.setData(star);
      cell.greyed = !YuanShenCtrl.gInst().hasReached(star);
    });
  }

  #rise(): void {
    // The notice set in `setData` doubles as the condition for the request, so the button acts
    // exactly when it shows one.
    if (this.upBt.checkNotice) YuanShenCtrl.gInst().CS_10119(this.#group);
    else ViewMgr.gInst().showTips('请提升元神星级');
  }
}

function gainOf(level: Row<'ysgm_111'> | undefined): string {
  return level ? HtmlUtil.font(describeGain(level.sx[0]), ColorUtil.GREEN) : '';
}
