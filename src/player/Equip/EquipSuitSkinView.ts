/*
 * Shows one master at a time, with its next goal, the progress towards it and the attributes it
 * gives now and next. The c1 controller holds the chosen kind, and a change of it draws everything
 * again from EquipCtrl and masterState.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as Equip from './Equip.pkg';
import { EquipCtrl } from './EquipCtrl';
import { Master, type MasterState, masterState } from './masters';

const TEXTS = {
  [Master.Strengthen]: { goal: '所有装备强化等级%s时激活强化大师%s级', level: '强化大师%s级' },
  [Master.Quality]: { goal: '所有装备品质达到%s时激活品质大师%s级', level: '品质大师%s级' },
};

/** What the masters of the set ask for, and what they give now and next. */
@OrvaneViewReg(UIConstEnum.EquipSuit, LayerType.tipsLayer)
export class EquipSuitSkinView extends component<typeof Equip.EquipSuitSkinView>(
  'Equip',
  'EquipSuitSkinView',
) {
  override onConstruct(): void {
    this.c1.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(kind: Master): void {
    this.c1.setSilently(kind);
    // Drawn directly rather than through STATE_CHANGED, so that a kind c1 already shows is drawn
    // too.
    this.#draw();
  }

  #draw(): void {
    const kind: Master = this.c1.selectedIndex;
    const store = EquipCtrl.gInst();
    const state = masterState(kind, store.getPingzhiOrQinghuaLv(kind));
    const target = state.next ?? state.current;
    // At the top there is no next state, so goal, bar and both signs repeat the current one: level
    // 3 leads to 4, or to 3 again.
    const targetLevel = state.next ? state.level + 1 : state.level;
    const texts = TEXTS[kind];
    this.txt_desc.text = StringUtil.format1(texts.goal, ...[target.goal, targetLevel].map(highlighted));
    this.bar_gre.max = target.steps;
    // Quality counts worn pieces, strengthening takes the lowest slot level; steps must be in the
    // same unit.
    this.bar_gre.value = kind === Master.Quality ? store.getPingzhiNum() : store.getQianghuaNum();
    this.btn_curLV.title = StringUtil.format1(texts.level, state.level);
    this.btn_nextLV.title = StringUtil.format1(texts.level, targetLevel);
    this.#drawAttributes(state);
  }

  #drawAttributes({ level, current, next = current }: MasterState): void {
    // Level 0 lists the current attributes with 0 as their value, since nothing is active yet.
    this.list_attr.show(current.attr, (row, [id, value], index) =>
      row.setData([id, level ? value : 0], next.attr[index] ?? [id, value]),
    );
  }
}

function highlighted(value: string | number): string {
  return StringUtil.formatColorString(String(value), ColorUtil.GREED1);
}
