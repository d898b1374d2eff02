/*
 * Lays out the hunt's pop-ups: the boxes of one boss, the stage rewards, the damage ranking and
 * the result of a battle, together with the cells their lists repeat. The windows hold fixed
 * frames and captions, and the lists, names and numbers are left to be filled in. What differs
 * between cells of one kind is chosen by controller pages, so a cell needs its pages set as well
 * as its texts.
 */
import { gained } from '@/battle/JieSuan/gained.layout';
import { image, layout, list, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint, goods, line } from '@/ui/widgets/parts';
import type { ComZongZuLieYao3 as Stage } from './ComZongZuLieYao3';
import type { ComZongZuLieYao4 as Box } from './ComZongZuLieYao4';
import type { ComZongZuLieYao5 as Place } from './ComZongZuLieYao5';

/**
 * Common to the stage list and the ranking, which add their own place and size. With the gap of 8,
 * five stage rows take 5 * 134 + 4 * 8 = 702 of the 706 in height, and seven ranking rows take 832
 * of 840. The rows are as wide as their lists, so a change of one width needs the other.
 */
const rows = { rows: 'down', gap: 8, padding: [0, 4], virtual: true, selection: 'none' } as const;

/** The head of the defeated boss rises from the paper. */
export const ZongZuLieYaoBaoxiangView = layout({
  size: [672, 1096],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [146, 0], scale: 0.9, untouchable: true }),
    paper: image('pop', { left: 0, right: 0, top: 180, bottom: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [240, 88], size: [192, 192], untouchable: true }),
    leftBt: use<UIButton>('Common/PrevBtn', { at: [48, 280] }),
    rightBt: use<UIButton>('Common/NextBtn', { at: [536, 280] }),
    txt_ywmz: text({
      ...look.itemName,
      fontSize: 40,
      lineHeight: 56,
      at: [136, 288],
      size: [400, 56],
      align: 'center',
    }),
    txt_desc: text({ ...look.section, at: [136, 346], size: [400, 32], align: 'center' }),
    list_box: list<Box>('ZongZuLieYao/ComZongZuLieYao4', {
      at: [28, 392],
      size: [616, 616],
      rows: 'grid',
      perLine: 3,
      gap: [10, 12],
      padding: [4, 4],
      virtual: true,
      selection: 'none',
    }),
    hintLb: text({
      ...look.body,
      text: '每只妖王的宝箱，每人只可开启一个',
      at: [28, 1022],
      size: [616, 34],
      align: 'center',
    }),
    hint: closeHint,
  },
});

/**
 * Parts for the page `closed`. The caption and the finder's name have the same place and size, and
 * they never cover each other because `c1` is on one page at a time. Three cells fill the grid's
 * width exactly: 3 * 196, two gaps of 10 and a padding of 4 on both sides make 616.
 */
const closed = { show: { c1: 'closed' } } as const;
/**
 * Parts for the page `open`. A spread is shallow, so a second `show` on the same part would
 * replace this one whole. That is why the ring, which depends on `isSelfCtr` as well, writes out
 * both conditions itself. The finder's name can add its `when` freely, since that is another key.
 */
const open = { show: { c1: 'open' } } as const;

/** A box: still closed, or with what somebody has found in it. */
export const ComZongZuLieYao4 = layout({
  size: [196, 192],
  controllers: { c1: ['closed', 'open'], isSelfCtr: ['other', 'own'] },
  children: {
    well: image('well', { fill: 0 }),
    ring: image('cell-on', { fill: -6, show: { c1: 'open', isSelfCtr: 'own' } }),
    img_touch: use<UIButton>('ZongZuLieYao/ClosedChest', { at: [38, 18], ...closed }),
    closedLb: text({
      ...look.label,
      text: '未开启',
      at: [4, 148],
      size: [188, 28],
      align: 'center',
      ...closed,
    }),
    chest: image('items/chest-gold-open', { at: [6, 32], size: [104, 104], ...open }),
    com_item: use<GridCom>('Common/GridCom', { at: [108, 54], pivot: [0, 0], scale: 76 / 112, ...open }),
    txt_name: text({
      ...look.label,
      at: [4, 148],
      size: [188, 28],
      align: 'center',
      ...open,
      when: { isSelfCtr: { own: { color: ColorUtil.GREEN } } },
    }),
  },
});

/** The whole slot takes the tap. */
export const ClosedChest = layout({
  kind: 'button',
  size: [120, 120],
  pivot: [0.5, 0.5],
  reach: [190, 180],
  children: { chest: image('items/chest-gold', { fill: 0 }) },
});

