import { component } from '@/layer/layout/component';
import type { KeyLongValue } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import type * as ZongZuHuoYue from './ZongZuHuoYue.pkg';

const PODIUM = 3;

/** A member's place by his activity. */
export class ZongZuHyRankItem extends component<typeof ZongZuHuoYue.ZongZuHyRankItem>(
  'ZongZuHuoYue',
  'ZongZuHyRankItem',
) {
  setData({ key, value }: KeyLongValue, index: number): void {
    const info = ZongZuBaseCtrl.gInst().getMemDataById(key)?.info;
    this.c1.selectedPage = index < PODIUM ? 'podium' : 'later';
    if (index < PODIUM) CommonManager.setRankIcon(this.medal, index + 1);
    this.rankLb.text = index + 1;
    this.nameLb.text = info?.name;
    this.numLb.text = value;
    this.head.setData(info?.head ?? 0, info?.headIcon ?? 0, info?.level);
  }
}
