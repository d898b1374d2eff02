/*
 * Draws the runes, the awakening, the star or the level of the selected form, and sends the
 * requests that raise it. The form and the page are both read from FaxiangCtrl at each draw, so
 * the store must be set before a redraw. The rune page fills its four slots, while the other three
 * share one drawing of a step with its attributes, skills and price. Requests change nothing here:
 * the view draws again when a message tells of new values. The arrows move the selection itself
 * and redraw at once.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SkillOwner } from '@/ui/widgets/growth/skillDetails';
import { Constant } from './constants';
import type * as Faxiang from './Faxiang.pkg';
import { mostLevel, mostStars } from './FaxiangBook';
import { FaxiangCtrl } from './FaxiangCtrl';
import type { FaxiangEntry } from './FaxiangEntry';
import { SkillMode } from './FaxiangSkillItem';
import { drawForm, neighbourOf, shownForm } from './shownForms';

/** In the order of the tabs. */
enum Page {
  /**
   * Starts at 1 because tab 0 of the upgrade screen belongs to the assisting pets.
   */
  Runes = 1,
  Awakening,
  Star,
  Level,
}

/** A step of growing: what the form has by it, and the price of the next one. */
interface Step {
  readonly cost: GoodsList;
  readonly attr: AttributeList;
  readonly tips2?: string;
}

const store = () => FaxiangCtrl.gInst();

/** Runes, awakening, star and level of a law form: one page whose tab the upgrade screen turns. */
export class FaxiangUpView extends component<typeof Faxiang.FaxiangUpView>('Faxiang', 'FaxiangUpView') {
  static readonly uiRes = ['Fabao'];

  override onConstruct(): void {
    this.lvBtn.onClick(() => this.#pay((id) => store().CS_10403(id)));
    this.starBtn.onClick(() => this.#pay((id) => store().CS_10405(id)));
    this.juexingBtn.onClick(this.#awaken, this);
    this.hechengBtn.onClick(() => ViewMgr.open(UIConstEnum.faxiang_hecheng));
    this.xiangqianBtn.onClick(this.#fillOrEmpty, this);
    this.detailBtn.onClick(() => store().CS_10423(store().selectFxId));
    this.leftBtn.onClick(() => this.#step(-1));
    this.rightBtn.onClick(() => this.#step(1));
    for (const skill of [this.leftStarskillItem, this.rightStarskillItem]) skill.onClick(explainSkill);
    this.#slots.forEach((slot, index) => {
      slot.onClick(() => {
        // Slots are numbered from 1 in the data, so the first button opens position 1.
        ViewMgr.open(UIConstEnum.faxiang_xqSelect, { pos: index + 1, fxid: store().selectFxId });
      });
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    for (const event of [MsgType.faxian_up, MsgType.msg_bag_item_update, MsgType.update_role_attribute])
      GameWorld.control.register(on, event, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_faxiang_hc, this.hechengBtn.redImg);
  }

  get #slots() {
    return [this.xiangqian1, this.xiangqian2, this.xiangqian3, this.xiangqian4];
  }

  /**
   * Holds a Page as long as one of these four tabs is chosen, since the upgrade screen stores the
   * tab index there.
   */
  get #page(): Page {
    return store().curIndex;
  }

  #draw(): void {
    const entry = shownForm();
    if (!entry) {
      console.log('没有这个法相');
      return;
    }
    const { cfg, lv } = entry;
    this.tabCtrl.selectedIndex = this.#page;
    this.levelLb.text = `Lv.${lv}`;
    drawForm(this, entry);
    this.lvBtn.checkNotice = store().checkLvRed(cfg.id);
    this.starBtn.checkNotice = store().checkStarRed(cfg.id);
    this.juexingBtn.checkNotice = store().checkJieRed(cfg.id);
    if (this.#page === Page.Runes) this.#drawRunes(entry);
    else this.#drawStep(entry);
  }

  #drawRunes({ cfg, lawFromPosDaoInfo }: FaxiangEntry): void {
    // A slot without an entry gives 0, which stands for an empty slot in setData and finds no
    // attributes below.
    const runeIn = (slot: number) => lawFromPosDaoInfo.find(({ pos }) => pos === slot)?.itemId ?? 0;
    this.#slots.forEach((slot, index) => {
      slot.setData(runeIn(index + 1), index + 1);
    });
    // The same check decides in #fillOrEmpty what a click sends, so the title and the deed agree.
    const canFill = store().checkXqRed(cfg.id);
    this.xiangqianBtn.checkNotice = canFill;
    this.xiangqianBtn.title = canFill ? '一键镶嵌' : '一键卸下';
    this.#drawAttributes([1, 2, 3, 4].flatMap((slot) => Config.fxdw_618[runeIn(slot)]?.attr ?? []));
  }

  #drawStep(entry: FaxiangEntry): void {
    const { cfg, star, jie } = entry;
    const step = this.#stepOf(entry);
    const isFinished = this.#isFinished(entry);
    this.c2.selectedPage = isFinished ? 'finished' : 'growing';
    this.contentlb.text = step?.tips2;
    const mode = this.#page === Page.Awakening ? SkillMode.Awakening : SkillMode.Talent;
    // A finished form has no next step, so both skill cells show the present one. At star 3 of an
    // unfinished form the left shows 3 and the right 4.
    const next = isFinished ? 0 : 1;
    this.leftStarskillItem.setData(mode, cfg.id, star, jie);
    this.rightStarskillItem.setData(mode, cfg.id, star + next, jie + next);
    this.#drawAttributes(step?.attr ?? []);
    // Room for two prices at most: a third item in the cost would not be shown.
    const [first, second] = CommonUtils.makeItemListArr(step?.cost ?? []);
    this.c1.selectedPage = second ? 'two' : 'one';
    if (first) this.cost1.setData(first);
    if (second) this.cost2.setData(second);
  }

