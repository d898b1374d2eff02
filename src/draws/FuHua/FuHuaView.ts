/*
 * Lets the player hatch eggs of three kinds, the third split by camp, and shows prices, free eggs,
 * points and a timed offer. The page of c1 and the selection in campList together decide #type,
 * from which the table row, the prices and the picture follow. A press goes through #hatch to the
 * server; the answer comes back as an event to #openEgg, which plays the animation or goes
 * directly to reveal. That function opens the cards and announces the completed hatch, on which
 * the amounts are drawn again. Once the page is closed, reveal listens in place of #openEgg.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { TimeLib } from '@/core/time/TimeLib';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { registered } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { Config, type Row } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { hasRoomForPets } from '@/ui/widgets/tooltips/hasRoomForPets';
import { canHatchMany } from './canHatchMany';
import { Constant } from './constants';
import { HatchPayment } from './FuHua.messages';
import type * as FuHua from './FuHua.pkg';
import { fuhuaCtrl } from './fuhuaCtrl';
import { fuhuaVo } from './fuhuaVo';
import { hatchPrice } from './hatchPrice';
import { CAMPS, IncubationTableType, IncubationType } from './IncubationType';
import { requestHatch } from './requestHatch';

/**
 * Adds the class to the typed list of registered classes, so that it can be looked up by name.
 */
declare module '@/layer/classes' {
  interface Classes {
    FuHuaView: typeof FuHuaView;
  }
}

const { Advanced, Friendly, Points } = IncubationType;
const { gaojifuhua, youqingfuhua, zhenyinfuhua, fuhuaYeQian, xinfu_tehui, shop_yishou } = UIConstEnum;
/**
 * The position in this list is used as page index of c1, so the order must agree with
 * IncubationTableType and with #kinds.
 */
const KINDS: readonly unknown[] = [gaojifuhua, youqingfuhua, zhenyinfuhua];
const LEVEL_TO_SKIP = 107001;
const [RULES, CAMP_RULES] = [1301, 1302];
const NEEDED = '{1}';

