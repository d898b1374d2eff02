import { binder } from '@/ui/framework/binding/BinderManager';
import { NorthFishBaoji } from './NorthFishBaoji';
import { NorthFishBtn } from './NorthFishBtn';
import { NorthFishFeedGiftView } from './NorthFishFeedGiftView';
import { NorthFishFeedRankItem } from './NorthFishFeedRankItem';
import { NorthFishFeedRankView } from './NorthFishFeedRankView';
import { NorthFishFeedRewardItem } from './NorthFishFeedRewardItem';
import { NorthFishFeedRewardView } from './NorthFishFeedRewardView';
import { NorthFishFeedView } from './NorthFishFeedView';
import { NorthFishFood } from './NorthFishFood';
import { NorthFishJieSuanView } from './NorthFishJieSuanView';
import { NorthFishMainView } from './NorthFishMainView';
import { NorthFishNextHead } from './NorthFishNextHead';

export const NorthFishBinder = binder('NorthFishBinder', [
  NorthFishMainView,
  NorthFishBtn,
  NorthFishFeedView,
  NorthFishFood,
  NorthFishNextHead,
  NorthFishBaoji,
  NorthFishFeedGiftView,
  NorthFishFeedRankView,
  NorthFishFeedRankItem,
  NorthFishFeedRewardView,
  NorthFishFeedRewardItem,
  NorthFishJieSuanView,
]);
