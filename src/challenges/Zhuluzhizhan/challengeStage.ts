/*
 * Opens the formation screen to attack the stage given as key; multiPageName names a layout of
 * battles.layout.ts by string, so a rename there must be repeated here.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';

/** Seats the pets for a stage. */
export function challengeStage(key: number): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.zhuoluzhizhan,
    key,
    deploymentStatus: BuzhenViewState.attack,
    skipArray: false,
    multiPageName: 'ZhuluzhizhanBuzhenComView',
  });
}
