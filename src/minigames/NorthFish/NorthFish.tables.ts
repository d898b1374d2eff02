import { ONLY_WHILE_ANNOUNCED } from '@/core/activity/constants';
import { item_type } from '@/core/enums/ComConst';
import { eachPeriod } from '@/tables/eachPeriod';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CREATURES } from './creatures';
import { FEED, FINE_FEED, PEACH, SCALE, TOKEN } from './items';
import { PERIODS } from './periods';

declare module '@/tables/Tables' {
  interface Tables {
    bmrk_264: bmrk_264;
    bmyy_264: bmyy_264;
  }

  interface huodong_209 {
    /** The activities of one event have the same. */
    readonly version: number;
  }

  /** The pictures of a period. */
  interface bmrk_264 {
    readonly id: number;
    /** Behind the entrance, the feeding, the start of the race, the trial and the blessing. */
    readonly bg: string;
    readonly bmbg: string;
    readonly bprkbg: string;
    readonly slbg: string;
    readonly cfbg: string;
    /** The track of the race. */
    readonly bp: string;
    /** Who brings the gifts, and the blessings for purchases. */
    readonly zl: string;
    readonly tgcf: string;
    /** The portrait beside the first recharge. */
    readonly sc: string;
  }

  /** The stages of the creature. */
  interface bmyy_264 {
    readonly id: number;
    readonly qs: number;
    readonly jd: number;
    readonly name: string;
    /** What it is called at any stage. */
    readonly bpwb: string;
    /** The picture of its name; with "head_" before it, that of its head. */
    readonly pic: string;
    readonly spine: string;
    readonly model: string;
    /** Its picture over the rewards of its growth. */
    readonly jddt: string;
    /** The first stage says which entrance the period has, 1 or 2. */
    readonly zylx: number;
  }
}

const { north_fish_main, north_fish, north_fish_run, north_fish_weekCard } = UIConstEnum;
const { NorthFish_cifu, NorthFish_shilian, NorthFish_duihuan, NorthFish_shouchong } = UIConstEnum;
const VERSION = 1;

const ACTIVITIES = [
  { id: north_fish, name: '饲鲲', icon: 'kun-feeding' },
  { id: north_fish_run, name: '竞渡', icon: 'kun-race' },
  { id: NorthFish_cifu, name: '赐福', icon: 'kun-blessing' },
  { id: NorthFish_shilian, name: '试炼', icon: 'kun-trial' },
  { id: NorthFish_duihuan, name: '兑换', icon: 'kun-exchange' },
  { id: north_fish_weekCard, name: '周卡', icon: 'kun-week-card' },
  // It has a screen of its own instead of a tab.
  { id: NorthFish_shouchong, name: '首充', icon: '' },
] as const;

const PICTURES = {
  bmbg: 'kunSeaBg',
  bprkbg: 'kunSeaBg',
  slbg: 'kunSeaBg',
  cfbg: 'kunSeaBg',
  bp: 'kunTrackBg',
  zl: 'fisherman',
  tgcf: 'elder',
  sc: 'kun_2',
};

const item = { leixing: item_type.cost, get: [north_fish] };

export default {
  bmrk_264: [
    { id: 1, bg: 'kunGateBg', ...PICTURES },
    { id: 2, bg: 'kunNorthBg', ...PICTURES },
  ],
  bmyy_264: eachPeriod(PERIODS, CREATURES, ({ figure, name }, ids, jd) => ({
    ...ids,
    jd,
    name,
    bpwb: '鲲',
    zylx: ids.qs,
    pic: figure,
    spine: figure,
    model: figure,
    jddt: `rising_${figure}`,
  })),
  daoju_201: [
    {
      id: FEED,
      name: '银鱼',
      icon: FEED,
      quality: 1,
      ...item,
      tiaozhuan: north_fish,
      miaoshu: '北冥渔翁的鱼篓里最多的小鱼，鲲一口能吞一篓。',
    },
    {
      id: FINE_FEED,
      name: '锦鲤',
      icon: FINE_FEED,
      quality: 4,
      ...item,
      tiaozhuan: north_fish,
      miaoshu: '鳞上带着霞光的鲤鱼，鲲吃了长得格外快。',
    },
    {
      id: SCALE,
      name: '鲲鳞',
      icon: SCALE,
      quality: 3,
      ...item,
      tiaozhuan: NorthFish_duihuan,
      miaoshu: '鲲长大时褪下的鳞片，北冥的集市只认它。',
    },
    {
      id: TOKEN,
      name: '赐福令',
      icon: TOKEN,
      quality: 5,
      ...item,
      tiaozhuan: NorthFish_cifu,
      miaoshu: '北冥之主亲赐的令牌，凭它可得一次赐福。',
    },
    {
      id: PEACH,
      name: '逐浪桃',
      icon: PEACH,
      quality: 3,
      ...item,
      tiaozhuan: north_fish_run,
      miaoshu: '鲲最爱的零嘴，竞渡时喂上一颗，立刻游得飞快。',
    },
  ],
  // What the currency bar counts, period by period.
  xtcs_206: [{ id: 214_812, other: [[SCALE, SCALE]] }],
  huodong_209: ACTIVITIES.map(({ id, name, icon }, index) => ({
    id,
    type: id,
    main_icon: north_fish_main,
    version: VERSION,
    name,
    icon,
    paixu: index,
  })),
  xitong_204: ACTIVITIES.map(({ id, name }) => ({ ID: id, name, or: ONLY_WHILE_ANNOUNCED, ios: 1 })),
  shuoming_603: [
    {
      id: 4101,
      neirong: [
        '[b]饲鲲[/b]',
        '1. 投喂[color=#0b6000]银鱼[/color]与[color=#0b6000]锦鲤[/color]可增加成长值，投喂时有几率触发暴击。',
        '2. 成长值达到要求时，鲲会进阶并进入下一形态。',
        '3. 每一阶都有奖励，可在进阶奖励中领取。',
        '4. 购买周卡可提升暴击几率，并解锁1.5倍暴击。',
        '5. 成长排行的奖励在活动结束后通过邮件发放。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
