/*
 * Describes the dialogs for tasks, reports and honours, the rows in their lists, and the screen
 * between seasons. The keys under children and controllers are the names by which the view classes
 * reach their parts, so renaming one means changing the class as well. The order of a controller's
 * pages matters too, because views choose pages by index. Parts that take turns share a place and
 * are tied to a page through show.
 */
import { dialog, dialogTabs, foes, rows, taskRow } from '@/arenas/Ladder/ladderLists';
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComZongZuLinDiItem0 as Battle } from './ComZongZuLinDiItem0';
import type { ComZongZuLinDiItem3 as Task } from './ComZongZuLinDiItem3';
import type { ComZongZuLinDiItem4 as Guild } from './ComZongZuLinDiItem4';
import type { ComZongZuLinDiMVPItem as Mvp } from './ComZongZuLinDiMVPItem';
import type { ComZongZuLinDiRankItem as Standings } from './ComZongZuLinDiRankItem';

/**
 * Both task lists lie at the same place and differ just in the page of c1 that shows them, so one
 * is seen at a time.
 */
const tasks = (page: string) =>
  list<Task>('ZongZuLinDi/ComZongZuLinDiItem3', {
    ...rows,
    at: [48, 200],
    size: [624, 600],
    show: { c1: page },
  });

/**
 * The page passed to the view's open is an index into c1: 0 is daily, 1 is season. The tabs and
 * the lists hang on the same controller, so they cannot drift apart.
 */
export const ZongZuLinDiTaskView = layout({
  size: [720, 840],
  controllers: { c1: ['daily', 'season'] },
  children: {
    baseBg: dialog('任务'),
    ...dialogTabs('c1', { btn_meireTask: '每日任务', btn_saijiTask: '赛季任务' }),
    list_meire: tasks('daily'),
    list_saiji: tasks('season'),
  },
});

/**
 * The same row as the ladder's tasks under a name of this package, so a change to taskRow reaches
 * both.
 */
export const ComZongZuLinDiItem3 = layout(taskRow);

/**
 * The tip starts hidden, and the view shows it when there are no reports. It lies within the area
 * of the list, which is empty at that moment.
 */
export const ZongZuLinDiRecordView = layout({
  size: [720, 1000],
  children: {
    baseBg: dialog('战报'),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 420, title: '暂无战报', hidden: true }),
    list_record: list<Battle>('ZongZuLinDi/ComZongZuLinDiItem0', {
      ...rows,
      at: [48, 104],
      size: [624, 860],
    }),
  },
});

/**
 * Both bars share height and size, so just x differs. At 20 and 404 with a width of 200 they end
 * at 220 and 604, which leaves 20 on either side of a row 624 wide.
 */
const health = (x: number) => use<UIBar>('Common/PlainBar', { at: [x, 138], size: [200, 20] });

/**
 * The label is written for a win, and the page lost replaces its text and colour. It stands in the
 * middle: 272 on either side of its 80 makes 624. The replay button is centred likewise, with 238
 * on either side of 148.
 */
export const ComZongZuLinDiItem0 = layout({
  size: [624, 216],
  controllers: { c1: ['won', 'lost'] },
  children: {
    ...foes,
    resultLb: text({
      ...look.sign,
      text: '胜',
      color: ColorUtil.GREEN,
      at: [272, 64],
      size: [80, 56],
      when: { c1: { lost: { text: '败', color: ColorUtil.CRIMSON } } },
    }),
    bar_leftHp: health(20),
    bar_rightHp: health(404),
    btn_huifang: use<ComBtn1>('Common/ComBtn1', { at: [238, 144], size: [148, 60], title: '回放' }),
  },
});

/**
 * The two parts share one place and take turns by the page of c1. The order must stay mvp,
 * standings, because the view sets the page by index, and the screen between seasons opens it with
 * 0.
 */
