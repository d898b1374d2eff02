/*
 * Runs the race on the client, from the countdown to the report of the place. Opening builds the
 * racers from the match, then the countdown sets the race going, and from there each frame moves
 * it on and draws it until it is over. A boost changes the speed of the player's own racer, and a
 * timer takes the same amount back. The cooldown runs apart from that, by the time between frames.
 * Finishing and quitting both end in leave, which reports and closes.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { DESIGN, UIRoot } from '@/layer/stage/UIRoot';
import { Clock, type Timer } from '@/layer/time/Clock';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from '../constants';
import type { NorthFishMatchStrut, SC_23874 } from '../NorthFish.messages';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishCtrl } from '../NorthFishCtrl';
import { NorthFishVo } from '../NorthFishVo';
import { showCreatureHead } from '../showCreatureHead';
import { FINISH, Race, type Racer } from './Race';

type Match = Of<typeof SC_23874>;

const BOOST = 214_807;
const COOLDOWN = 214_808;
const SECONDS_TO_START = 3;
/**
 * Sent in place of a rank when the player confirms that they quit.
 */
const LEFT_EARLY = -1;
const LIT = '#7fff5d';
const SHADE = { radius: 71, top: -Math.PI / 2, color: '#0000007d' };

const store = () => NorthFishCtrl.gInst();

