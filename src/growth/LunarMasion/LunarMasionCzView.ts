/*
 * Lets the player take back all mansions of a group or one of its two skills. The screen keeps
 * only the number of the group and reads the rest from the controller at each draw. A button sends
 * CS_23605 if there is something to take back and shows a tip otherwise; the answer reaches the
 * controller, whose lunarMasion event then draws the screen again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as LunarMasion from './LunarMasion.pkg';
import { LunarMasionCtrl } from './LunarMasionCtrl';

/**
 * Sent in place of a skill's row, which makes the server take back mansions. It is not the
 * constant of the same name in constellations, which stands for a picture.
 */
const ALL_MANSIONS = 0;
const PICTURE_OF_MANSIONS = 214203;

const store = () => LunarMasionCtrl.gInst();

/** Takes back the mansions of a group, or one of its skills. */
@OrvaneViewReg(UIConstEnum.LunarMasion_chongzhi, LayerType.tipsLayer)
export class LunarMasionCzView extends component<typeof LunarMasion.LunarMasionCzView>(
  'LunarMasion',
  'LunarMasionCzView',
) {
  static readonly uiRes = ['Fabao'];
  #group = 0;

  override onConstruct(): void {
    this.btn1.onClick(this.#resetMansions, this);
    this.btn2.onClick(() => this.#resetSkill(1));
    this.btn3.onClick(() => this.#resetSkill(2));
  }

  open(group: number): void {
    this.#group = group;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // The same method and owner are passed for both values of on, so that switching off can find
    // what was switched on.
    GameWorld.control.register(on, MsgType.lunarMasion, this.#draw, this);
  }

  #draw(): void {
    this.skillItem1.setData({ headImg: String(CommonUtils.getConstNum(PICTURE_OF_MANSIONS)), Img: true });
    const slots = [
      [this.skillItem2, this.nameLb2],
      [this.skillItem3, this.nameLb3],
    ] as const;
    for (const [index, [item, label]] of slots.entries()) {
      const skill = store().getSkill(this.#group, index + 1);
      // Icon and name come from the row of level 0, so a skill that is not yet activated can be
      // shown as well.
      const [first] = store().skillCfg[this.#group]?.[index + 1] ?? [];
      item.setData({ headImg: first?.icon ?? '', lv: skill?.value, activeImg: !skill });
      label.text = first?.name;
    }
  }

  #resetMansions(): void {
    if (store().getLunarMasionData(this.#group)?.starList.length) store().CS_23605(this.#group, ALL_MANSIONS);
    else ViewMgr.gInst().showTips('没有可重置的星宿');
  }

  #resetSkill(place: number): void {
    const skill = store().getSkill(this.#group, place);
    // The key is the row of the current level, and the server finds the skill from it.
    if (skill) store().CS_23605(this.#group, skill.key);
    else ViewMgr.gInst().showTips('未激活技能不能重置');
  }
}
