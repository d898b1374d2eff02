/*
 * Gathers the component classes of the great fish's event into one binder, so that they can be
 * registered together. The classes come from this folder and from its blessing, race, shops and
 * trial folders; EventRankRow is the exception, being shared from the activities' container.
 * Nothing runs here beyond the one call to binder, and the list holds the classes themselves, not
 * instances.
 */
import { EventRankRow } from '@/activities/container/EventRankRow';
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComNorthFishtem10 } from './blessing/ComNorthFishtem10';
import { NorthFishCiFuView } from './blessing/NorthFishCiFuView';
import { NorthFishTianGuanCifuView } from './blessing/NorthFishTianGuanCifuView';
import { NorthFishBaoji } from './NorthFishBaoji';
import { NorthFishBtn } from './NorthFishBtn';
import { NorthFishFeedGiftView } from './NorthFishFeedGiftView';
import { NorthFishFeedRankView } from './NorthFishFeedRankView';
import { NorthFishFeedRewardItem } from './NorthFishFeedRewardItem';
import { NorthFishFeedRewardView } from './NorthFishFeedRewardView';
import { NorthFishFeedView } from './NorthFishFeedView';
import { NorthFishFood } from './NorthFishFood';
import { NorthFishMainView } from './NorthFishMainView';
import { NorthFishNextHead } from './NorthFishNextHead';
import { NorthFishRunGameJIan } from './race/NorthFishRunGameJIan';
import { NorthFishRunGameView } from './race/NorthFishRunGameView';
import { NorthFishRunItem } from './race/NorthFishRunItem';
import { NorthFishRunRewardView } from './race/NorthFishRunRewardView';
import { NorthFishRunView } from './race/NorthFishRunView';
import { RaceCourse } from './race/RaceCourse';
import { ComNorthFishtem3 } from './shops/ComNorthFishtem3';
import { ComNorthFishtem4 } from './shops/ComNorthFishtem4';
import { ComNorthFishtem5 } from './shops/ComNorthFishtem5';
import { NorthFishDuiHuanView } from './shops/NorthFishDuiHuanView';
import { NorthFishFristRechargeView } from './shops/NorthFishFristRechargeView';
import { NorthFishWeekCardItem } from './shops/NorthFishWeekCardItem';
import { NorthFishWeekCardView } from './shops/NorthFishWeekCardView';
import { NorthFishChallengeView } from './trial/NorthFishChallengeView';
import { NorthFishChallgeRankView } from './trial/NorthFishChallgeRankView';
import { NorthFishChallgeRecordView } from './trial/NorthFishChallgeRecordView';
import { NorthFishJieSuanView } from './trial/NorthFishJieSuanView';

/**
 * The classes shown with this list name their package and their component when they extend
 * component, so the list needs no names of its own. Each entry has to be imported as a value: a
 * type import would leave nothing to put into the array at run time. The entries follow the order
 * of the imports, folder by folder, except for EventRankRow, which stands beside the ranking view.
 */
export const NorthFishBinder = binder('NorthFishBinder', [
  ComNorthFishtem10,
  NorthFishCiFuView,
  NorthFishTianGuanCifuView,
  NorthFishBaoji,
  NorthFishBtn,
  NorthFishFeedGiftView,
  EventRankRow,
  NorthFishFeedRankView,
  NorthFishFeedRewardItem,
  NorthFishFeedRewardView,
  NorthFishFeedView,
  NorthFishFood,
  NorthFishMainView,
  NorthFishNextHead,
  NorthFishRunGameJIan,
  NorthFishRunGameView,
  NorthFishRunItem,
  NorthFishRunRewardView,
  NorthFishRunView,
  RaceCourse,
  ComNorthFishtem3,
  ComNorthFishtem4,
  ComNorthFishtem5,
  NorthFishDuiHuanView,
  NorthFishFristRechargeView,
  NorthFishWeekCardItem,
  NorthFishWeekCardView,
  NorthFishChallengeView,
  NorthFishChallgeRankView,
  NorthFishChallgeRecordView,
  NorthFishJieSuanView,
]);