/** Three creatures race up the northern sea. Only the player's place matters to the server. */
@OrvaneViewReg(UIConstEnum.north_fish_run_game)
export class NorthFishRunGameView extends component<typeof NorthFish.NorthFishRunGameView>(
  'NorthFish',
  'NorthFishRunGameView',
) {
  /**
   * Set by initData, which must run before anything here draws or boosts.
   */
  #race!: Race;
  #isStarted = false;
  readonly #countdown = new Countdown(
    (seconds) => {
      this.countLb.text = seconds;
    },
    () => this.#start(),
  );
  /** Those that still last. */
  readonly #boosts = new Set<Timer>();
  /** Milliseconds since the latest boost, until the next one is possible. */
  #cooled: number | null = null;
  #frameAt = 0;

  override onConstruct(): void {
    this.course.showTrack(Config.bmrk_264[store().curQs]?.bp ?? '');
    this.bar.max = FINISH;
    this.quitBtn.onClick(askToQuit);
    this.boostBtn.onClick(this.#boost, this);
  }

  open(match: Match): void {
    // Comes before the new race is made: a boost left from an earlier one would otherwise take its
    // speed from the new racer when it runs out.
    this.#stop();
    this.initData(match);
    this.#offerBoost();
    this.c1.selectedPage = 'counting';
    this.#countdown.start(SECONDS_TO_START);
  }

  /** Whatever comes anew, the race goes on. */
  refresh(): void {}

  close(): void {
    this.#stop();
    this.course.clear();
    // The question whether to quit may still be open. Confirmed after the race, it would report an
    // early leave as well.
    ViewMgr.close(UIConstEnum.com_alert);
  }

  registerEvent(on: boolean): void {
    // The price is shown anew when the bag changes.
    GameWorld.control.register(on, MsgType.update_northFish_bag, this.#offerBoost, this);
  }

  initData({ matchList }: Match): void {
    const own = { stage: store().northFishStatue, growth: store().northFishGrowth, player: null };
    // The player has index 1, so the others count from 2.
    const others = matchList.map((match, index) => racerOf(match, index + 2));
    // The player must stay first, as #drawWay and #hurry take the first racer for their own. The
    // height beyond the design is passed as a function, so it is read when asked for and not fixed
    // here.
    this.#race = new Race([racerOf(own, 1), ...others], () => UIRoot.gInst().view.height - DESIGN.height);
    this.course.begin(this.#race);
    this.#drawWay();
    showCreatureHead(this.bar.grip.head, NorthFishVo.gInst().qsAndysByCfg(store().curQs, own.stage));
  }

  override onUpdate(): void {
    const { now } = Clock.gInst();
    // The time is noted in every frame, even without a boost, so that a cooldown grows by single
    // frames. The very first difference counts from 0, but is ignored as nothing cools yet.
    this.updateCricle(now - this.#frameAt);
    this.#frameAt = now;
    if (this.#isStarted) this.#runOn();
  }

  /** A shade grows over the button until the next boost is possible. */
  updateCricle(elapsed: number): void {
    if (this.#cooled === null) return;
    // The table has seconds, #cooled milliseconds: with a cooldown of 10 seconds, 2500 make a
    // share of 0.25 and a quarter of the circle.
    const share = this.#cooled / (1000 * CommonUtils.getConstNum(COOLDOWN));
    const { radius, top, color } = SHADE;
    this.circle.clear();
    // At a full share it becomes null, which allows the next boost, and the cleared circle stays
    // empty.
    this.#cooled = share < 1 ? this.#cooled + elapsed : null;
    if (share < 1) this.circle.sector({ x: 0, y: 0 }, radius, top, top + 2 * Math.PI * share, color);
  }

  #stop(): void {
    this.#isStarted = false;
    this.#countdown.stop();
    for (const boost of this.#boosts) Clock.gInst().cancel(boost);
    this.#boosts.clear();
    this.#cooled = null;
    this.circle.clear();
  }

  #start(): void {
    this.c1.selectedPage = 'racing';
    this.#isStarted = true;
  }

  #runOn(): void {
    this.course.rest(this.#race.run());
    this.course.draw(this.#race);
    this.#drawWay();
    // Stands last, so that the final positions are drawn before the view closes.
    if (this.#race.isOver) leave(this.#race.place);
  }

  #drawWay(): void {
    const [{ curVal }] = this.#race.racers;
    this.bar.value = curVal;
    // The way is rounded down, so 120.7 counts as 120, and past the finish the distance stays at
    // 0.
    this.distanceLb.text = `距离终点还差${HtmlUtil.color(Math.max(0, FINISH - Math.floor(curVal)), LIT)}米`;
  }

  #offerBoost(): void {
    const { speed, seconds } = boostOf();
    const [cost] = CommonUtils.getConstItems(Constant.BoostCost);
    this.boostLb.text = `加速${HtmlUtil.color(`${speed}米/秒`, LIT)},持续${HtmlUtil.color(`${seconds}秒`, LIT)}`;
    if (cost) this.costLb.setData(cost);
  }

  #boost(): void {
    // Compared with null because 0 is a cooldown that has just begun.
    if (this.#cooled !== null) {
      ViewMgr.gInst().showTips('加速处于CD中');
      return;
    }
    const price = CommonUtils.getConstItems(Constant.BoostCost);
    if (!CommonUtils.checkCost(price)) {
      // Where there is more of it lies outside of the race.
      ViewMgr.gInst().showTips(`${price[0]?.cfg?.name}不足`);
      return;
    }
    const { speed, seconds } = boostOf();
    this.#cooled = 0;
    const boost = Clock.gInst().after(1000 * seconds, () => {
      // The timer leaves the set before the speed changes, and joins it before that below, because
      // #hurry picks the page by the set's size. If boosts overlap, their speeds add up and the
      // racer looks boosted until the last one ends.
      this.#boosts.delete(boost);
      this.#hurry(-speed);
    });
    this.#boosts.add(boost);
    this.#hurry(speed);
    store().CS_23875();
  }

  #hurry(by: number): void {
    const [own] = this.#race.racers;
    own.speed += by;
    this.course.racer1.setData(own);
    this.course.racer1.c1.selectedPage = this.#boosts.size ? 'boosted' : 'swimming';
  }
}

function racerOf({ stage, growth, player }: Of<typeof NorthFishMatchStrut>, index: number): Racer {
  // A stage without a row gives an empty model and picture. The speed is worked out from the
  // growth once, here; later boosts only add to it.
  const { model = '', pic = '' } = NorthFishVo.gInst().qsAndysByCfg(store().curQs, stage) ?? {};
  return { index, player, model, pic, speed: store().getSpeed(growth), curVal: 0 };
}

function boostOf(): { speed: number; seconds: number } {
  // The first pair of the row holds speed and seconds. Without it both are 0 and a boost changes
  // nothing.
  const [[speed = 0, seconds = 0] = []] = CommonUtils.getConstCfg(BOOST)?.other ?? [];
  return { speed, seconds };
}

function askToQuit(): void {
  CommonUtils.openComAlert({
    title: '提 示',
    text: '确认退出比赛?\n（中途退出比赛无法获得奖励）',
    onOK: Handler.create(null, () => leave(LEFT_EARLY)),
  });
}

function leave(place: number): void {
  // Closing the view by itself reports nothing, so every way out that should count has to pass
  // through here.
  store().CS_23877(place);
  ViewMgr.close(UIConstEnum.north_fish_run_game);
}
