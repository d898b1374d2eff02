/*
 * Lays out the season's ranking: the first place with its figure and rewards, a list of the places
 * after it, and a foot with the player's own standing and two team buttons. The first place and
 * the rows both switch on c1 between a holder and the points that a free place takes. Sheet and
 * list reuse the shared scene parts with new edges that must follow the spread; 596 and 620 keep
 * the list 24 below the sheet's top, as 512 and 536 do there.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods } from '@/ui/widgets/parts';
import { powerLine } from '@/ui/widgets/parts/powerLine';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComXianMoZhiZhan5 as Row } from './ComXianMoZhiZhan5';
import type { ComXianMoZhiZhan7 as First } from './ComXianMoZhiZhan7';
import { cards, realms, sheet } from './scene.layout';

/** The season's ranks: the first one above, ten more below. */
export const XianMoZhiZhanRankView = layout({
  size: [720, 1280],
  children: {
    ...realms,
    com_topOne: use<First>('XianMoZhiZhan/ComXianMoZhiZhan7', { at: [180, 212] }),
    list_oneReward: { ...goods([560, 330], 1), rows: 'down', size: [112, 348] },
    bg1: { ...sheet, top: 596 },
    list_rank: list<Row>('XianMoZhiZhan/ComXianMoZhiZhan5', { ...cards, top: 620, bottom: 276 }),
    ...foot({
      txt_myRank: text({ ...look.section, at: [56, 1016], size: [300, 32] }),
      txt_saijijifen: text({ ...look.section, at: [364, 1016], size: [300, 32], align: 'right' }),
      btn_zudui: use<ComBtn1>('Common/ComBtn1', { at: [56, 1060], size: [240, 76], title: '队伍列表' }),
      btn_cjdw: use<ComBtn0>('Common/ComBtn0', { at: [320, 1060], size: [344, 76], title: '我的队伍' }),
    }),
  },
});

/**
 * Merged into what needs a holder, in the first place and in the rows alike, so both layouts must
 * keep a page of this name. The spread is shallow: a child with another `show` of its own would
 * keep just the later one.
 */
const held = { show: { c1: 'held' } } as const;
/**
 * Counterpart of `held`. The two groups share the same space, for example y 274 to 308 for the
 * name and 286 to 320 for the vacant label in the first place, so they must not be visible
 * together.
 */
const vacant = { show: { c1: 'vacant' } } as const;

/** The best of all, or what it takes to become him. */
export const ComXianMoZhiZhan7 = layout({
  size: [360, 376],
  controllers: { c1: ['vacant', 'held'] },
  children: {
    stand: image('stand', { at: [40, 216], size: [280, 118] }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [180, 256], scale: 1.02, untouchable: true }),
    card: image('row', { at: [10, 264], size: [340, 96] }),
    indxeImg: loader({ at: [-8, 244], size: [72, 72] }),
    txt_name: text({
      ...look.itemName,
      fontSize: 26,
      at: [62, 274],
      size: [236, 34],
      align: 'center',
      ...held,
    }),
    powerLb: powerLine({ at: [62, 308], size: [236, 30], ...held }),
    plate: image('plate', { at: [30, 342], size: [300, 40], ...held }),
    txt_jifen: text({
      ...look.cream,
      fontSize: 20,
      markup: true,
      at: [40, 345],
      size: [280, 34],
      align: 'center',
      ...held,
    }),
    vacantLb: text({
      ...look.itemName,
      fontSize: 26,
      text: '虚位以待',
      at: [62, 286],
      size: [236, 34],
      align: 'center',
      ...vacant,
    }),
    txt_limitdesc: text({ ...look.small, at: [20, 326], size: [320, 28], align: 'center', ...vacant }),
  },
});

/**
 * One row of the list, 656 wide because the list leaves 32 free on both sides of 720. Index, card
 * and rewards have no condition, so a vacant place still shows what it would pay. The points text
 * ends at x 436 and the rewards begin at 438, which leaves no room to widen it. It needs markup
 * for the coloured part that `pointsText` can add.
 */
export const ComXianMoZhiZhan5 = layout({
  size: [656, 124],
  controllers: { c1: ['vacant', 'held'] },
  children: {
    card: image('row', { fill: 0 }),
    indexLb: text({ ...look.itemName, fontSize: 26, at: [8, 43], size: [64, 38], align: 'center' }),
    head: use<HeadCom>('Common/HeadCom', { at: [76, 16], size: [88, 88], ...held }),
    txt_serverName: text({ ...look.section, at: [176, 14], size: [250, 32], ...held }),
    txt_power: text({ ...look.small, at: [176, 48], size: [250, 28], ...held }),
    txt_jifen: text({ ...look.small, markup: true, at: [176, 78], size: [260, 28], ...held }),
    vacantLb: text({ ...look.section, text: '虚位以待', at: [96, 28], size: [320, 32], ...vacant }),
    txt_limitdesc: text({ ...look.small, at: [96, 66], size: [320, 28], ...vacant }),
    list_reward: goods([438, 30], 3, 64),
  },
});