/** The page on which eggs are hatched, by kind and, for the eggs of camps, by camp. */
@registered
export class FuHuaView extends component<typeof FuHua.FuHuaView>('FuHua', 'FuHuaView') {
  readonly #untilFree = new Countdown((seconds) => {
    const time = `免费倒计时：${TimeLib.formatTime(seconds, true)}`;
    this.txt_mianfeitime.text = StringUtil.formatColorString(time, ColorUtil.GREED1);
  });
  readonly #untilOfferEnds = new Countdown((seconds) => {
    // The group appears with the first tick that has time left and vanishes at 0; where isIosHide
    // applies it stays hidden.
    this.giftGroup.visible = seconds > 0 && !CommonUtils.isIosHide();
    this.xfTimeLb.text = DateUtil.formatUsedTime2(seconds);
  });

  override onConstruct(): void {
    for (const [kind, button] of this.#kinds.entries()) button.onClick(() => this.#choose(kind));
    this.campList.show(CAMPS, (tab, _, index) => {
      // The tabs share the width equally: a list 600 wide with three camps gives each of them 200.
      tab.width = this.campList.width / CAMPS.length;
      tab.setData(index + 1);
    });
    this.campList.on(UIEvent.CLICK_ITEM, this.#drawEgg, this);
    this.btn_fuhua1.onClick(() => this.#hatch(1));
    // The size of the large hatch is read on each click, since it belongs to the row of the kind
    // chosen at that time.
    this.btn_fuhua10.onClick(() => this.#hatch(this.#row.lianchou));
    this.btn_jump.onClick(() => {
      MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.fuhuaJumpAni, this.btn_jump.selected);
    });
    this.btn_gift.onClick(unlessGuided(() => ViewMgr.open(xinfu_tehui)));
    this.btn_shop.onClick(unlessGuided(() => ViewMgr.open(UIConstEnum.shop, shop_yishou)));
    this.btn_jifen.onClick(unlessGuided(lookAtPoints));
    this.help_btn.onClick(
      unlessGuided(() => RuleView.showRule(this.#kind === IncubationTableType.Faction ? CAMP_RULES : RULES)),
    );
  }

  open(data?: unknown): void {
    const kind = KINDS.indexOf(data);
    // Data that names no kind gives -1, which is raised to the first page. The camp is reset as
    // well, and both must be set before refresh, as everything drawn there depends on them.
    this.c1.selectedIndex = Math.max(IncubationTableType.Advanced, kind);
    this.campList.selectedIndex = 0;
    this.jifenGro.visible = this.exchangeGro.visible = !CommonUtils.isIosHide();
    this.txt_qudaoyq.visible = fuhuaVo.gInst().isQudao();
    this.refresh();
  }

  refresh(): void {
    this.#drawEgg();
    this.#drawOffer();
  }

  close(): void {
    this.topItem.close();
    this.nest.rest();
    // Both countdowns would otherwise keep writing into the texts of a closed page.
    this.#untilFree.stop();
    this.#untilOfferEnds.stop();
    ViewMgr.gInst().setTouchBg(true);
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    for (const event of [MsgType.update_role_attribute, MsgType.msg_bag_item_update, MsgType.FuHua_complete])
      control.register(on, event, this.#drawAmounts, this);
    // This registration and the next one switch in opposite directions. A result thus reaches
    // either #openEgg or reveal, and its cards are opened once.
    control.register(on, MsgType.FuHua_gaojiAni_Show, this.#openEgg, this);
    // Who has left before the answer sees what has hatched all the same.
    control.register(!on, MsgType.FuHua_gaojiAni_Show, reveal);
    control.register(on, MsgType.guide, this.touchFuhuaBtnGuide, this);
    const dots = [ReddotEnum.fuhua_gaoji, ReddotEnum.fuhua_youqin, ReddotEnum.fuhua_zhenyin];
    // Buttons and dots are matched by position, so both lists have to keep the order of the kinds.
    for (const [kind, button] of this.#kinds.entries())
      ReddotMgr.registerEvent(on, dots[kind] ?? '', button.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.fuhua_jifen, this.btn_jifen.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.fuhua_zhenyingduihuan, this.btn_shop.redImg);
  }

  /** A press of the tutorial, which gives eggs of the first kind. */
  touchFuhuaBtnGuide(count: number): void {
    // The kind is chosen first because the size of the large hatch is read from its row. If that
    // kind is already shown, #choose changes nothing.
    this.#choose(IncubationTableType.Advanced);
    this.#hatch(count === 1 ? 1 : this.#row.lianchou);
  }

  get #kinds() {
    return [this.btn_sele0, this.btn_sele1, this.btn_sele2];
  }

  get #kind(): IncubationTableType {
    return this.c1.selectedIndex;
  }

  get #type(): IncubationType {
    const camp = CAMPS[this.campList.selectedIndex];
    // The kind picks from the three entries: with the third kind and the second tab selected, the
    // result is CAMPS[1]. Without a selected camp it falls back to Advanced.
    return [Advanced, Friendly, camp][this.#kind] ?? Advanced;
  }

  get #row(): Row<'fuhua_211'> {
    return rowIn(Config.fuhua_211, this.#type);
  }

  #choose(kind: IncubationTableType): void {
    if (kind === this.#kind) return;
    // While camps are locked the player is told why, and the page keeps its present kind.
    if (kind === IncubationTableType.Faction && !FuncOpenCtrl.gInst().isOpen(zhenyinfuhua, true)) return;
    this.c1.selectedIndex = kind;
    this.#drawEgg();
  }

  /**
   * Redraws whatever depends on the kind or the camp. Events that change only numbers call
   * #drawAmounts instead, so they do not set the egg in the nest again.
   */
  #drawEgg(): void {
    this.#kinds.forEach((button, kind) => {
      button.selected = kind === this.#kind;
    });
    CommonManager.setBg(this.bg, `fuhuaBg${this.#kind}`);
    this.nest.setEgg(this.#type);
    this.topItem.setData(fuhuaYeQian, this.#type);
    this.btn_fuhua10.title = `孵化${StringUtil.arabicToChineseNumber(this.#row.lianchou)}次`;
    this.#drawAmounts();
    this.#drawSkip();
  }

  #drawAmounts(): void {
    const [one] = hatchPrice(this.#type, 1).costs;
    const [many] = hatchPrice(this.#type, this.#row.lianchou).costs;
    if (one) this.cost_1.setData(one, NEEDED, true);
    if (many) this.cost_10.setData(many, NEEDED, true);
    // The notice appears on the larger button only, according to whether this kind can be hatched
    // in quantity.
    this.btn_fuhua10.checkNotice = canHatchMany(this.#type);
    this.#drawFree();
    const [points] = CommonUtils.makeItemListArr(rowIn(Config.fuhua_211, Points).dan_huobi);
    if (points) this.txt_jifennum.text = `${CommonUtils.getItemCount(Number(points.id))}/${points.count}`;
    const [essence] = CommonUtils.getConstItems(Constant.Exchange);
    // Ends the method early, so only the exchange bar may stand below this line.
    if (!essence) return;
    this.bar_yishouduihuan.max = essence.count;
    this.bar_yishouduihuan.value = CommonUtils.getItemCount(Number(essence.id));
  }

  #drawFree(): void {
    // Only the first kind has free eggs here; for the others the count is 0, which selects page 1
    // of c2 and starts the countdown.
    const free = this.#type === Advanced ? fuhuaVo.gInst().getInfoByType(Advanced).leftFreeCount : 0;
    this.c2.selectedIndex = free ? 0 : 1;
    this.btn_fuhua1.checkNotice = free === 1;
    if (free) this.#untilFree.stop();
    else this.#untilFree.startUntil(DateUtil.get8Hourse());
  }

  #drawSkip(): void {
    const level = RoleCtrl.gInst().getRoleInfo()?.level ?? 0;
    // Needs both the first kind and the level from the constants. The stored choice is applied to
    // the button even while it is hidden.
    this.btn_jump.visible = this.#type === Advanced && level >= CommonUtils.getConstNum(LEVEL_TO_SKIP);
    this.btn_jump.selected = skipsEggs();
  }

  #drawOffer(): void {
    const [offer] = CustomActCtrl.gInst().getActVoBySysId(xinfu_tehui);
    // Hidden first, because only a tick of the countdown may show it again; without an offer it
    // stays that way.
    this.giftGroup.visible = false;
    if (offer) this.#untilOfferEnds.startUntil(offer.endTime);
    else this.#untilOfferEnds.stop();
  }

  #hatch(count: number): void {
    // An egg that is opening blocks further presses, whichever button or tutorial step they come
    // from.
    if (this.nest.isHatching) return;
    const { leftFreeCount } = fuhuaVo.gInst().getInfoByType(this.#type);
    // Free means one single egg of the first kind with exactly one free egg left. A hatch of ten
    // goes through requestHatch even then. The free egg skips that function, so room for the pet
    // is checked here.
    const isFree = this.#type === Advanced && count === 1 && leftFreeCount === 1;
    if (!isFree) requestHatch(this.#type, count);
    else if (hasRoomForPets(1))
      fuhuaCtrl.gInst().sendFuhua({ type: Advanced, count, costType: HatchPayment.Eggs });
  }

  #openEgg(type: IncubationType): void {
    // The type comes with the answer and not from the page, so a change of tab in the meantime
    // does not alter what is shown. Only the first kind has an egg to open.
    if (skipsEggs() || type !== Advanced) reveal(type);
    else this.nest.hatch(() => reveal(type));
  }
}

function reveal(type: IncubationType): void {
  // The cards are opened before completion is announced, and the announcement follows even if the
  // view puts itself off because of a battle.
  ViewMgr.open(UIConstEnum.fuhuaCard, type);
  GameWorld.control.notify(MsgType.FuHua_complete);
}

function unlessGuided(open: () => void): () => void {
  return () => {
    // Asked at each click and not when the handler is made, so the buttons react again as soon as
    // the forced guide ends.
    if (!GuideCtrl.gInst().isQiangzhi) open();
  };
}

function lookAtPoints(): void {
  fuhuaVo.gInst().rememberLookAtPoints();
  ViewMgr.open(UIConstEnum.fuhuaJifen);
}

function skipsEggs(): boolean {
  // Nothing stored, or anything other than true, means that the animation plays.
  return MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.fuhuaJumpAni) === true;
}
