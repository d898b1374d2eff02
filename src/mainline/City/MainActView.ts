/*
 * Turns the list of running systems into icons, one for each id that has a place here, and keeps
 * them in #icons. Opening the view and hearing of new or ended activities all lead to #build,
 * which removes, adds, fills and places the icons and then tells their times at once. From then on
 * a clock runs #countDown every second, and #tell decides who hears the seconds left: a small
 * icon, the large one or the fine countdown. The bubble of the first recharge takes room from the
 * middle icons, so showing or hiding it places them again.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import { EverySecond } from '@/core/time/EverySecond';
import { ServerTime } from '@/core/time/ServerTime';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { fishPeriod } from '@/minigames/NorthFish/fishPeriod';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as City from './City.pkg';
import { FineCountdown } from './FineCountdown';
import { isGreat } from './greatEvents';
import { unlimitedSecondsLeft } from './limitedDraws';
import { MainActIcon } from './MainActIcon';
import { lineOf, placeColumn, placeInTheSky, placeLines } from './placeIcons';

const { kaifu_qingdian, north_fish_main, first_charge, TianMingQianChou } = UIConstEnum;

/**
 * A row whose `weizhi` is not listed here gets no icon, as #showIcon then finds no area.
 */
const AREAS: Readonly<Record<number, 'leftGroup' | 'rightGroup' | 'middleGroup' | 'leftBottomGroup'>> = {
  [MAIN_TYPE.LEFTUP_TYPE]: 'leftGroup',
  [MAIN_TYPE.RIGHTUP_TYPE]: 'rightGroup',
  [MAIN_TYPE.MIDDLE]: 'middleGroup',
  [MAIN_TYPE.LEFTUP_BOTTOM_0]: 'leftBottomGroup',
};

/** They begin anew with the game's day. */
const DAILY: readonly number[] = [UIConstEnum.daily_deals, UIConstEnum.transfer_enter];
/** Their end is not announced. */
const UNANNOUNCED: readonly number[] = [UIConstEnum.FiveQianChou, UIConstEnum.ShanCeFanLi_QuDao];
/**
 * Their icons keep the empty time that #showIcon gives them.
 */
const TIMELESS: readonly number[] = [UIConstEnum.ChongZhiPaiHang, UIConstEnum.questionSurvey];
/** The entries of the chaos pets, which have a pop-up of their own. */
const CHAOS = { first: UIConstEnum.hunduan_act, last: UIConstEnum.hunduan_act5 };
/** The bubble begins so far above its icon. */
const BUBBLE_RISE = 70;

