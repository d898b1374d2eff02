/*
 * Gathers the guild's screens, the panels and rows inside them and the member menu into one list
 * and passes it to binder under the name ZongZuBaseBinder. It has no logic of its own, but
 * importing it loads each of these component classes.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildZongZu } from './ChildZongZu';
import { ChildZongZuLog } from './ChildZongZuLog';
import { ChildZongZuMember } from './ChildZongZuMember';
import { ChildZongZuShenHe } from './ChildZongZuShenHe';
import { ComMenu } from './ComMenu';
import { ZongZuChangeFlag } from './ZongZuChangeFlag';
import { ZongZuChangeName } from './ZongZuChangeName';
import { ZongZuCreate } from './ZongZuCreate';
import { ZongZuIconBtn } from './ZongZuIconBtn';
import { ZongZuJoin } from './ZongZuJoin';
import { ZongZuJoinItem } from './ZongZuJoinItem';
import { ZongZuList } from './ZongZuList';
import { ZongZuListItem } from './ZongZuListItem';
import { ZongZuLogItem } from './ZongZuLogItem';
import { ZongZuMain } from './ZongZuMain';
import { ZongZuMainInfo } from './ZongZuMainInfo';
import { ZongZuMemberItem } from './ZongZuMemberItem';
import { ZongZuReward } from './ZongZuReward';
import { ZongZuRewardItem } from './ZongZuRewardItem';
import { ZongZuRole } from './ZongZuRole';
import { ZongZuShItem } from './ZongZuShItem';
import { ZongZuShouYao } from './ZongZuShouYao';
import { ZongZuSyItem } from './ZongZuSyItem';
import { ZongZuYaoQing } from './ZongZuYaoQing';
import { ZongZuYard } from './ZongZuYard';
import { ZongZuYqItem } from './ZongZuYqItem';
import { ZuHuiSelItem } from './ZuHuiSelItem';

/**
 * The array holds the classes themselves, not instances. Importing a class isn't enough to bind
 * it: a new component has to be added here as well, or this binder won't know it. Both lists keep
 * the same alphabetical order, which makes a gap easy to spot.
 */
export const ZongZuBaseBinder = binder('ZongZuBaseBinder', [
  ChildZongZu,
  ChildZongZuLog,
  ChildZongZuMember,
  ChildZongZuShenHe,
  ComMenu,
  ZongZuChangeFlag,
  ZongZuChangeName,
  ZongZuCreate,
  ZongZuIconBtn,
  ZongZuJoin,
  ZongZuJoinItem,
  ZongZuList,
  ZongZuListItem,
  ZongZuLogItem,
  ZongZuMain,
  ZongZuMainInfo,
  ZongZuMemberItem,
  ZongZuReward,
  ZongZuRewardItem,
  ZongZuRole,
  ZongZuShItem,
  ZongZuShouYao,
  ZongZuSyItem,
  ZongZuYaoQing,
  ZongZuYard,
  ZongZuYqItem,
  ZuHuiSelItem,
]);
