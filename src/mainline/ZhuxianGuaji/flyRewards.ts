/*
 * Picks a side of the hero by `facing`, sends a few pictures from there to `target_node` one after
 * another, and lets the idle figure act meanwhile. Pictures come from a pool and go back when
 * their flight is over.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { StringUtil } from '@/core/utils/StringUtil';
import { Random } from '@/layer/Random';
import { tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { MainLineChalView } from './MainLineChalView';
import { MainLineFguiLoaderPool } from './MainLineFguiLoaderPool';

const REWARDS = 101111;
const LEFT = [0, 1, 2, 3] as const;
const RIGHT = [4, 5, 6, 7] as const;
const SPREAD = 60;
const DROP = 80;

/** Things fly from the hero, who has just won, to the idle figure's pile. It is only a picture. */
export function flyRewards(screen: MainLineChalView, facing: number): void {
  const count = 3 + Math.floor(2 * Random.gInst().next());
  const items = CommonUtils.getConstCfg(REWARDS)?.other[0] ?? [];
  // The spread makes a copy, so the shuffle cannot reorder the shared constant. Slots are
  // distinct, hence no two things start at one spot.
  const slots = StringUtil.fisherYatesShuffle([...(facing === -1 ? RIGHT : LEFT)]).slice(0, count);
  for (const [index, slot] of slots.entries()) fly(screen, slot, items[index] ?? 0, index, facing);
  const figure = screen.btn_rongrenguaji.com_wa.spineComp;
  SchedulerManager.gInst().scheduleOnce(0.3, () => figure.play('Attack', false));
  // Waits until the last has landed: with four, it starts at 0.6 and flies 1.1, landing at 1.7,
  // and the figure rests at 2.3.
  SchedulerManager.gInst().scheduleOnce(1.5 + 0.2 * count, () => figure.play('Idle'));
}

function fly(
  screen: MainLineChalView,
  slot: (typeof LEFT | typeof RIGHT)[number],
  item: number,
  index: number,
  facing: number,
): void {
  const pool = MainLineFguiLoaderPool.gInst();
  const start = screen[`model_reward${slot}`];
  const picture = pool.get();
  // Drifts away from the hero: `facing` -1 uses the right slots and makes this positive.
  const aside = SPREAD * Random.gInst().next() * -facing;
  picture.setSize(start.width, start.height);
  picture.setPosition(start.x, start.y);
  picture.fit = 'scale';
  picture.alpha = 0;
  CommonManager.setItemIconUrl(picture, item);
  screen.addChild(picture);
  tween(picture)
    .wait(0.2 * index)
    .to({ alpha: 1 }, 0.1)
    .to(
      { x: start.x + aside, y: start.y + DROP * Random.gInst().next(), scaleX: 0.8, scaleY: 0.8 },
      0.4,
      'sineIn',
    )
    .onUpdate(() => {
      // Tilt follows height, not time: at y 600 it is 10 * sin(6), about -2.8.
      picture.rotation = 10 * Math.sin(0.01 * picture.y);
    })
    .to(
      { x: screen.target_node.x, y: screen.target_node.y, scaleX: 0.5, scaleY: 0.5, alpha: 0.8 },
      0.6,
      'sineOut',
    )
    .onComplete(() => pool.recycle(picture));
}
