import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildFuSangFenjie } from './decompose/ChildFuSangFenjie';
import { FuSangShuView } from './FuSangShuView';
import { ChildFuSangCx } from './recultivate/ChildFuSangCx';
import { YiShouChongXiu } from './recultivate/YiShouChongXiu';
import { YiShouChongXiuItem } from './recultivate/YiShouChongXiuItem';

export const FuSangShuBinder = binder('FuSangShuBinder', [
  FuSangShuView,
  YiShouChongXiu,
  ChildFuSangCx,
  YiShouChongXiuItem,
  ChildFuSangFenjie,
]);