  #drawAttributes(values: AttributeList): void {
    // An attribute that is not in the list shows 0, so no number of the form drawn before stays
    // behind.
    const amount = (id: number) => values.find(([attribute]) => attribute === id)?.[1] ?? 0;
    this.lb101.text = amount(101);
    this.lb102.text = amount(102);
    this.lb103.text = amount(103);
    this.lb104.text = amount(104);
  }

  /**
   * Tells by the page which value counts. Only the last awakening step depends on the form; the
   * limits of level and star are the same for all.
   */
  #isFinished({ cfg, lv, star, jie }: FaxiangEntry): boolean {
    if (this.#page === Page.Level) return lv >= mostLevel();
    if (this.#page === Page.Star) return star >= mostStars();
    return jie >= store().getMaxJuexing(cfg.id);
  }

  /** Where the form stands on the way of this page. */
  #stepOf({ cfg, lv, star, jie }: FaxiangEntry): Step | undefined {
    // Levels count from 1 and the rows from 0, so level 1 reads row 0. Star and awakening start at
    // 0 and are used as they are.
    if (this.#page === Page.Level) return store().lvCfg.get(cfg.pz)?.[lv - 1];
    if (this.#page === Page.Star) return store().starCfg.get(cfg.id)?.[star];
    return store().jieCfg.get(cfg.id)?.[jie];
  }

  /**
   * The star is checked before the price, so a form with too few stars gets the hint about stars
   * and not one about items.
   */
  #awaken(): void {
    const needed = CommonUtils.getConstNum(Constant.AwakeningStar);
    if ((shownForm()?.star ?? 0) < needed) ViewMgr.gInst().showTips(`${needed}星以上解锁觉醒功能`);
    else this.#pay((id) => store().CS_10407(id));
  }

  /** Asks for the next step, or tells what is missing for it. */
  #pay(ask: (id: number) => void): void {
    // Looks up the form and its price at the moment of the click, so a button set up once works
    // for whatever form and page are shown then.
    const entry = shownForm();
    const costs = CommonUtils.makeItemListArr((entry && this.#stepOf(entry)?.cost) ?? []);
    if (entry && CommonUtils.checkCost(costs, true)) ask(entry.cfg.id);
  }

  #fillOrEmpty(): void {
    const id = store().selectFxId;
    // Fills the slots while the check finds something to inlay, and otherwise takes the runes out.
    if (store().checkXqRed(id)) store().CS_10415(id);
    else store().CS_10417(id);
  }

  #step(by: 1 | -1): void {
    const next = neighbourOf(store().selectFxId, by);
    // No neighbour on that side leaves the page as it is.
    if (!next) return;
    // The neighbour may have no awakening steps, and then this page has nothing to show for it.
    // Opening the upgrade screen anew puts it on the level tab.
    const isLost = this.#page === Page.Awakening && !store().jieCfg.has(next.cfg.id);
    if (isLost) {
      ViewMgr.open(UIConstEnum.faxiang_up, next.cfg.id);
      return;
    }
    // The selection must change before the draw, which reads it back through shownForm.
    store().selectFxId = next.cfg.id;
    this.#draw();
    store().updateTablist();
  }
}

function explainSkill(): void {
  ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: store().selectFxId, type: SkillOwner.LawForm });
}
