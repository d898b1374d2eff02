/*
 * Leads a round from the countdown to its end. `open` clears what was left, waits for the map,
 * counts down three seconds and then starts the clock, whose ticks bring the waves and whose end
 * closes the view. A touch holds the stick, and each update passes its direction on to the map.
 * Level, experience and points are not worked out here but come in with the server's message.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from '../constants';
import type * as Faxiang from '../Faxiang.pkg';
import type { SC_10474, WaveInfo } from '../FaxiangGame.messages';
import { SpiritType } from './waves';

const SECONDS_TO_START = 3;
const leave = () => ViewMgr.close(UIConstEnum.faxiang_game_wal);

/** The score game on a map: the hero collects energy and beats monsters, which the server counts. */
@OrvaneViewReg(UIConstEnum.faxiang_game_wal)
export class FaxiangGameWalView extends component<typeof Faxiang.FaxiangGameWalView>(
  'Faxiang',
  'FaxiangGameWalView',
) {
  #waves: readonly WaveInfo[] = [];
  #length = 0;
  readonly #start = new Countdown(
    (seconds) => {
      this.timeCdLb.text = seconds;
    },
    () => this.#play(),
  );
  readonly #clock = new Countdown((seconds) => this.#tick(seconds), leave);

  override onConstruct(): void {
    this.on(UIEvent.TOUCH_BEGIN, this.#hold, this);
    this.on(UIEvent.TOUCH_MOVE, ({ x, y }: UIEvent) => {
      // A move without a hold, such as a touch from before the round, has nothing to pull.
      if (this.stick.isHeld) this.stick.pull({ x, y });
    });
    this.on(UIEvent.TOUCH_END, this.#release, this);
    this.closeBtn.onClick(this.#askToLeave, this);
  }

  open(waves: readonly WaveInfo[] = []): void {
    // Stops both countdowns and empties the map first, so that opening again doesn't leave an
    // older round running beside the new one.
    this.#stop();
    this.#waves = waves;
    this.#length = CommonUtils.getConstNum(Constant.RoundSeconds);
    this.timeLb.text = this.#length;
    this.addLb.text = 0;
    this.c1.selectedPage = 'counting';
    this.timeCdLb.text = '';
    // The countdown waits for the map, so slow loading costs no playing time.
    this.BattleMap.enter(() => this.#start.start(SECONDS_TO_START));
  }

  /** Whatever comes anew, the game goes on. */
  refresh(): void {}

  close(): void {
    this.#stop();
    // The question about leaving is a view of its own and would stay open when time runs out under
    // it.
    ViewMgr.close(UIConstEnum.com_alert);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.faxian_game_Role_back, this.#grow, this);
  }

  override onUpdate(): void {
    // The walk goes by updates and not by touch moves, so a finger held still keeps the hero
    // going.
    if (this.stick.isHeld) this.BattleMap.walk(this.stick.direction);
  }

  #stop(): void {
    this.#start.stop();
    this.#clock.stop();
    this.stick.release();
    this.BattleMap.leave();
  }

  #play(): void {
    this.c1.selectedPage = 'playing';
    this.#clock.start(this.#length);
  }

  #tick(seconds: number): void {
    this.timeLb.text = seconds;
    // With 120 seconds in all and 115 left, 5 have passed, and a row with a time of 5400 ms is
    // due, as it is cut down to 5. The test is for equality, so a wave comes in its own second and
    // not later.
    const passed = this.#length - seconds;
    for (const { id, lqtime, yltime } of Object.values(Config.slsc_618)) {
      if (Math.floor(lqtime / 1000) === passed) this.#bring(id, SpiritType.Energy);
      if (Math.floor(yltime / 1000) === passed) this.#bring(id, SpiritType.Monster);
    }
  }

  #bring(id: number, type: SpiritType): void {
    // The server's waves are matched to the table's rows by id; a row without a wave brings
    // nothing.
    const spirits = this.#waves.find(({ wave }) => wave === id)?.fightSpiritInfo ?? [];
    for (const spirit of spirits) if (spirit.spiritType === type) this.BattleMap.add(spirit);
  }

  #grow({ exp, level, point }: Of<typeof SC_10474>): void {
    this.BattleMap.hero.update(level, exp);
    this.addLb.text = point;
  }

  #hold(event: UIEvent): void {
    // During the countdown touches don't take hold, so the hero can't set off early.
    if (this.c1.selectedPage !== 'playing') return;
    event.claimAlone();
    this.stick.hold({ x: event.x, y: event.y });
    this.BattleMap.hero.playRun();
  }

  #release(): void {
    // An end without a hold would otherwise set the hero's pose for nothing.
    if (!this.stick.isHeld) return;
    this.stick.release();
    this.BattleMap.hero.playIdle();
  }

  #askToLeave(): void {
    // The clock isn't stopped meanwhile; the points are those shown when the question opens.
    CommonUtils.openComAlert({
      text: `确认退出战斗?\n当前获得积分${this.addLb.text}`,
      onOK: Handler.create(null, leave),
    });
  }
}
