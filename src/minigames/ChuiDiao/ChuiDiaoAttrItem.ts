import { component } from '@/layer/layout/component';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoSjAttrItem } from './ChuiDiaoSjAttrItem';

/** An attribute of all fishes of a water area together. */
export class ChuiDiaoAttrItem extends component<typeof ChuiDiao.ChuiDiaoAttrItem, ChuiDiaoSjAttrItem>(
  'ChuiDiao',
  'ChuiDiaoAttrItem',
  ChuiDiaoSjAttrItem,
) {}
