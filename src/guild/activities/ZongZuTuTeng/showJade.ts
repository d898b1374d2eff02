import type { Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** Jades of a kind share name and picture: a single one shows its level where others show their count. */
export function showJade(grid: GridCom, { gem, level }: Row<'zzttby_217'>): void {
  grid.setData(CommonUtils.makeItemVo(1, gem, 1));
  grid.numLb.visible = true;
  grid.numLb.text = `${level}级`;
}
