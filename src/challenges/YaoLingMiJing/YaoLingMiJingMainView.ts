/*
 * Shows one realm at a time with its tabs, its four spirits, and the rewards and costs of the
 * selected spirit. The realm number and the chosen spirit are the view's own state; levels and
 * stamina are read from the Vo at each draw. Updates from the server redraw the spirits, and a
 * choice lasts only as long as realm and levels stay the same. A challenge goes through the
 * formation screen, while a sweep is sent at once.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { buyStamina } from './buyStamina';
import { RealmPass } from './RealmPass';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

const { yaoLingMiJing_Main, yaoLingMiJing_ZhanLing, yaoLingMiJing_Task } = UIConstEnum;
const COST = 215_503;
/**
 * Matches no row, so the lookups by realm find nothing and the list of spirits is empty.
 */
const NONE = -1;
const FIRST_LEVEL = 1;

/** The realms, each open on some days, and the four spirits of the chosen one. */
@OrvaneViewReg(yaoLingMiJing_Main)
export class YaoLingMiJingMainView extends component<typeof YaoLingMiJing.YaoLingMiJingMainView>(
  'YaoLingMiJing',
  'YaoLingMiJingMainView',
) {
  #type = NONE;
  /** The spirit of the lowest level, after each fight again; until then the player's choice holds. */
  readonly #chosen = new Choice(
    this,
    () => ({ spirit: this.#weakest, state: this.#state }),
    ({ state }) => state === this.#state,
  );

  override onConstruct(): void {
    CommonManager.setBg(this.baseBg, yaoLingMiJing_Main);
    for (const [index, seat] of this.#seats.entries()) seat.onClick(() => this.#choose(index));
    // The realm is read when the box is tapped, not when the view is built, so it follows the
    // tabs.
    this.com_box.onClick(() => ViewMgr.open(yaoLingMiJing_Task, this.#type));
    this.btn_tiaozhan.onClick(this.#challenge, this);
    this.btn_saodang.onClick(() => YaoLingMiJingCtrl.gInst().CS_24211(this.#spirit));
    this.btn_zhanling.onClick(() => ViewMgr.open(yaoLingMiJing_ZhanLing, RealmPass.Card));
    this.btn_yaolin.onClick(() => ViewMgr.open(yaoLingMiJing_ZhanLing, RealmPass.Power));
    this.btn_help.onClick(() => RuleView.showRule(yaoLingMiJing_Main));
  }

  /** A realm that is open today goes before the one that is asked for. */
  open(type = NONE): void {
    const realms = Object.values(Config.ylmjlx_271);
    // One search in table order takes whichever comes first, the realm asked for or one that is
    // open. With realm 2 open, asking for 3 gives 2, but asking for 1 gives 1.
    const first = realms.find(({ bh, kq }) => bh === type || isOpenToday(kq));
    this.#type = first?.bh ?? NONE;
    this.#drawTabs();
    this.#draw();
  }

  /** Each realm is open on some weekdays. */
  refresh(): void {
    // The day can change while the view is open. Once the shown realm is closed, open starts over
    // without a wish and finds one for the new day.
    if (!isOpenToday(Config.ylmjlx_271[this.#type]?.kq ?? [])) {
      this.open();
      return;
    }
    this.#drawTabs();
    this.#draw();
  }

  registerEvent(on: boolean): void {
    // Only the spirits are drawn again, since the tabs depend on the day and the selected realm
    // and not on the message.
    GameWorld.control.register(on, MsgType.yaolingmijing_update, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.yaoLingMiJing_mjzl_Red, this.btn_zhanling.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.yaoLingMiJing_ylzl_Red, this.btn_yaolin.redImg);
  }

  get #seats() {
    // In the order of the realm's spirits: the index of a seat is the index of its spirit.
    return [this.com_guai0, this.com_guai1, this.com_guai2, this.com_guai3];
  }

  #turn(type: number): void {
    if (type === this.#type) return;
    if (!isOpenToday(rowIn(Config.ylmjlx_271, type).kq)) {
      ViewMgr.gInst().showTips('当前未开启');
      return;
    }
    this.#type = type;
    // The choice belonged to the realm just left, so it goes before anything is drawn for the new
    // one.
    this.#chosen.forget();
    this.#drawTabs();
    this.#draw();
  }

  #drawTabs(): void {
    const realms = Object.values(Config.ylmjlx_271);
    this.list_table.show(realms, (tab, realm) => {
      tab.setData(realm, isOpenToday(realm.kq));
      tab.selected = realm.bh === this.#type;
      tab.onClick(() => this.#turn(realm.bh));
    });
  }

  get #spirits(): readonly number[] {
    return Config.ylmjlx_271[this.#type]?.dyyl ?? [];
  }

  get #levels(): number[] {
    return this.#spirits.map((spirit) => YaoLingMiJingVo.gInst().getGuaiLv(this.#type, spirit));
  }

  get #state(): string {
    // Realm 1 with levels 3, 1, 1 and 1 gives "1,3,1,1,1". A win changes the text, the stored
    // choice no longer matches, and the weakest spirit is selected instead.
    return String([this.#type, this.#levels]);
  }

  get #weakest(): number {
    // The first of equals wins: levels 3, 1, 1 and 1 select the second spirit. Without spirits the
    // index is -1, and 1 stands in.
    return this.#spirits[this.#levels.indexOf(Math.min(...this.#levels))] ?? 1;
  }

  get #spirit(): number {
    return this.#chosen.value.spirit;
  }

  #choose(index: number): void {
    // The state is kept with the spirit, so the choice lapses by itself as soon as a level
    // changes.
    this.#chosen.value = { spirit: this.#spirits[index] ?? 1, state: this.#state };
    this.#draw();
  }

  #draw(): void {
    // Without a realm there is no spirit whose row the lines below could read.
    if (!this.#spirits.length) return;
    this.com_box.setData(this.#type);
    fillParts(this.#seats, this.#spirits, (seat, spirit) => {
      seat.setData(this.#type, spirit);
      seat.selected = spirit === this.#spirit;
    });
    this.#drawSpirit();
  }

  #drawSpirit(): void {
    const realms = YaoLingMiJingVo.gInst();
    const { head, name } = rowIn(Config.yllx_268, this.#spirit);
    // A spirit that the server hasn't told of has level 0, for which the rewards of level 1 are
    // shown.
    const level = Math.max(FIRST_LEVEL, realms.getGuaiLv(this.#type, this.#spirit));
    const { reward1 = [], reward2 = [] } = realms.getFBCfgMap(this.#spirit, level);
    CommonManager.setYaoLingIcon(this.com_head, head);
    this.txt_yaolingName.text = name;
    // Each slot holds one item, so only the first of the rewards is shown.
    this.com_saodangreward.com_reward.setData(CommonUtils.makeItemListArr(reward1)[0]);
    this.com_shoutongreward.com_reward.setData(CommonUtils.makeItemListArr(reward2)[0]);
    this.#drawCosts();
    // At level 1 nothing has been beaten, so neither the sweep nor its cost is shown; from level 2
    // on both are.
    this.btn_saodang.visible = this.cost_shangyiceng.visible = level > FIRST_LEVEL;
    this.btn_saodang.checkNotice = realms.canSweep(this.#type, [this.#spirit]);
  }

  /** Stamina doesn't lie in the bag. */
  #drawCosts(): void {
    const [cost] = CommonUtils.getConstItems(COST);
    if (!cost) return;
    for (const label of [this.cost_tiaozhan, this.cost_shangyiceng]) {
      label.setData(cost);
      // Comes after setData so that the label ends up with the stamina from the Vo against the
      // cost, such as 6/1.
      label.setLb(YaoLingMiJingVo.gInst().getPower(), cost.count);
    }
  }

  #challenge(): void {
    // Without stamina the offer to buy some takes the place of the formation.
    if (!YaoLingMiJingVo.gInst().getPower()) {
      buyStamina();
      return;
    }
    // The realm in agrs is what the camp panel reads to find its row; key is the spirit to be
    // fought.
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.yaolingMijing,
      agrs: this.#type,
      key: this.#spirit,
      deploymentStatus: BuzhenViewState.attack,
      multiPageName: 'YaoLingMiJingBuZhenCom',
    });
  }
}

function isOpenToday(days: Row<'ylmjlx_271'>['kq']): boolean {
  // Goes by the server's time, so a device with a wrong clock doesn't open another realm.
  return days.includes(DateUtil.getWeekdayCustomNumber(ServerTime.gInst().serverTime));
}
