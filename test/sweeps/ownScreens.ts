import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { Game } from '../harness/Game';
import { samples } from '../samples';
import { ownShare } from './openings';
import { HOMES } from './ways';

/** They take a state that their samples make up. */
const MADE_UP = [
  ...['ChatView.report', 'FuHuaCardView', 'GuideView', 'ShenTongSelectItemView'],
  ...['ViewXianLingDian', 'YuanShenStarSelect', 'ZongZuMainInfo.menu'],
];

/** The names of samples that the player can open with his own state. */
export const ownScreens = ownShare(
  Object.keys(samples).filter((name) => samples[name]?.id && !MADE_UP.includes(name)),
);

/** Leaves all other screens. */
export async function openAnew(game: Game, name: string): Promise<void> {
  FightCtrl.gInst().battle_result_close();
  // Some open another one when they close.
  for (let time = 0; time < 2; time++) {
    ViewMgr.gInst().closeOtherView(HOMES);
    await game.settle();
  }
  const { id = 0, data, taps = [], seconds = 0 } = samples[name] ?? {};
  ViewMgr.open(id, data);
  await game.settle();
  for (const target of taps) await game.tap(target);
  await game.wait(1 + seconds);
}
