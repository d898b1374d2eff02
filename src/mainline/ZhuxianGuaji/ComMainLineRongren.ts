/*
 * Shows the idle figure, the pile under it and its speech bubble. One timer looks at the pile
 * every five seconds, another counts the seconds of the talk cycle. Both are kept in fields, so
 * that a repeated call replaces its timer and dispose ends the two.
 */
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { MINUTE } from '@/core/time/duration';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { Random } from '@/layer/Random';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { UIButton } from '@/layer/widgets/UIButton';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { idleModel } from './privilege';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

const SIZE = 0.85;
const TALK = 101104;
const LOOKS = 101105;
const CHECK_SECONDS = 5;
/** One of so many texts is said at a time. */
const CHOICE = 3;

/** The idle figure on its pile, which grows with the time since the last claim. */
export class ComMainLineRongren extends component<typeof ZhuxianGuaji.ComMainLineRongren, UIButton>(
  'ZhuxianGuaji',
  'ComMainLineRongren',
  UIButton,
) {
  #growing: ScheduleEntry | undefined;
  #talking: ScheduleEntry | undefined;

  initData(): void {
    this.com_wa.setModel({ id: idleModel(), scaleX: SIZE, scaleY: SIZE });
    SchedulerManager.gInst().unschedule(this.#growing);
    this.#showPile();
    const { rewardStartTime } = MainLineGuajiVo.gInst().getGuajiInfo();
    // Without a start time the minutes stay at 0 and the pile can't change, so no timer is needed.
    if (rewardStartTime) {
      this.#growing = SchedulerManager.gInst().schedule(() => this.#showPile(), CHECK_SECONDS);
    }
  }

  #showPile(): void {
    const { rewardStartTime } = MainLineGuajiVo.gInst().getGuajiInfo();
    const [half = 0, full = 0] = CommonUtils.getConstCfg(LOOKS)?.other[0] ?? [];
    const minutes = rewardStartTime ? (ServerTime.gInst().serverTime - rewardStartTime) / MINUTE : 0;
    // A start that lies ahead of the server's clock counts as full. With half = 60 and full = 120,
    // 59 minutes give page 0, 60 give page 1 and 120 give page 2.
    const isFull = minutes < 0 || minutes >= full;
    this.c1.selectedIndex = isFull ? 2 : Number(minutes >= half);
  }

  /** Says something for a while, once in each cycle. */
  initTalkText(): void {
    const [cycle = 0, shown = 0, ...texts] = CommonUtils.getConstCfg(TALK)?.other[0] ?? [];
    let second = 0;
    SchedulerManager.gInst().unschedule(this.#talking);
    this.txt_talk.text = choose(texts);
    this.img_talkbg.visible = true;
    // With cycle = 10 and shown = 4 the bubble hides at the fourth tick. The tenth picks a new
    // text, which appears at the eleventh.
    this.#talking = SchedulerManager.gInst().schedule(() => {
      second++;
      this.img_talkbg.visible = second < shown;
      if (second < cycle) return;
      second = 0;
      this.txt_talk.text = choose(texts);
    }, 1);
  }

  /**
   * The scheduler outlives this component, and its timers would go on touching disposed children.
   */
  override dispose(): void {
    for (const timer of [this.#growing, this.#talking]) SchedulerManager.gInst().unschedule(timer);
    super.dispose();
  }
}

function choose(texts: readonly number[]): string {
  // A draw of 0.5 gives index 1. An index without a text falls back to row 0, and to an empty
  // string if that is missing too.
  const text = texts[Math.floor(Random.gInst().next() * CHOICE)];
  return Config.shuoming_603[text ?? 0]?.neirong ?? '';
}
