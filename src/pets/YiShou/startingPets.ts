import type { GeneralStrut } from '@/protocol/structs';
import type { Beast } from '@/ui/figures/beasts/rigOf';

type More = Partial<Pick<GeneralStrut, 'formState' | 'hundunStage' | 'linkGuid' | 'lockState'>>;

/** What a newcomer has: beasts with their levels and stars. Their ids count from 10001 on. */
export const STARTING_PETS: readonly (readonly [beast: Beast, level: number, star: number, more?: More])[] = [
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
];

/** Of these the newcomer has taken the pictorial's reward. */
export const REWARDS_TAKEN: readonly Beast[] = [
  'qinglong',
  'xuanwu',
  'baize',
  'jiuwei',
  'luanniao',
  'yutu',
  'hundun',
];
