/*
 * Shows a skill at its present level beside the next one and sends the request to raise it. open
 * notes which skill is meant and its level, and #draw fills both sides from the rows of that
 * skill. Later lunarMasion messages go through #follow, which compares the store's level with the
 * noted one before it draws again. What #drawCost puts into c1 and the button's notice is read
 * back by #raise, so drawing has to come before a tap.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SkillOwner } from '@/ui/widgets/growth/skillDetails';
import type * as LunarMasion from './LunarMasion.pkg';
import { LunarMasionCtrl } from './LunarMasionCtrl';

interface Opening {
  readonly type: number;
  readonly xuhao: number;
}

const [ENOUGH, SHORT] = ['#FFF38B', '#FF1C1C'];
const GROWN = 222;

const store = () => LunarMasionCtrl.gInst();

/** Raises a skill of a group, whose star power has to suffice. */
@OrvaneViewReg(UIConstEnum.LunarMasion_skill, LayerType.tipsLayer)
export class LunarMasionSkillView extends component<typeof LunarMasion.LunarMasionSkillView>(
  'LunarMasion',
  'LunarMasionSkillView',
) {
  static readonly uiRes = ['Fabao'];
  #skill: Opening = { type: 0, xuhao: 0 };
  /**
   * The level last drawn, kept apart from the store's so that #follow can tell a rise from any
   * other change.
   */
  #level = 0;

  override onConstruct(): void {
    for (const item of [this.leftSkillItem, this.rightSkillItem]) item.onClick(this.#explain, this);
    this.costBtn.onClick(this.#raise, this);
  }

  open(skill: Opening): void {
    this.#skill = skill;
    this.#level = this.#reached;
    this.#draw();
  }

  close(): void {
    this.leftSkillItem.effComp.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.lunarMasion, this.#follow, this);
  }

  /**
   * The index is the level: row 0 stands for a skill that isn't activated yet. An unknown skill
   * gives an empty list, and #draw then leaves the view as it is.
   */
  get #levels(): readonly Row<'xxjn_260'>[] {
    return store().skillCfg[this.#skill.type]?.[this.#skill.xuhao] ?? [];
  }

  get #reached(): number {
    return store().getSkillLv(this.#skill.type, this.#skill.xuhao);
  }

  #follow(): void {
    // Has to be compared before #level is overwritten. A level that fell, as after a reset, plays
    // nothing.
    if (this.#reached > this.#level) this.leftSkillItem.effComp.setUIEff(GROWN, false);
    this.#level = this.#reached;
    this.#draw();
  }

  #draw(): void {
    const level = this.#level;
    const now = this.#levels[level];
    if (!now) return;
    const next = this.#levels[level + 1];
    // At the highest level the right side is filled from the present row, so write always gets a
    // row; c2 hides the right ring then.
    const later = next ?? now;
    this.baseBg.title = now.name;
    this.leftSkillItem.setData({ headImg: now.icon, lv: level, activeImg: !level });
    this.rightSkillItem.setData({ headImg: later.icon, lv: later.level });
    write([this.attr1, this.attr2, this.attr3, this.attr4], now);
    write([this.attr1_1, this.attr2_2, this.attr3_3, this.attr4_4], later);
    this.activelb.visible = !level;
    this.leftdesLb.text = now.describe;
    this.rightdesLb.text = later.describe;
    this.c2.selectedPage = next ? 'growing' : 'highest';
    // What the next level needs stands in the row of the present one: at level 1 it is row 1 that
    // asks for 120.
    this.bottonDesLb.text = next ? `星力>=${now.xl}可升级` : '已达最高级';
    if (next) this.#drawCost(now);
  }

  #drawCost({ reduce, xl }: Row<'xxjn_260'>): void {
    const { type, xuhao } = this.#skill;
    const cost = CommonUtils.makeItemListArr(reduce);
    const [first] = cost;
    this.list.show(cost, (cell, item) => cell.setData(item));
    this.c1.selectedPage = store().getXingli(type) >= xl ? 'enough' : 'short';
    this.costBtn.checkNotice = store().canRaiseSkill(type, xuhao);
    // A level without a cost leaves costLb untouched.
    if (!first) return;
    // The number is that of the first item, but the colour judges the whole cost: it can be red
    // although the first item suffices.
    const held = HtmlUtil.color(
      CommonUtils.getItemCount(Number(first.id)),
      CommonUtils.checkCost(cost) ? ENOUGH : SHORT,
    );
    this.costLb.text = `${held}/${first.count}`;
  }

  #raise(): void {
    // Costs are paid from the row of the present level too. The defaults stand in when there is no
    // such row.
    const { ID = 0, reduce = [] } = this.#levels[this.#level] ?? {};
    const canPay = CommonUtils.canPay(reduce);
    // Missing star power is told before missing items. If both suffice but the store still refused
    // the raise when last drawn, the tap does nothing.
    if (this.c1.selectedPage === 'short') ViewMgr.gInst().showTips('星力不足');
    else if (!canPay) ViewMgr.gInst().showTips('道具不足');
    else if (this.costBtn.checkNotice) store().CS_23603(ID);
  }

  #explain(): void {
    const { type, xuhao } = this.#skill;
    ViewMgr.open(UIConstEnum.fabao_skill_detail, { type: SkillOwner.Constellation, id: type, xuhao });
  }
}

/**
 * Goes by position, not by attribute id: the first label gets the value of the first pair. The
 * rows therefore have to list life, attack, armour and ward in the order of the layout; a pair
 * that is absent reads 0.
 */
function write(labels: readonly { text: string | number }[], { attr }: Row<'xxjn_260'>): void {
  for (const [index, label] of labels.entries()) label.text = attr[index]?.[1] ?? 0;
}
