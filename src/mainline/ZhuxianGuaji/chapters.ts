import type { Scene } from '@/battle/BuZhen/scenes';
import type { Beast } from '@/ui/figures/beasts/rigOf';

interface Chapter {
  readonly name: string;
  /** What is told of it before it begins. */
  readonly story: string;
  /** Where it is fought. */
  readonly scene: Scene;
  /** Who waits at its end. */
  readonly master: Beast;
  /** How far his pets have been raised. */
  readonly level: number;
}

export const CHAPTERS: readonly Chapter[] = [
  {
    name: '初入山海',
    story: '山门之外，草木皆有灵。\n先让异兽们熟悉彼此的脚步。',
    scene: 'bamboo',
    master: 'dangkang',
    level: 10,
  },
  {
    name: '迷雾竹海',
    story: '竹影深处有鼓声，循声而去的人都在原地打转。\n记住：雾里说话的，不一定是人。',
    scene: 'bamboo',
    master: 'kuiniu',
    level: 20,
  },
  {
    name: '赤炎幽谷',
    story: '谷底的火烧了三百年，石头都学会了喘气。\n火系的对手怕水，也怕不怕烫的人。',
    scene: 'fire',
    master: 'bifang',
    level: 42,
  },
  {
    name: '寒潭旧宫',
    story: '潭水倒映着一座没有人见过的宫殿。\n据说蛟龙在那里守着自己的影子。',
    scene: 'palace',
    master: 'xiangliu',
    level: 65,
  },
  {
    name: '黑风古寨',
    story: '寨门上挂着九盏灯笼，第九盏从不熄灭。\n今晚轮到你去敲门。',
    scene: 'demon',
    master: 'qiongqi',
    level: 80,
  },
  {
    name: '青丘狐影',
    story: '青丘的月亮有九条尾巴。\n它笑的时候，最好别回头。',
    scene: 'bamboo',
    master: 'jiuwei',
    level: 95,
  },
  {
    name: '昆仑雪径',
    story: '雪线以上，脚印只有去的，没有回的。\n白泽说，那是因为山顶的风景太好。',
    scene: 'snow',
    master: 'baihu',
    level: 110,
  },
  {
    name: '九幽冥河',
    story: '摆渡人不收灵石，只收一句真话。\n河的对岸，烛龙睁开了眼睛。',
    scene: 'demon',
    master: 'zhulong',
    level: 125,
  },
];

export const STAGES_OF_CHAPTER = 10;

/** From one master to the next the pets that wait grow evenly. */
export function foeLevelAt(chapter: number, stage: number): number {
  const [from = 0, to = 0] = [chapter - 1, chapter].map((number) => CHAPTERS[number - 1]?.level);
  return Math.round(from + ((to - from) * stage) / STAGES_OF_CHAPTER);
}
