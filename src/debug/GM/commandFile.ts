/*
 * Makes the debug panel's commands in code and provides them as the asset 'gm' of the login
 * module, which the panel loads by that name. Small builders turn short rows into commands, and
 * one function per page collects them. The panel finds pages by number, so the order of the groups
 * matters as much as their content.
 */
import { ModuleDef } from '@/core/start/ModuleDef';
import { provideMade } from '@/layer/assets/Assets';
import { type Command, CommandStyle } from './Command';

export interface CommandFile {
  readonly groups: readonly { readonly title: string; readonly data: readonly Command[] }[];
}

const { TYPE1_TOOP_EQUIP, TYPE2_INPUT, TYPE3_NO_INPUT, TYPE4_TIMER, TYPE5_HUO_BI } = CommandStyle;
const MOMENT = '2022-07-25 00:01:00';
/**
 * One array shared by the commands that add or mail items; replace a command's text rather than
 * changing it in place.
 */
const STONES = ['淬灵石', '1'];

type Type = Command['type'];

/** Labels that belong to further fields come after a slash. */
function command(titles: string, type: Type, index: number, text = ['1'], style = TYPE2_INPUT): Command {
  // '添加物品/数量：' gives the titles '添加物品' and '数量：', which STONES fills with one text each. The
  // default text is a new array at each call.
  return { style, type, index, title: titles.split('/'), text };
}

/**
 * Commands without input have an empty text array, not the usual ['1'].
 */
const plain = (title: string, type: Type, index: number) => command(title, type, index, [], TYPE3_NO_INPUT);

const roles = () => [
  command('主线跳关卡', 1, 10011, ['1010']),
  command('添加物品/数量：', 1, 10001, STONES, TYPE1_TOOP_EQUIP),
  plain('清空背包', 1, 10002),
  command('添加铜币', 1, 10012, ['10000']),
  command('添加等级', 1, 10013),
  command('添加经验', 1, 10014, ['1000']),
  command('挂机 0关 1开', 1, 10015),
  command('增加货币类型/数量', 1, 0, ['3', '1000'], TYPE5_HUO_BI),
  plain('变强:获得全套升阶道具', 1, 10003),
  plain('变强:获得一套最强装备', 1, 10004),
  command('速度', 1, 10016),
  command('后端战斗打印', 'serverLog', 10006),
  command('转生等级', 1, 10017),
  command('符文id', 1, 10018),
  command('特权类型', 1, 10019),
  command('试炼类型', 1, 10020),
  command('隐藏UI', 'YingCangUI', 0),
  command('隐藏GM按钮', 'YingCangGM', 0),
];

/**
 * The text '1_1_1' of the last row is in the form that localActions takes apart: type 1, index 1
 * and content '1'.
 */
const systems = () => [
  command('系统重置', 2, 1, ['100800']),
  command('个人邮件物品/数量：', 2, 2, STONES, TYPE1_TOOP_EQUIP),
  command('全服邮件物品/数量：', 2, 3, STONES, TYPE1_TOOP_EQUIP),
  plain('清空所有邮件', 2, 4),
  command('异兽Id/异兽星级', 1, 10005, ['404080', '6']),
  command('一键获得异兽并升级所有异兽异兽星级_等级_阶数', 2, 5, ['6_100_2']),
  command('一键获得所有最高星元神', 2, 6),
  command('调整进化等级（填进化id）', 2, 7),
  command('升满法宝星级', 2, 8),
  command('法相满星满觉醒', 2, 9),
  command('星宿一键满星', 2, 10),
  command('妖塔跳级', 2, 11),
  command('万界霸主阶段/轮次', 2, 20101, ['1', '1']),
  command('Gm', 'Gm', 2, ['1_1_1']),
];

/**
 * The two rows on the cross-server time must stay first, since the panel writes the server's
 * answer into the first two commands of this page.
 */
const servers = () => [
  command('修改跨服时间:', 10, 1, [MOMENT], TYPE4_TIMER),
  command('跨服时间打印', 10, 6, ['0']),
  { ...command('修改服务器时间:', 3, 1, [MOMENT], TYPE4_TIMER), time: 'time' as const },
  { ...command('修改开服时间:', 3, 2, [MOMENT], TYPE4_TIMER), time: 'openTime' as const },
  command('服务器状态0维护1正常2火爆3白名单', 3, 3),
  command('获取中央服时间', 10, 2),
  command('清排行', 3, 4),
  plain('查询版本号:', 3, 19),
  command('修改版本号:', 3, 19, ['修改需要等20秒'], TYPE4_TIMER),
  plain('查询资源版本号:', 3, 20),
  command('修改资源版本号:', 3, 20, ['修改需要等20秒'], TYPE4_TIMER),
  command('大分组重新分组', 10, 3),
  command('神兽试炼重新分组', 10, 4),
];

/**
 * The rows with a word as type have a client action of that name in localActions; the last one is
 * found there by type and index, as '5_9999'.
 */
const others = () => [
  plain('完成当前任务', 5, 1),
  command('接取任务', 5, 2),
  command('热更开始区号', 5, 3),
  command('脚本开始区号', 5, 4),
  plain('请求跨服', 5, 5),
  plain('开关协议打印', 'openPro', 2),
  plain('开关控制台', 'openConsole', 3),
  plain('断开socket', 'closeSocket', 2),
  command('eval', 5, 9999, ['输入代码']),
];

/**
 * Each label between slashes has its own text at the same place, so four labels need four texts.
 */
const activities = () => [
  command('活动Id/期数/开始时间/结束时间', 6, 1, ['1', '1', 'time', 'time']),
  command('活动Id/期数/1开启2关闭', 6, 2, ['1', '1', '1']),
  command('活动Id/期数/开始时间/结束时间/序号', 6, 3, ['1', '1', 'time', 'time', '1']),
  command('1:战力2:正式/轮数/state: 状态 1：准备，2：战斗', 6, 4, ['1', '1', '1']),
  command('获取开始的活动', 6, 5),
];

/**
 * Places count from 0: the server's commands must stay at 2 and the activities at 5, where the
 * panel's constants expect them.
 */
const makeFile = (): CommandFile => ({
  groups: [
    { title: '角色', data: roles() },
    { title: '系统GM', data: systems() },
    { title: '活动GM', data: servers() },
    { title: '战斗GM', data: [command('战斗类型', 4, 1)] },
    { title: '其他GM', data: others() },
    { title: '活动GM', data: activities() },
  ],
});

// Registration happens on import, so this module must be loaded before the panel asks for 'gm'.
// Other paths of the login module get undefined.
provideMade(ModuleDef.GAME_Login, (path) => (path === 'gm' ? makeFile() : undefined));
