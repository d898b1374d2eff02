/*
 * Prepares a zone with a grown collection of pets, rewards that are already taken and a mailbox of
 * former letters, so that tests find well filled screens. `startRichZone` hands the tables to the
 * feature modules, which put them into the zone. The order of `COLLECTION` matters: as ids count
 * from 10001, the fourth pet is 10004 and the fifth 10005, and these two link to each other by
 * `linkGuid`. A row added above them would shift the ids and break the pair.
 */
import { startZone } from '@zone/startZone';
import type { Zone } from '@zone/Zone';
import type { OwnedPet } from '@/pets/YiShou/startingPets';
import { welcomeWith } from '@/pets/YiShou/YiShou.zone';
import { giveFormerLetters } from '@/player/Email/Email.zone';
import { giveNoLessons } from '@/player/Guide/Guide.zone';
import type { Beast } from '@/ui/figures/beasts/rigOf';

/** Pets as after months of play. Their ids count from 10001 on. */
const COLLECTION: readonly OwnedPet[] = [
  ['fenghuang', 186, 18, { formState: 2, lockState: 1 }],
  ['qinglong', 180, 15, { formState: 1, lockState: 1 }],
  ['xuanwu', 160, 10, { formState: 3 }],
  ['baize', 160, 10, { formState: 5, linkGuid: 10_005 }],
  ['hundun', 160, 10, { hundunStage: 3, linkGuid: 10_004 }],
  ['kuiniu', 152, 8, { formState: 4 }],
  ['jiuwei', 140, 7, { formState: 6 }],
  ['kun', 100, 5],
  ['qilin', 98, 5],
  ['luanniao', 76, 4],
  ['zhuque', 60, 4],
  ['tengshe', 42, 4],
  ['taotie', 30, 5],
  ['bifang', 24, 3],
  ['pixiu', 20, 3],
  ['chenghuang', 12, 3],
  ['jingwei', 1, 3],
  ['jiuwei', 1, 4],
  ['zhuque', 1, 4],
  ['zhuyan', 1, 2],
  ['yutu', 1, 2],
  ['yutu', 1, 2],
  // With the others of fire one of them can get its fifth star.
  ['zhuque', 1, 4],
  ['jiuwei', 1, 4],
  ['jiuwei', 1, 4],
  ['jiuwei', 1, 4],
  ['jiuwei', 1, 4],
];

/** Of these the pictorial's reward has been taken. */
const REWARDS_TAKEN: readonly Beast[] = [
  'qinglong',
  'xuanwu',
  'baize',
  'jiuwei',
  'luanniao',
  'yutu',
  'hundun',
];

/** The latest first. */
const LETTERS: Parameters<typeof giveFormerLetters>[1] = [
  [
    3,
    { template: 1, params: '3_10' },
    [
      [4, 0, 300],
      [1, 1118, 5],
    ],
  ],
  [8, { template: 2, params: '1122' }, [[1, 1122, 1]]],
  [20, { title: '今晚花灯会', content: '戌时三刻，城中放灯。带上你的异兽来看吧。' }, []],
  [26, { template: 3, params: '2' }, [[5, 0, 8000]]],
  [
    50,
    { title: '维护补偿', content: '昨夜修缮天梯，误了大家登山，特备薄礼致歉。' },
    [
      [4, 0, 100],
      [1, 1003, 5],
    ],
  ],
  [75, { title: '新的异兽现身青丘', content: '有人在青丘见到一只灵狐，尾巴像晚霞。' }, []],
  [99, { template: 1, params: '12_7' }, [[4, 0, 150]]],
  [130, { template: 2, params: '1123' }, [[1, 1123, 1]]],
  [180, { template: 3, params: '1' }, [[5, 0, 4000]]],
  [260, { title: '仙官的叮嘱', content: '修行贵在有恒，每日游历一次，胜过闭关三月。' }, []],
  [340, { title: '中秋快乐', content: '月圆人团圆，送你一盒月华饼。' }, [[1, 1125, 12]]],
];

/** A zone in which players have much to show from the start. */
export function startRichZone(now?: () => number): Zone {
  // A caller that hands in `now` governs the time of the zone, and can let weeks pass at once by
  // raising the value that it returns.
  const zone = startZone(now);
  // These calls come before the zone is returned, so their settings are in place before a caller
  // can let a player in.
  welcomeWith(zone, COLLECTION, REWARDS_TAKEN);
  giveNoLessons(zone);
  giveFormerLetters(zone, LETTERS);
  return zone;
}
