/*
 * Lays out what the road adds to the formation screen, and the window of recommended line-ups
 * behind its button. The parts nest by name: the window lists line-ups, each line-up lists its
 * buffs, and each buff holds the ring icon that other layouts of the road use too. Sizes therefore
 * depend on each other, and a changed row needs a look at the list around it. The flag of a
 * line-up carries the title for the weakest as its default; the other two pages of c1 replace it.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { ComXiXingZhiLuBuff as Buff } from './ComXiXingZhiLuBuff';
import type { ComXiXingZhiLutuijian as Lineup } from './ComXiXingZhiLutuijian';
import type { ComXiXingzhiluBuffIcon as Icon } from './ComXiXingzhiluBuffIcon';

/**
 * Both texts are 110 wide from 305, so their middle is 360, the middle of the screen and of the
 * disc above. The constant type keeps the size a pair and the alignment a literal.
 */
const note = { ...look.onLight, fontSize: 18, lineHeight: 24, size: [110, 48], align: 'center' } as const;

/** Between the two sides of the formation's field: what the stage asks for. */
export const XiXingZhiLuBuZhenCom = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    btn_tjzr: use<ComBtn1>('Common/ComBtn1', { at: [16, 28], size: [168, 64], title: '推荐阵容' }),
    ...foot({
      disc: image('disc-plain', { at: [314, 330], size: [92, 92] }),
      img_desc: loader({ at: [326, 340], size: [68, 68] }),
      txt_desc1: text({ ...note, markup: true, at: [305, 422] }),
      txt_desc2: text({ ...note, at: [305, 490] }),
    }),
  },
});

/**
 * The list shows exactly three line-ups: 3 rows of 308 and 2 gaps of 8 make 940.
 */
export const XiXingZhiLuRecommendView = layout({
  size: [704, 1080],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '推荐阵容' }),
    list_tjzr: list<Lineup>('XiXingZhilu/ComXiXingZhiLutuijian', {
      at: [24, 104],
      size: [656, 940],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/** Somebody who has cleared the stage, with his pets and his buffs. */
export const ComXiXingZhiLutuijian = layout({
  size: [656, 308],
  controllers: { c1: ['weakest', 'latest', 'fastest'] },
  children: {
    paper: image('row', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [16, 12], scale: 0.8 }),
    nameLb: text({ ...look.section, at: [112, 20], size: [330, 32] }),
    timeLb: text({ ...look.small, at: [112, 54], size: [330, 28] }),
    reason: use<UILabel>('Common/Flag', {
      right: 16,
      top: 16,
      size: [160, 36],
      title: '最低战力通关',
      when: { c1: { latest: { title: '最近通关' }, fastest: { title: '最快通关' } } },
    }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [20, 104],
      size: [736, 112],
      scale: 0.82,
      rows: 'across',
      gap: 12,
      virtual: true,
      selection: 'none',
    }),
    list_buff: list<Buff>('XiXingZhilu/ComXiXingZhiLuBuff', {
      at: [20, 208],
      size: [616, 92],
      rows: 'across',
      gap: 8,
      selection: 'none',
      opaque: false,
    }),
  },
});

/**
 * The icon is 168 wide, about 60 at this scale, which leaves some 30 below it for the name. Six of
 * these with gaps of 8 fill the 616 of the list in a line-up.
 */
export const ComXiXingZhiLuBuff = layout({
  size: [96, 92],
  children: {
    com_buff: use<Icon>('XiXingZhilu/ComXiXingzhiluBuffIcon', { at: [18, 0], scale: 0.36 }),
    txt_buffName: text({ ...look.small, fontSize: 18, left: 0, right: 0, bottom: 2, align: 'center' }),
  },
});

/** A buff in the ring of its quality. */
export const ComXiXingzhiluBuffIcon = layout({
  size: [168, 168],
  children: { img_buff: loader({ fill: 12 }), img_color: loader({ fill: -8 }) },
});
