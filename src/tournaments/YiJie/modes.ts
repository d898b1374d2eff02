import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';

/** A mode between players, as the hub offers it. */
export interface Mode {
  readonly id: number;
  readonly name: string;
  /** The constant that lists what can be won. */
  readonly rewards: number;
  readonly dot?: ReddotKey;
  /** The constant with the open day from which other zones take part. */
  readonly crossesFrom?: number;
}

/** The modes against other zones, in the order of their cards. */
export const CROSS_ZONE: readonly Mode[] = [
  { id: UIConstEnum.campBattle, name: '阵营战', rewards: 200705, dot: UIConstEnum.campBattle },
  {
    id: UIConstEnum.WenDingSanJie_BaoMing,
    name: '问鼎三界',
    rewards: 211315,
    dot: ReddotEnum.wendingsanjieRed,
  },
  {
    id: UIConstEnum.xiuLuoZhanchang_Main,
    name: '修罗战场',
    rewards: 200706,
    dot: ReddotEnum.XiuLuoZhanchangRed,
  },
  { id: UIConstEnum.wanjiebazhu, name: '万界霸主', rewards: 212414, dot: ReddotEnum.wanjiebazhu },
  {
    id: UIConstEnum.DianFengDuiJue_Main,
    name: '巅峰对决',
    rewards: 200707,
    dot: ReddotEnum.DianFengDuiJueRed,
  },
];

export const OWN_ZONE: readonly Mode[] = [
  { id: UIConstEnum.tiandibang, name: '万妖斗法', rewards: 200701, dot: ReddotEnum.tiandibang },
  { id: UIConstEnum.lingxiao, name: '凌霄台', rewards: 200702 },
  {
    id: UIConstEnum.fengshenbang,
    name: '封神榜',
    rewards: 200703,
    dot: UIConstEnum.fengshenbang,
    crossesFrom: 202015,
  },
  { id: UIConstEnum.sanhuang, name: '三皇座', rewards: 200704, dot: ReddotEnum.sanhuang },
];