/**
 * The strip for the boss boxes hangs from the bottom edge, while the list is placed from the top.
 * The list ends at 104 + 706 = 810 and the well begins at 978 - 32 - 120 = 826, so 16 remain
 * between them. A change of the window's height moves the strip but not the list. In the rows, the
 * button, the text and the flag at the right belong to one page of `c1` each, so a row shows one
 * of them.
 */
export const ZongZuLieYaoStageView = layout({
  size: [704, 978],
  opaque: false,
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '阶段奖励' }),
    list_stage: list<Stage>('ZongZuLieYao/ComZongZuLieYao3', { ...rows, at: [24, 104], size: [656, 706] }),
    well: image('well', { left: 24, bottom: 32, size: [656, 120] }),
    chest: image('items/chest-gold', { left: 44, bottom: 44 }),
    boxLb: text({ ...look.section, text: '妖王宝箱', left: 160, bottom: 94 }),
    hintLb: text({ ...look.small, text: '每击败一只妖王，可开启一个', left: 160, bottom: 58 }),
    btn_box: use<ComBtn1>('Common/ComBtn1', { right: 44, bottom: 56, size: [152, 72], title: '开 启' }),
  },
});

/** What a stage brings, and how many of its bosses are defeated. */
export const ComZongZuLieYao3 = layout({
  size: [656, 134],
  controllers: { c1: ['ready', 'ahead', 'taken'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_jdm: text({ ...look.section, at: [20, 10], size: [220, 32] }),
    bar_jindu: use<UIBar>('Common/PlainBar', { at: [248, 13], size: [160, 26] }),
    countLb: text({ ...look.label, at: [420, 12] }),
    list_reward: goods([20, 46], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领 取', show: { c1: 'ready' } }),
    aheadLb: text({ ...line.claimed, text: '', show: { c1: 'ahead' } }),
    claimed: use<UILabel>('Common/Flag', { right: 32, centerY: 0, title: '已领取', show: { c1: 'taken' } }),
  },
});

/**
 * The player's own place is a separate row below the list, so it stays in view however far the
 * list is scrolled. It is the same component at the same left edge, which keeps the columns in
 * line. The list ends at 944 and this row starts at 956.
 */
export const ZongZuLieYaoRankView = layout({
  size: [704, 1104],
  opaque: false,
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '伤害排行' }),
    list_rank: list<Place>('ZongZuLieYao/ComZongZuLieYao5', { ...rows, at: [40, 104], size: [624, 840] }),
    com_self: use<Place>('ZongZuLieYao/ComZongZuLieYao5', { at: [40, 956] }),
  },
});

/**
 * Light text for the player's own row, needed because the paper changes to `track` on the same
 * page. The place, the name and the damage share it. A text that gets a further `when` after this
 * spread loses the colour, as the later key replaces the whole object.
 */
const onOwn = { when: { rankCtr: { own: { color: CREAM } } } } as const;

/** A member by his damage; the player's own row is dark. */
export const ComZongZuLieYao5 = layout({
  size: [624, 112],
  controllers: { rankCtr: ['listed', 'own'] },
  children: {
    paper: image('row', { fill: 0, when: { rankCtr: { own: { sprite: 'track' } } } }),
    indexLb: text({
      ...look.itemName,
      ...onOwn,
      fontSize: 26,
      at: [8, 37],
      size: [104, 38],
      align: 'center',
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [120, 12], size: [88, 88] }),
    txt_name: text({ ...look.section, ...onOwn, at: [224, 40], size: [220, 32] }),
    txt_num: text({ ...look.section, ...onOwn, right: 24, top: 40, align: 'right' }),
  },
});

/**
 * Two of the parts are taken out because the result view holds them under other names, `txt_desc2`
 * and `rewardList1`. The rest keep their names when spread into the view, so a part called
 * `txt_desc`, `txt_desc1` or `txt_num` among them would replace the one written before it.
 */
const { descLb, rewardList, ...rules } = gained(808);

/** After a battle: the damage, and what it has brought. */
export const ZongZuLieYaoJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.sign, text: '洞天猎妖', fontSize: 48, at: [56, 586], size: [608, 56] }),
    txt_desc1: text({ ...look.section, text: '本次伤害', at: [56, 658], size: [608, 32], align: 'center' }),
    txt_num: text({
      ...look.itemName,
      fontSize: 60,
      lineHeight: 72,
      at: [56, 694],
      size: [608, 72],
      align: 'center',
    }),
    ...rules,
    txt_desc2: descLb,
    rewardList1: rewardList,
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