export const ZongZuLinDiMVPView = layout({
  size: [720, 980],
  controllers: { c1: ['mvp', 'standings'] },
  children: {
    baseBg: dialog('赛季荣誉'),
    ...dialogTabs('c1', { btn_MVP: 'MVP', btn_rank: '宗族排名' }),
    com_mvp: use<Mvp>('ZongZuLinDi/ComZongZuLinDiMVPItem', { at: [48, 200], show: { c1: 'mvp' } }),
    com_rank: use<Standings>('ZongZuLinDi/ComZongZuLinDiRankItem', {
      at: [48, 200],
      show: { c1: 'standings' },
    }),
  },
});

/**
 * Spread into the parts that need a best player, so that they appear and vanish together. The
 * label 虚位以待 takes the opposite page. The reward and the text below it carry neither and stay in
 * view in both cases.
 */
const chosen = { show: { c2: 'chosen' } } as const;
/**
 * Pinned to both sides and aligned to the middle, so a name of any length is centred without a
 * fixed width.
 */
const centred = { ...look.section, left: 0, right: 0, align: 'center' } as const;

/** The best player of a season, and what it brings him. */
export const ComZongZuLinDiMVPItem = layout({
  size: [624, 740],
  controllers: { c2: ['none', 'chosen'] },
  children: {
    well: image('well', { at: [0, 0], size: [624, 440] }),
    stand: use('Common/Stage', { centerX: 0, top: 0, ...chosen }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [312, 346],
      scale: 1.2,
      untouchable: true,
      ...chosen,
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [24, 20], ...chosen }),
    txt_ghname: text({ ...centred, top: 452, ...chosen }),
    txt_name: text({ ...look.itemName, left: 0, right: 0, top: 482, align: 'center', ...chosen }),
    noneLb: text({ ...look.sign, text: '虚位以待', left: 0, right: 0, top: 190, show: { c2: 'none' } }),
    txt_jifenNum: text({ ...centred, top: 526, ...chosen }),
    list_reward: goods([256, 572], 1, 112),
    txt_jifendesc: text({ ...look.body, left: 0, right: 0, top: 698, align: 'center' }),
  },
});

/**
 * As large as the best player's page, since both fill the same place in the dialog. The tip starts
 * hidden and has to be shown by code when the ranking is empty.
 */
export const ComZongZuLinDiRankItem = layout({
  size: [624, 740],
  children: {
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 240, title: '暂无排名', hidden: true }),
    list_rank: list<Guild>('ZongZuLinDi/ComZongZuLinDiItem4', { ...rows, at: [0, 0], size: [624, 740] }),
  },
});

/**
 * The columns are fitted to each other: the rank ends at 114, the names start at 120 and the
 * guild's name ends at 340, 20 before the goods. A wider name would run under them.
 */
export const ComZongZuLinDiItem4 = layout({
  size: [624, 112],
  children: {
    paper: image('row', { fill: 0 }),
    indexLb: text({ ...look.itemName, fontSize: 26, at: [6, 37], size: [108, 38], align: 'center' }),
    txt_serverName: text({ ...look.label, at: [120, 18] }),
    txt_ghName: text({ ...look.section, fontSize: 26, at: [120, 50], size: [220, 34] }),
    list_reward: goods([360, 18], 3),
  },
});

/** Between two seasons. */
export const ZongZuLinDiNotOpenView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      middleLand: image('pieces/land-middle', { at: [-40, 504] }),
      ownLand: image('pieces/land-own', { at: [500, 496] }),
      sun: use('Common/Sun', { at: [80, 124], pivot: [0, 0], scale: 560 / 420, untouchable: true }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 424], untouchable: true }),
      panel: image('pop', { at: [8, 696], size: [704, 544] }),
      left: image('rule-l', { at: [64, 754] }),
      restLb: text({ ...look.section, text: '赛季未开启', centerX: 0, top: 740 }),
      right: image('rule-r', { right: 64, top: 754 }),
      txt_desc: text({ ...look.body, lineHeight: 52, at: [56, 800], size: [608, 260] }),
      btn_rank: use<MainBtn>('Common/MainBtn', { at: [180, 1088], title: '上期排名' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '宗族领地' }),
  },
});
