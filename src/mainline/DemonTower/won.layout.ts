/*
 * Lays out the result of a won battle for several modes in one component. The controller c1 picks
 * the mode: children that spread one of the constants below appear on that page alone, and those
 * without, such as the reward title and list, are not tied to a page. Modes can therefore reuse
 * the same area of the paper without disturbing one another.
 */
import { group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/**
 * Page names must match those of c1 in the layout. demon_part3 carries this as a group, so the two
 * cards and their contents name only the group.
 */
const TOWER = { show: { c1: 'tower' } } as const;
const STAGE = { show: { c1: 'stage' } } as const;
/**
 * The plaque is centred, with 160 on either side, and the title picture sits in it with 40 at the
 * sides and 28 above and below.
 */
const SEAT = { show: { c1: 'seat' } } as const;
const GUILD = { show: { c1: 'guild' } } as const;

/**
 * One rectangle for the titles of all four pages. Spread it before a title's own keys, as later
 * keys win.
 */
const heading = { ...look.sign, at: [56, 576], size: [608, 60] } as const;
const center = { at: [56, 656], size: [608, 40], align: 'center' } as const;

/** A battle of one of five modes is won: stands on the paper of the result. */
export const DemonTowerBarrleView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { c1: ['tower', 'stage', 'seat', 'guild'] },
  children: middle({
    txt_copyName: text({ ...heading, ...TOWER }),
    contentLb: text({ ...look.body, markup: true, ...center, ...TOWER }),
    demon_part3: group(TOWER),
    leftCard: image('row', { at: [56, 712], size: [296, 128], group: 'demon_part3' }),
    item1: loader({ at: [76, 740], size: [72, 72], group: 'demon_part3' }),
    num3: text({ ...look.section, at: [164, 732], size: [176, 40], group: 'demon_part3' }),
    num1: text({
      ...look.section,
      color: ColorUtil.GREEN,
      at: [164, 780],
      size: [176, 40],
      group: 'demon_part3',
    }),
    rightCard: image('row', { at: [368, 712], size: [296, 128], group: 'demon_part3' }),
    item2: loader({ at: [388, 740], size: [72, 72], group: 'demon_part3' }),
    num4: text({ ...look.section, at: [476, 732], size: [176, 40], group: 'demon_part3' }),
    num2: text({
      ...look.section,
      color: ColorUtil.GREEN,
      at: [476, 780],
      size: [176, 40],
      group: 'demon_part3',
    }),
    txt_copyName1: text({ ...heading, text: '挑战成功', ...STAGE }),
    contentLb1: text({ ...look.itemName, at: [56, 720], size: [608, 40], align: 'center', ...STAGE }),
    Name: text({ ...heading, text: '登临仙位', ...SEAT }),
    lingxiaoPart: image('well', { at: [160, 672], size: [400, 168], ...SEAT }),
    titleIcon: loader({ at: [200, 700], size: [320, 112], ...SEAT }),
    zongzuTrialName: text({ ...heading, text: '宗族试炼', ...GUILD }),
    desLb: text({ ...look.body, ...center, text: '本次造成伤害', ...GUILD }),
    damageLb: text({
      ...look.itemName,
      fontSize: 60,
      lineHeight: 72,
      at: [56, 712],
      size: [608, 72],
      align: 'center',
      ...GUILD,
    }),
    tongjiGro: group({ hidden: true }),
    record: use<UILabel>('Common/Flag', { at: [304, 796], title: '新纪录', group: 'tongjiGro', ...GUILD }),
    demon_part4: group(),
    rewardLeft: image('rule-l', { at: [56, 886], group: 'demon_part4' }),
    rewardTitle: text({ ...look.section, text: '获得奖励', centerX: 0, top: 876, group: 'demon_part4' }),
    rewardRight: image('rule-r', { at: [452, 886], group: 'demon_part4' }),
    rewardGro: group(),
    rewardList: list<GridCom>('Common/GridCom', {
      at: [56, 928],
      size: [608, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
      group: 'rewardGro',
    }),
    zongzuLb: text({
      ...look.body,
      at: [56, 950],
      size: [608, 40],
      align: 'center',
      text: '本次没有奖励',
      ...GUILD,
    }),
  }),
});
