import type { TableRows } from '@/tables/Tables';

export default {
  // The frame names its tabs from the last one on.
  xbq_117: ['好友', '推荐', '申请', '黑名单'].map((name, index) => ({ id: 1_019_001 + index, name })),
  xtcs_206: [
    // How often a day points of friendship can be collected.
    { id: 200204, num: 20 },
    // The most friends, by the level from which on.
    {
      id: 200206,
      other: [
        [1, 30],
        [50, 50],
        [100, 80],
      ],
    },
    // To how many friends a day points can be given.
    { id: 200207, num: 20 },
  ],
  ztm_007: [{ id: 82901, wz: '好友数量已达上限' }],
} satisfies TableRows;
