/*
 * Runs a draw as a chain of callbacks: the end of the shaking lets the ball out, the end of the
 * light brings the machine to rest, and after a pause the caller's done is run. isPlaying locks
 * the chain against a second start and is released just before done, so done may start the next
 * play. stop cuts the chain wherever it is, by taking away the listeners and the timer.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

interface Parts {
  readonly com_texiaoqiu: SpineEffComp;
  readonly com_xiangtexiao: SpineEffComp;
  readonly com_xuanniutexia: SpineEffComp;
  readonly com_guangtexiao: SpineEffComp;
  readonly img_qiujieguo: UILoader;
  readonly c2: { selectedPage: string | null };
}

/**
 * The effects that the figures provide as 'UI/248' to 'UI/251'.
 */
const [BALLS, BOX, KNOB, LIGHT] = [248, 249, 250, 251];
const [PLAY, REST] = [1, 2];
const PAUSE = 0.5;

/** Shakes its balls and lets one out. */
export class CapsuleMachine {
  /** Until it has told what came out. */
  isPlaying = false;
  #pause: ScheduleEntry | undefined;

  constructor(private readonly parts: Parts) {}

  rest(): void {
    this.stop();
    this.#move(REST);
    this.parts.c2.selectedPage = 'resting';
  }

  /** At rest, it only lets pass a moment. */
  skip(done: () => void): void {
    if (this.isPlaying) return;
    this.rest();
    // Has to follow rest, whose stop would cancel the pause and clear isPlaying.
    this.#wait(done);
  }

  play(ball: number, done: () => void): void {
    if (this.isPlaying) return;
    this.stop();
    this.isPlaying = true;
    this.parts.c2.selectedPage = 'playing';
    this.#move(PLAY);
    this.parts.com_texiaoqiu.skeleton.listeners.complete = () => this.#letOut(ball, done);
  }

  /** What was under way is told to nobody. */
  stop(): void {
    const { com_texiaoqiu, com_guangtexiao, img_qiujieguo } = this.parts;
    SchedulerManager.gInst().unschedule(this.#pause);
    com_texiaoqiu.skeleton.listeners.complete = null;
    com_guangtexiao.skeleton.listeners.complete = null;
    com_texiaoqiu.skeleton.resetPose();
    img_qiujieguo.visible = false;
    this.isPlaying = false;
  }

  #move(animation: number): void {
    const { com_texiaoqiu, com_xiangtexiao, com_xuanniutexia } = this.parts;
    com_xiangtexiao.setUIEff(BOX, false, animation);
    com_texiaoqiu.setUIEff(BALLS, false, animation);
    com_xuanniutexia.setUIEff(KNOB, false, animation);
  }

  #letOut(ball: number, done: () => void): void {
    const { com_texiaoqiu, com_guangtexiao, img_qiujieguo } = this.parts;
    // In the figures only the first ball of a number bears this name, so of two balls with the
    // number 4 just one leaves the heap.
    com_texiaoqiu.skeleton.showPart(`qiu${ball}`, false);
    CommonManager.setNiuDan(img_qiujieguo, `bigqiu_${ball}`);
    img_qiujieguo.visible = true;
    com_guangtexiao.skeleton.listeners.complete = () => {
      this.rest();
      this.#wait(done);
    };
    com_guangtexiao.setUIEff(LIGHT, false);
  }

  #wait(done: () => void): void {
    this.isPlaying = true;
    this.#pause = SchedulerManager.gInst().scheduleOnce(PAUSE, () => {
      this.isPlaying = false;
      done();
    });
  }
}
