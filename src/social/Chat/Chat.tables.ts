/*
 * Supplies the table rows that the chat needs: its tabs, the notices, its limits and the texts of
 * refusals. Client and server meet in these rows by id, so an id can't be changed here alone.
 */
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

/**
 * Merges with the interface of the same name in the tables' module, so that rows can have these
 * two columns and still be checked.
 */
declare module '@/tables/Tables' {
  interface guangbo_207 {
    /** Where it appears: see `NOTICE_PLACES`. */
    readonly type: number;
    /** What runs across the screen. */
    readonly notice: string;
  }
}

const { zongzu_trial, hundun_trial, NorthFish_shilian } = UIConstEnum;
const { XianMoZhiZhan_porch, xianYuan_Qiang } = UIConstEnum;

/**
 * Builds a clickable piece of text: the target qiecuo with the text 点击观看 becomes
 * [url=qiecuo]点击观看[/url].
 */
const link = (target: UIConstEnum | string, text: string) => `[url=${target}]${text}[/url]`;

/**
 * Chat.zone.ts reads the limits by their constants: with LongestText at 60, a message of 60
 * characters passes and one of 61 is refused with status 45101. Its ChatRefusal numbers must match
 * the rows of ztm_007, and its SHARED_DUEL the notice 2011.
 */
export default {
  xitong_204: [
    { ID: UIConstEnum.chat, name: '聊天', ios: 1 },
    { ID: UIConstEnum.chat_system, name: '系统', ios: 1 },
    { ID: UIConstEnum.chat_cross, name: '跨服', ios: 1 },
    { ID: UIConstEnum.chat_world, name: '世界', ios: 1 },
    { ID: UIConstEnum.chat_gang, name: '宗族', ios: 1 },
    { ID: UIConstEnum.chat_private, name: '私聊', ios: 1 },
    { ID: UIConstEnum.chat_expose, name: '举报', ios: 1 },
  ],
  guangbo_207: [
    { id: 1001, type: 3, notice: '恭喜{0}获得{1}', notice2: '恭喜{0}获得{1}', key: '0_itemName' },
    { id: 1002, type: 1, notice2: '{0}破开天兽蛋，烛龙睁眼，天光大亮' },
    { id: 1003, type: 2, notice: '仙界将于{0}分钟后维护，请各位道友及时下线' },
    { id: 1004, type: 4, notice2: '{0}踏入仙途，各位道友多多关照' },
    { id: 1005, type: 5, notice: '宗族升至{0}级', notice2: '宗族升至{0}级' },
    // What players show to others: the message itself says what the link is about.
    { id: 2011, notice2: `我刚与人切磋了一场，${link('qiecuo', '点击观看')}` },
    { id: 2021, notice2: `仙魔之战缺人，${link(XianMoZhiZhan_porch, '加入队伍')}` },
    { id: 4010, notice2: `混沌试炼又有突破，${link(hundun_trial, '观看录像')}` },
    { id: 4011, notice2: `鲲鹏试炼又有突破，${link(NorthFish_shilian, '观看录像')}` },
    { id: 4901, notice2: `宗族试炼又有突破，${link(zongzu_trial, '观看录像')}` },
    { id: 5201, notice2: `{0}与{1}结下仙缘，${link(xianYuan_Qiang, '前往仙缘墙')}` },
    { id: 5401, notice2: `愿寻一位有缘人同修，${link(xianYuan_Qiang, '前往仙缘墙')}` },
  ],
  xtcs_206: [
    // The longest message.
    { id: Constant.LongestText, num: 60 },
    // So many lines of the system are shown.
    { id: 200104, num: 30 },
    // Reports a day.
    { id: Constant.ReportsADay, num: 10 },
  ],
  ztm_007: [
    { id: 45101, wz: '发言字数超出限制' },
    { id: 45102, wz: '对方不存在' },
  ],
} satisfies TableRows;
