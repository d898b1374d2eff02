/*
 * Gathers the component classes of the KaiFuQingDian package, windows as well as their rows and
 * buttons, into a single binder. It holds no logic: a class that is to be bound through it has to
 * be imported and put in the list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { JuBaoHaoLiItem } from './JuBaoHaoLiItem';
import { JuBaoHaoLiRankItem } from './JuBaoHaoLiRankItem';
import { JuBaoHaoLiRankView } from './JuBaoHaoLiRankView';
import { JuBaoHaoLiRewardItem } from './JuBaoHaoLiRewardItem';
import { JuBaoHaoLiView } from './JuBaoHaoLiView';
import { KaifuBtn } from './KaifuBtn';
import { KaifuView } from './KaifuView';
import { LimitExchangeItem } from './LimitExchangeItem';
import { LimitExchangeView } from './LimitExchangeView';
import { SevenDayItem } from './SevenDayItem';
import { SevenDayReward } from './SevenDayReward';
import { SevenDayView } from './SevenDayView';
import { SevenTab } from './SevenTab';
import { ShengJiYouLiItem } from './ShengJiYouLiItem';
import { ShengJiYouLiView } from './ShengJiYouLiView';
import { sevenBtn } from './sevenBtn';
import { XinFuTeHuiItem } from './XinFuTeHuiItem';
import { XinFuTeHuiView } from './XinFuTeHuiView';

/**
 * The classes are used here as values, so loading this module also loads theirs and runs their
 * decorators, such as the one that registers JuBaoHaoLiRankView under its id.
 */
export const KaiFuQingDianBinder = binder('KaiFuQingDianBinder', [
  KaifuView,
  KaifuBtn,
  sevenBtn,
  SevenDayView,
  SevenDayItem,
  SevenDayReward,
  SevenTab,
  XinFuTeHuiView,
  XinFuTeHuiItem,
  ShengJiYouLiView,
  ShengJiYouLiItem,
  LimitExchangeView,
  LimitExchangeItem,
  JuBaoHaoLiView,
  JuBaoHaoLiItem,
  JuBaoHaoLiRankView,
  JuBaoHaoLiRankItem,
  JuBaoHaoLiRewardItem,
]);
