import { startZone } from '@zone/startZone';
import type { Zone } from '@zone/Zone';
import type { OwnedPet } from '@/pets/YiShou/startingPets';
import { welcomeWith } from '@/pets/YiShou/YiShou.zone';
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

/** A zone in which players have much to show from the start. */
export function startRichZone(now?: () => number): Zone {
  const zone = startZone(now);
  welcomeWith(zone, COLLECTION, REWARDS_TAKEN);
  giveNoLessons(zone);
  return zone;
}
