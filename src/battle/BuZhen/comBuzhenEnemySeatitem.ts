/*
 * Draws a seat of the enemy's side, either by its number from the shared BuzhenVo or straight from
 * a given pet. The first way goes through the second and then decides about the shadow.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type * as BuZhen from './BuZhen.pkg';
import { BuzhenViewState } from './BuzhenViewState';
import { BuzhenVo } from './BuzhenVo';

@registered
export class comBuzhenEnemySeatitem extends component<typeof BuZhen.comBuzhenEnemySeatitem>(
  'BuZhen',
  'comBuzhenEnemySeatitem',
  UIButton,
) {
  /** Before a fight the enemy's pet; while a formation is only edited, a shadow. */
  setEnemyData(seatId: number): void {
    const vo = BuzhenVo.gInst();
    const isFight = vo.getMapConfigBydeploymentStatus() !== BuzhenViewState.default;
    this.setEnemyData1(isFight ? vo.enemySeatInfoByPos(seatId)?.yishouInfo : undefined);
    // Must follow setEnemyData1, which hides the shadow each time; the other way round it would
    // never show.
    this.img_jianyin.visible = !isFight;
  }

  /** Only shows a pet. */
  setEnemyData1(pet: YiShouVo | undefined): void {
    this.dragRect.setData(pet, true);
    this.img_jianyin.visible = false;
  }
}
