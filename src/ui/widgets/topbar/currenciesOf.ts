/*
 * Answers which two currencies the top bar counts for a system. currenciesOf looks the system up
 * in CHOICES, where a pair is taken as it is and a function is called with the arg of the screen.
 * Systems without an entry get JADE and STONES. A null means that no pair can be told yet, and
 * UITopItem then leaves its display alone.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { findInstance } from '@/layer/classes';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { getConstCfg, getConstNum } from '../common/settings';

/** The ids of what the bar counts. */
export type Currencies = readonly [first: number, second: number];

type Choice = Currencies | ((arg: number | undefined) => Currencies | null);

const { xian_yu: JADE, ling_shi: STONES, xian_yuan, ling_yuan, sword_point, wendao } = AttrNameConst;
const CHAOS_ITEM = 3_200_110;
const STAR_DUST = 34;
const FRIENDLY_SUMMON = 2;

/**
 * A missing constant, entry or value gives 0, which ofNorthFish relies on for its fallback.
 */
const other = (constant: number, entry: number, value: number): number =>
  getConstCfg(constant)?.other[entry]?.[value] ?? 0;

/** The screen has to say which, and shows nothing new until it does. */
const named = (arg: number | undefined): Currencies | null => (arg === undefined ? null : [JADE, arg]);

function ofShop(arg: number | undefined): Currencies | null {
  // An arg without a row ends in null rather than in an error.
  const [first, second] = Config.fslx_214[arg ?? 0]?.hb[0] ?? [];
  return first === undefined || second === undefined ? null : [first, second];
}

function ofSummon(arg: number | undefined): Currencies | null {
  const row = Config.fuhua_211[arg ?? 0];
  // The id sits in different places: a row [13, 0, 100] of dan_huobi gives 13, a row [1, 1001, 1]
  // of dan_daoju gives 1001.
  const second = arg === FRIENDLY_SUMMON ? row?.dan_huobi[0]?.[0] : row?.dan_daoju[0]?.[1];
  return second === undefined ? null : [JADE, second];
}

/** A period that the tables don't know yet counts what the first one does. */
function ofNorthFish(): Currencies {
  const period = findInstance('NorthFishCtrl')?.curQs || 1;
  // Periods count from 1, the values from 0. With values 7, 8, 9, period 2 gives 8; period 4 finds
  // nothing, gets 0 and falls back to 7.
  return [JADE, other(214812, 0, period - 1) || other(214812, 0, 0)];
}

const CHOICES: Readonly<Record<number, Choice>> = {
  [UIConstEnum.shop]: ofShop,
  [UIConstEnum.fuhuaYeQian]: ofSummon,
  [UIConstEnum.YuanShengChoujiang]: named,
  [UIConstEnum.FaBaoChouJiang]: named,
  [UIConstEnum.faxiang_ganwu]: named,
  [UIConstEnum.shenYanxi]: named,
  [UIConstEnum.xianlingdian]: [xian_yuan, ling_yuan],
  [UIConstEnum.zhuxianjianzhen]: [JADE, sword_point],
  [UIConstEnum.sanhuang]: [JADE, wendao],
  // Pairs that read the tables are functions, so that the lookup happens when a screen asks and
  // not while this module loads.
  [UIConstEnum.youli]: () => [JADE, getConstNum(200807)],
  [UIConstEnum.treasure_main]: () => [JADE, other(212501, 0, 1)],
  [UIConstEnum.PengLaiGe_Main]: () => [JADE, getConstNum(214509)],
  [UIConstEnum.NiuDang_entry]: () => [other(215304, 0, 0), other(215304, 1, 0)],
  [UIConstEnum.north_fish_main]: ofNorthFish,
  [UIConstEnum.hunduan_act]: [JADE, CHAOS_ITEM],
  [UIConstEnum.hunduan_act1]: [JADE, CHAOS_ITEM],
  [UIConstEnum.hunduan_act2]: [JADE, CHAOS_ITEM],
  [UIConstEnum.hunduan_act3]: [JADE, CHAOS_ITEM],
  [UIConstEnum.hunduan_act4]: [JADE, CHAOS_ITEM],
  [UIConstEnum.hunduan_act5]: [JADE, CHAOS_ITEM],
  [UIConstEnum.LunarMasion]: [JADE, STAR_DUST],
};

/** What the bar counts on the screen of a system; null while the system has not said enough. */
export function currenciesOf(sysId: number | undefined, arg: number | undefined): Currencies | null {
  const choice = CHOICES[sysId ?? 0] ?? [JADE, STONES];
  return typeof choice === 'function' ? choice(arg) : choice;
}
