import { binder } from '@/ui/framework/binding/BinderManager';
import { WanJieBaZhuGroupItem } from './WanJieBaZhuGroupItem';
import { WanJieBaZhuGroupView } from './WanJieBaZhuGroupView';
import { WanJieBaZhuGuessInfoItem } from './WanJieBaZhuGuessInfoItem';
import { WanJieBaZhuGuessItem } from './WanJieBaZhuGuessItem';
import { WanJieBaZhuGuessItem2 } from './WanJieBaZhuGuessItem2';
import { WanJieBaZhuGuessView } from './WanJieBaZhuGuessView';
import { WanJieBaZhuHead } from './WanJieBaZhuHead';
import { WanJieBaZhuItem } from './WanJieBaZhuItem';
import { WanJieBaZhuRecodeItem } from './WanJieBaZhuRecodeItem';
import { WanJieBaZhuRecodeView } from './WanJieBaZhuRecodeView';
import { WanJieBaZhuRewardItem } from './WanJieBaZhuRewardItem';
import { WanJieBaZhuRewardView } from './WanJieBaZhuRewardView';
import { WanJieBaZhuTaoItem } from './WanJieBaZhuTaoItem';
import { WanJieBaZhuTaoView } from './WanJieBaZhuTaoView';
import { WanJieBaZhuView } from './WanJieBaZhuView';
import { ZonePick } from './ZonePick';

export const WanJieBaZhuBinder = binder('WanJieBaZhuBinder', [
  WanJieBaZhuView,
  WanJieBaZhuItem,
  WanJieBaZhuRewardView,
  WanJieBaZhuRewardItem,
  WanJieBaZhuTaoView,
  WanJieBaZhuHead,
  WanJieBaZhuTaoItem,
  WanJieBaZhuGroupView,
  WanJieBaZhuGroupItem,
  WanJieBaZhuGuessView,
  WanJieBaZhuGuessItem,
  WanJieBaZhuGuessItem2,
  ZonePick,
  WanJieBaZhuGuessInfoItem,
  WanJieBaZhuRecodeView,
  WanJieBaZhuRecodeItem,
]);
