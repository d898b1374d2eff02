/*
 * Runs the main screen: one group of mansions at a time, its two skills, its star power and the
 * ways into the popups. The tab index in c1 decides what is shown, and the group, beast and bar
 * limit are all looked up by it. #turn loads and sorts a group; #draw, which also answers
 * lunarMasion messages, reads the same mansions again in the same order. Comparing them with those
 * drawn before tells which gained a star.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { STAR_DUST } from './constellations';
import type * as LunarMasion from './LunarMasion.pkg';
import { LunarMasionCtrl } from './LunarMasionCtrl';
import { type Mansion, mansionOf, mansionsOf, Stage } from './mansions';

/** The groups and their beasts, by the places of their tabs. */
const GROUPS = [4, 3, 2, 1];
/**
 * Goes by tab like GROUPS, so the two have to be reordered together, along with the pages of c1 in
 * the layout.
 */
const BEASTS = [404240, 304060, 404120, 404090];
/**
 * The last tab, which is group 1.
 */
const FIRST_SHOWN = 3;
const SKILLS = [1, 2] as const;
const MOST_POWER = 214202;
const GROWN = 141;
const [ENOUGH, SHORT] = ['#7FFF5D', '#FF1C1C'];

const store = () => LunarMasionCtrl.gInst();

/** The night sky with its four beasts, whose mansions the player lights. */
@OrvaneViewReg(UIConstEnum.LunarMasion)
export class LunarMasionView extends component<typeof LunarMasion.LunarMasionView>(
  'LunarMasion',
  'LunarMasionView',
) {
  static readonly uiRes = ['Fabao'];
  /** As they were last drawn. They keep their places while one looks: a second tap means the same mansion. */
  #mansions: readonly Mansion[] = [];

  override onConstruct(): void {
    this.baseBg.setData(GROUPS.map((group) => `${UIConstEnum.LunarMasion}_${group}`));
    this.baseBg.tabList.selection.follow(this.c1);
    this.baseBg.tabList.on(UIEvent.CLICK_ITEM, this.#turn, this);
    for (const place of SKILLS)
      this.#skill(place).onClick(() => {
        // The group is read at the tap, so the popup gets the tab shown then, not the one shown
        // when the handler was set.
        ViewMgr.open(UIConstEnum.LunarMasion_skill, { type: this.#group, xuhao: place });
      });
    this.czBtn.onClick(() => ViewMgr.open(UIConstEnum.LunarMasion_chongzhi, this.#group));
    this.checkBtn.onClick(() => store().CS_23607(this.#group));
    this.towerBtn.onClick(() => ViewMgr.open(UIConstEnum.SixiangTa_MainView));
  }

  open(): void {
    this.dust.showMoney(STAR_DUST);
    // Comes before #turn, which takes the tab from c1. #turn is called by hand because it is
    // otherwise bound to taps on the tabs.
    this.c1.selectedIndex = FIRST_SHOWN;
    this.#turn();
  }

  /** What has grown meanwhile doesn't shine. */
  refresh(): void {
    // Brings the stars up to date first, so that #draw finds no difference and plays no effect.
    this.#mansions = this.#mansions.map(({ cfg }) => mansionOf(cfg));
    this.#draw();
  }

  #draw(): void {
    const before = this.#mansions;
    // Keeps the order instead of sorting by stage again. A mansion that runs out of materials
    // after a tap stays in its row until the tab is turned.
    this.#mansions = before.map(({ cfg }) => mansionOf(cfg));
    // Matches by index, which works because the order was kept. A star lost in a reset doesn't
    // count as growth.
    const grown = this.#mansions.filter(({ star }, index) => star > (before[index]?.star ?? 0));
    // The limit is picked by tab, not by group number: tab 0 is group 4.
    this.bar.max = CommonUtils.getConstCfg(MOST_POWER)?.other[0]?.[this.c1.selectedIndex] ?? 0;
    this.bar.value = store().getXingli(this.#group);
    for (const place of SKILLS) this.#drawSkill(place);
    // includes compares objects, so grown has to be filtered from the very list that is shown.
    this.list.show(this.#mansions, (row, mansion) => row.setData(mansion, grown.includes(mansion)));
    if (grown.length) this.effComp.setUIEff(GROWN, false);
    this.#drawDots();
  }

  close(): void {
    this.spineComp.clearData();
    this.effComp.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.lunarMasion, this.#draw, this);
  }

  get #group(): number {
    return GROUPS[this.c1.selectedIndex] ?? 0;
  }

  #skill(place: (typeof SKILLS)[number]) {
    return this[`skillItem${place}` as const];
  }

  #turn(): void {
    const tab = this.c1.selectedIndex;
    CommonManager.setBg(this.baseBg.bg, `lunarMasionBg_${tab + 1}`);
    this.spineComp.setLiHui({ id: BEASTS[tab] ?? 0 });
    // Replaced before #draw, so the new group is compared with itself and turning a tab lights
    // nothing up.
    this.#mansions = mansionsOf(this.#group);
    this.#draw();
    this.list.scroll.toStart();
  }

  /** Its picture changes a level late. */
  #drawSkill(place: (typeof SKILLS)[number]): void {
    const item = this.#skill(place);
    const levels = store().skillCfg[this.#group]?.[place] ?? [];
    const lv = store().getSkillLv(this.#group, place);
    // Past the end of the table this is 0, which hides the star power label.
    const starPower = levels[lv]?.xl ?? 0;
    // Levels 0 and 1 both show the icon of row 0, level 2 that of row 1.
    item.setData({
      headImg: levels[Math.max(0, lv - 1)]?.icon ?? '',
      lv,
      starPower,
      activeImg: !store().getSkill(this.#group, place),
    });
    item.needXingliLb1.color = starPower > store().getXingli(this.#group) ? SHORT : ENOUGH;
    item.redImg.visible = store().canRaiseSkill(this.#group, place);
  }

  #drawDots(): void {
    // Goes through all groups, not just the shown one: sand is shared, so spending it here can
    // change the dots of other tabs.
    for (const [index, group] of GROUPS.entries()) {
      const canGrow = mansionsOf(group).some(({ stage }) => stage === Stage.Ready || stage === Stage.Growing);
      const tab = this.baseBg.tabList.rowAt(index);
      if (tab) tab.checkNotice = canGrow || SKILLS.some((place) => store().canRaiseSkill(group, place));
    }
  }
}
