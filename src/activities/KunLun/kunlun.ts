/*
 * Holds the fixed data of the event: its currency, the two paid products and the activities that
 * bring points. Each entry of SOURCES joins a task kind with its texts, its points, the screen
 * belonging to it and the beast on its card.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { TaskKind } from '@/player/Task/TaskKind';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** The event's currency. */
export const POINTS = AttrNameConst.kunlun_jf;

/** The products that open the paid tracks. */
export const ADVANCED = 614_001;
export const LUXURY = 614_002;

/**
 * Destructuring needs both enums as real objects at run time; a const enum would not compile here.
 */
const { SendPets, SweepTrial, Hatch, QuickIdle, GuildWorship } = TaskKind;
const { youli, daily_trial, fuhuaYeQian, MainLineGuaji, zongzu_main } = UIConstEnum;

interface Source {
  readonly kind: TaskKind;
  readonly name: string;
  readonly deed: string;
  /** Each time, and in all. */
  readonly points: number;
  /**
   * Counted in points, not in times: SendPets brings 40 each and stops at 800, which is 20 times.
   */
  readonly limit: number;
  readonly screen: UIConstEnum;
  /** On its card. */
  readonly beast: Beast;
}

const source = (
  kind: TaskKind,
  [name, deed]: readonly [string, string],
  [points, limit]: readonly [number, number],
  screen: UIConstEnum,
  beast: Beast,
): Source => ({ kind, name, deed, points, limit, screen, beast });

/** What brings points. */
export const SOURCES = [
  source(SendPets, ['异兽游历', '派出异兽'], [40, 800], youli, 'baize'),
  source(SweepTrial, ['每日试炼', '扫荡试炼'], [30, 600], daily_trial, 'qiongqi'),
  source(Hatch, ['异兽孵化', '孵化异兽'], [20, 1200], fuhuaYeQian, 'luanniao'),
  source(QuickIdle, ['快速挂机', '快速挂机'], [30, 600], MainLineGuaji, 'tianma'),
  source(GuildWorship, ['宗族祭祀', '参与祭祀'], [50, 400], zongzu_main, 'xuanwu'),
];
