/*
 * Gathers the component classes of the ChuiDiao package in one list and hands it to `binder` under
 * a name of its own.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildChuiDiaoTuJian } from './ChildChuiDiaoTuJian';
import { ChildShuiYu } from './ChildShuiYu';
import { ChuiDiaoAttrItem } from './ChuiDiaoAttrItem';
import { ChuiDiaoCjItem } from './ChuiDiaoCjItem';
import { ChuiDiaoCjView } from './ChuiDiaoCjView';
import { ChuiDiaoGrid } from './ChuiDiaoGrid';
import { ChuiDiaoLevelUpSucc } from './ChuiDiaoLevelUpSucc';
import { ChuiDiaoMainView } from './ChuiDiaoMainView';
import { ChuiDiaoPiaoLiuView } from './ChuiDiaoPiaoLiuView';
import { ChuiDiaoSjAttrItem } from './ChuiDiaoSjAttrItem';
import { ChuiDiaoSyItem } from './ChuiDiaoSyItem';
import { ChuiDiaoTjYiJianShengJiView } from './ChuiDiaoTjYiJianShengJiView';
import { ChuiDiaoTuJianItem } from './ChuiDiaoTuJianItem';
import { ChuiDiaoUpStar } from './ChuiDiaoUpStar';
import { ChuiDiaoView } from './ChuiDiaoView';
import { ChuiDiaoYuShengJiView } from './ChuiDiaoYuShengJiView';
import { ChuiDiaoZhanLingView } from './ChuiDiaoZhanLingView';

/**
 * A new component needs both an import and an entry here to reach `binder`. The names stand in
 * alphabetical order, as the imports do, which makes a gap easy to spot. Base and derived classes
 * have entries of their own, as with `ChuiDiaoSjAttrItem` and `ChuiDiaoAttrItem`.
 */
export const ChuiDiaoBinder = binder('ChuiDiaoBinder', [
  ChildChuiDiaoTuJian,
  ChildShuiYu,
  ChuiDiaoAttrItem,
  ChuiDiaoCjItem,
  ChuiDiaoCjView,
  ChuiDiaoGrid,
  ChuiDiaoLevelUpSucc,
  ChuiDiaoMainView,
  ChuiDiaoPiaoLiuView,
  ChuiDiaoSjAttrItem,
  ChuiDiaoSyItem,
  ChuiDiaoTjYiJianShengJiView,
  ChuiDiaoTuJianItem,
  ChuiDiaoUpStar,
  ChuiDiaoView,
  ChuiDiaoYuShengJiView,
  ChuiDiaoZhanLingView,
]);
