/*
 * Supplies rows that say where currencies are to be had and what those systems are called. WAYS
 * pairs a currency with its systems, and the export turns each entry into a row of daoju_201. The
 * systems are numbers of UIConstEnum, the same that WayBtn takes in setData.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface xitong_204 {
    /** Its picture and its name among the ways to get something. */
    readonly icon?: string;
    /**
     * WayBtn shows it as its title, which stays empty without it.
     */
    readonly name?: string;
  }
}

const money = AttrNameConst;
const way = UIConstEnum;

/** Where currencies are to be had; items say so themselves. */
const WAYS: readonly (readonly [currency: number, ...systems: number[]])[] = [
  [money.xian_yu, way.task, way.daily_trial, way.recharge],
  [money.ling_shi, way.MainLineGuaji, way.daily_trial, way.jbp],
  [money.sheng_wang, way.xiuLuoZhanchang_Main],
  [money.zhan_gong, way.tiandibang, way.fengshenbang],
  [money.you_qing_dian, way.friend],
  [money.ling_yuan, way.fusangshu_fenjie],
  [money.xian_yuan, way.WenDingSanJie_BaoMing],
  [money.yi_shou_jing_po, way.fuhuaYeQian],
  [money.yi_shou_can_hun, way.fusangshu_bingjie],
  [money.yuanshen_suipian, way.YuanShengChoujiang],
  [money.sword_point, way.zhuxianjianzhen],
  [money.gong_de, way.DianFengDuiJue_Main],
  [money.fabao_fragment, way.fusangshu_fenjie],
  [money.wendao, way.sanhuang],
];

/**
 * The first number of an entry becomes the id and the rest the list: ling_shi gets MainLineGuaji,
 * daily_trial and jbp. The ios mark keeps a way visible where isIosHide holds.
 */
export default {
  daoju_201: WAYS.map(([id, ...get]) => ({ id, get })),
  xitong_204: [
    { ID: way.task, name: '任务', ios: 1 },
    { ID: way.MainLineGuaji, name: '挂机', ios: 1 },
    { ID: way.friend, name: '好友', ios: 1 },
    { ID: way.fuhuaYeQian, name: '孵化', ios: 1 },
    { ID: way.YuanShengChoujiang, name: '元神召唤', ios: 1 },
    { ID: way.SixiangTa_MainView, name: '四象塔', ios: 1 },
    { ID: way.fusangshu_bingjie, name: '兵解', ios: 1 },
    { ID: way.fusangshu_fenjie, name: '分解', ios: 1 },
  ],
} satisfies TableRows;
