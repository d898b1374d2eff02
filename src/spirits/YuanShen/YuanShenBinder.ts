import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildYsYuanShen } from './slots/ChildYsYuanShen';
import { YuanShenCom } from './slots/YuanShenCom';
import { YuanShenGrid } from './slots/YuanShenGrid';
import { YuanShenGrid2 } from './slots/YuanShenGrid2';
import { YuanShenSpine } from './slots/YuanShenSpine';
import { YuanShenUpStarSucc } from './star/YuanShenUpStarSucc';
import { YuanShenTips } from './tips/YuanShenTips';
import { YuanShenTipsItem } from './tips/YuanShenTipsItem';

export const YuanShenBinder = binder('YuanShenBinder', [
  ChildYsYuanShen,
  YuanShenCom,
  YuanShenGrid,
  YuanShenGrid2,
  YuanShenSpine,
  YuanShenTips,
  YuanShenTipsItem,
  YuanShenUpStarSucc,
]);
