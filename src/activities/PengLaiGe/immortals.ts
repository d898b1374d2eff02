import { type GoodsList, JADE } from '@/tables/GoodsList';
import { CRYSTAL, PETAL } from './items';

/** What is told of a meeting, {0} being the gift. */
interface Story {
  readonly gives: string;
  readonly proposes: string;
  readonly won: string;
  readonly lost: string;
}

interface Immortal extends Story {
  /** The picture, and the number of the portrait. */
  readonly picture: string;
  readonly portrait: number;
  readonly grade: number;
  readonly gift: GoodsList;
  /** What the button says that takes the gamble. */
  readonly dare: string;
  /** Drinks with those who gamble: they bring the wine. */
  readonly drinks?: true;
  /** Gives nothing away without a fight. */
  readonly fights?: true;
}

/** Whom players meet at the gate, the rarest last. */
export const IMMORTALS: readonly Immortal[] = [
  {
    picture: 'gourd-granny',
    portrait: 263_001,
    grade: 1,
    gift: [[1, CRYSTAL, 2]],
    dare: '再摇一摇',
    gives: '葫芦婆婆抱着大葫芦走来，倒出{0}：“孩子，拿着路上用。”',
    proposes: '葫芦婆婆晃了晃葫芦：“里头有{0}。再摇一摇，也许变双份，也许只剩个底！”',
    won: '葫芦口噗地一响，滚出双份的{0}。婆婆乐了：“好手气！”',
    lost: '摇得太急，葫芦打了个嗝，只吐出{0}。',
  },
  {
    picture: 'crane-boy',
    portrait: 263_002,
    grade: 2,
    gift: [[1, PETAL, 6]],
    dare: '猜左脚',
    gives: '鹤童骑鹤掠过墙头，抛下{0}：“师父让我送来的！”',
    proposes: '鹤童捧着仙桃，眨眨眼：“猜仙鹤先抬哪只脚？猜中了，{0}给你双份！”',
    won: '仙鹤抬起左脚，清唳一声。“被你猜中了！”鹤童递来双份的{0}。',
    lost: '仙鹤偏偏抬起右脚。鹤童笑得直打跌，留下{0}便飞走了。',
  },
  {
    picture: 'dream-merchant',
    portrait: 263_003,
    grade: 3,
    gift: [[1, 1120, 3]],
    dare: '换一个梦',
    gives: '梦商放下担子，戳破一个梦泡，飘出{0}：“昨夜的好梦，分你一半。”',
    proposes: '梦商托起两个梦泡：“这个里头是{0}。敢换另一个吗？美梦双份，噩梦自认。”',
    won: '梦泡里霞光满溢，竟是一场美梦！醒来时，双份的{0}还在枕边。',
    lost: '梦泡里窜出一场噩梦，惊醒之后，手里只剩{0}。',
  },
  {
    picture: 'fox-lady',
    portrait: 263_004,
    grade: 4,
    gift: [[1, 1145, 3]],
    dare: '认真身',
    fights: true,
    gives: '狐仙摘下面具，嫣然一笑：“不打不相识，{0}便送给你了。”',
    proposes: '狐仙化出九道身影：“这里有{0}。认得出我的真身，便翻一番！”',
    won: '你一指点中真身！狐仙拍手称妙，奉上双份的{0}。',
    lost: '指尖穿过一团烟霞，原来是幻影。狐仙戴上面具，只留下{0}。',
  },
  {
    picture: 'swordsman',
    portrait: 263_005,
    grade: 4,
    gift: [[JADE, 0, 120]],
    dare: '再饮一碗',
    drinks: true,
    gives: '醉剑仙倚着酒坛打了个嗝，随手抛来{0}：“相逢便是有缘！”',
    proposes: '醉剑仙剑尖一挑，酒坛稳稳飞来：“陪我再饮一碗，{0}双份归你！”',
    won: '“好酒量！”醉剑仙放声大笑，剑光一闪，{0}已落入你怀中。',
    lost: '一碗下肚，天旋地转。醒来时醉剑仙已不见，手边只剩{0}。',
  },
];