/** What is going on in the city: an icon for each running activity, and a large one for the great events. */
export class MainActView extends component<typeof City.MainBtnView>('City', 'MainBtnView') {
  readonly #icons = new Map<number, MainActIcon>();
  /**
   * The icon is looked up at each call, since it may have been removed while the count went on. An
   * empty text brings the plain time back.
   */
  readonly #unlimitedDraws = new FineCountdown((text) => {
    this.#icons.get(TianMingQianChou)?.setWuxianChouTime(text, text !== '');
  });
  readonly #everySecond = new EverySecond(() => this.#countDown());

  override onConstruct(): void {
    // Registered once for the life of the view, unlike the messages in #listen, which come and go
    // with the city.
    this.FirstRechargeTips.closeBtn.on(UIEvent.CLICK, this.#hideBubble, this);
  }

  open(): void {
    this.#listen(true);
    // This comes before #build, which would otherwise keep room for a bubble left from the last
    // visit.
    this.FirstRechargeTips.visible = false;
    this.#build();
    // The city can be opened while it is shown.
    this.#everySecond.start();
  }

  close(): void {
    this.#listen(false);
    this.#everySecond.stop();
    // The fine countdown has a schedule of its own, so stopping the clock above does not end it; 0
    // does.
    this.#unlimitedDraws.follow(0);
  }

  #listen(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.add_city_icon_list, this.#hearOfNew, this);
    control.register(on, MsgType.delete_city_icon_list, this.#hearOfEnded, this);
    control.register(on, MsgType.first_charge_tips, this.#showBubble, this);
    control.register(on, MsgType.first_charge_close, this.#hideBubble, this);
  }

  #hearOfNew(records: readonly unknown[]): void {
    if (records.length) this.#build();
  }

  #hearOfEnded(ids: readonly number[]): void {
    // Ids without an icon are dropped first, so they neither close screens nor cause a new build.
    const shown = ids.filter((id) => this.#icons.has(id));
    shown.forEach(closeScreens);
    if (shown.length) this.#build();
  }

  /** Icons stay as long as what they stand for: the server tells of one after the other. */
  #build(): void {
    const systems = CustomActCtrl.gInst().all_cfgID;
    // A Map may lose the current key while its keys are walked; the remaining ones still get their
    // turn.
    for (const id of this.#icons.keys()) if (!systems.includes(id)) this.#removeIcon(id);
    // Hidden first, so that it stays away when the loop below meets no great event.
    this.bigAct.visible = false;
    for (const id of systems) this.#showIcon(id);
    layGround(this.leftBg, placeColumn(this.leftGroup));
    layGround(this.rightBg, placeColumn(this.rightGroup));
    this.#placeLines();
    placeInTheSky(this.leftBottomGroup);
    // #showIcon has emptied the times; they are filled again here instead of with the next second.
    this.#countDown();
  }

  #showIcon(id: number): void {
    const row = FuncOpenCtrl.gInst().getCfgById(id);
    const area = AREAS[row?.weizhi ?? 0];
    if (!row || !area) return;
    // A great event goes on to get an icon of its own as well. #countDown passes over ids that are
    // not in #icons, so without it the large icon would never be told a time.
    if (isGreat(id)) this.bigAct.setData();
    const icon = this.#icons.get(id) ?? this[area].addChild(MainActIcon.createInstance());
    icon.setData(row);
    icon.setTime('');
    this.#icons.set(id, icon);
  }

  #removeIcon(id: number): void {
    this.#icons.get(id)?.dispose();
    this.#icons.delete(id);
  }

  /** An entry that ends here takes its icon away. */
  #countDown(): void {
    // The loop runs over a sorted copy because #tell can delete a city icon on the way.
    const records = [...CustomActCtrl.gInst().cityIconData].sort(([a], [b]) => a - b);
    for (const [id, { endTime }] of records) {
      // An end of 0 means there is nothing to count, and the icon's time stays empty.
      if (endTime && this.#icons.has(id)) this.#tell(id, endTime - ServerTime.gInst().serverTime);
    }
  }

  /**
   * The order of the cases matters. The first recharge with 10 seconds left passes through all of
   * them without being told a time, and at -1 it hides its bubble. An unannounced entry shows its
   * time until 0 and is then deleted, while a daily one counts to DateUtil's target instead of its
   * own end.
   */
  #tell(id: number, seconds: number): void {
    if (id === kaifu_qingdian) this.bigAct.setTime(textOf(leftOf(UIConstEnum.seven_day, 1) ?? seconds));
    else if (id === north_fish_main)
      this.bigAct.setTimeNorthFish(textOf(leftOf(UIConstEnum.north_fish, fishPeriod()) ?? seconds));
    else if (id === first_charge && seconds < 0) this.#hideBubble();
    else if (UNANNOUNCED.includes(id) && seconds <= 0) CustomActCtrl.gInst().deleteCityIcon(id);
    else if (id !== first_charge && !TIMELESS.includes(id))
      this.#icons.get(id)?.setTime(textOf(DAILY.includes(id) ? DateUtil.getSecondsTarget() : seconds));
    // This stands outside the chain because the draws are told both times; the icon's qianchouCtrl
    // decides which is seen.
    if (id === TianMingQianChou) this.#unlimitedDraws.follow(unlimitedSecondsLeft());
  }

  #showBubble(): void {
    const icon = this.#icons.get(first_charge);
    // Without a controller the answer is undefined, which counts as not everything being bought.
    const isAllBought = findInstance('FirstRechargeCtrl')?.checkALlBuy();
    this.FirstRechargeTips.visible = Boolean(icon) && !isAllBought;
    if (!icon || isAllBought) return;
    // The icon's y is relative to its group, so the group's own y is added: an icon at 110 puts
    // the bubble 40 below the group's top.
    this.FirstRechargeTips.y = this.leftGroup.y + icon.y - BUBBLE_RISE;
    this.FirstRechargeTips.setData();
    this.#placeLines();
  }

  #hideBubble(): void {
    this.FirstRechargeTips.visible = false;
    this.#placeLines();
  }

  #placeLines(): void {
    const icon = this.#icons.get(first_charge);
    // Only a visible bubble keeps its line free; otherwise the middle icons may use every line.
    const hasBubble = icon && this.FirstRechargeTips.visible;
    placeLines(this.middleGroup, hasBubble ? lineOf(icon) : undefined);
  }
}

/** The haze behind a column ends a little below its last icon. */
function layGround(ground: UIObject, icons: number): void {
  ground.visible = icons > 0;
  // Each icon takes 110 and the rest is the margin, so three icons give 3 × 110 + 30 = 360.
  ground.height = icons * 110 + 30;
}

const textOf = (seconds: number) => DateUtil.formatUsedTime2(seconds);

/** What is left of a system's first activity, if it is of that period. */
function leftOf(system: number, period: number | undefined): number | undefined {
  const [first] = CustomActCtrl.gInst().getActVoBySysId(system);
  // For another period, or without an activity, the result is undefined and #tell falls back to
  // the record's own seconds; a remainder of 0 is kept as 0.
  return first?.qishu === period ? first?.surTime : undefined;
}

function closeScreens(id: number): void {
  ViewMgr.gInst().closeOpenedAs(id);
  // Both ends of the range belong to it, so the ids from first to last must all be chaos pets.
  if (id >= CHAOS.first && id <= CHAOS.last) ViewMgr.close(UIConstEnum.hundun_zhaohuan_tips);
}
