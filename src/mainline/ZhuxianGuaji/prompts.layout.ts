/*
 * Lays out two prompts of the main road: one for a player whose level is too low for the next
 * stage, with the quick idle and a way to the idle window, and one that announces a chapter. The
 * latter places the masked portrait at [0, 0], so both count from the same corner: `img_mask`
 * begins at 592, just where `paper` does, and the inverted mask cuts the portrait off at that
 * edge. Whoever moves the paper has to move the mask as well.
 */
import { drawing, image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { MainLineGuajiGuozhangJieMask as Portrait } from './MainLineGuajiGuozhangJieMask';
import { quickIdle } from './quickIdle.layout';

/**
 * Fits the narrower prompt: 544 leaves 48 on both sides of 640. The chapter's story overrides the
 * size with 592, which leaves 64 on both sides of 720, so `size` must come after the spread.
 */
const line = { ...look.body, align: 'center', size: [544, 40] } as const;

/** The next stage asks for more than the player has reached. */
export const MainLineGameSuggesView = layout({
  size: [640, 480],
  controllers: { c2: ['free', 'paid', 'used'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '修为不足' }),
    txt_desc: text({ ...line, markup: true, fontSize: 28, at: [48, 116] }),
    hint: text({ ...line, text: '挂机修炼可以获得大量经验，助你更快提升等级', at: [48, 168] }),
    txt_time: use<UILabel>('Common/TextPlate', { at: [186, 232], size: [268, 44] }),
    ...quickIdle([56, 324], 248),
    btn_open: use<ComBtn0>('Common/ComBtn0', { at: [336, 324], size: [248, 72], title: '前往挂机' }),
  },
});

/** A portrait that sinks behind what lies below it. */
export const MainLineGuajiGuozhangJieMask = layout({
  size: [720, 640],
  mask: '!img_mask',
  children: {
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 560], untouchable: true }),
    img_mask: drawing({ at: [0, 592], size: [720, 240], shape: 'rectangle' }),
  },
});

/** Announces the next chapter. */
export const MainLineChapterPromptView = layout({
  size: [720, 1000],
  opaque: false,
  children: {
    sun: use('Common/Sun', { at: [120, 80], scale: 1.15, untouchable: true }),
    com_mask: use<Portrait>('ZhuxianGuaji/MainLineGuajiGuozhangJieMask', { at: [0, 0], untouchable: true }),
    paper: image('pop', { at: [32, 592], size: [656, 408] }),
    plaque: image('title', { centerX: 0, top: 552, size: [300, 76] }),
    txt_zhangjie: text({ ...look.title, centerX: 0, top: 552, size: [260, 76] }),
    txt_zjname: text({ ...look.sign, fontSize: 56, lineHeight: 72, at: [64, 648], size: [592, 72] }),
    left: image('rule-l', { at: [64, 744] }),
    txt_desc1: text({ ...look.section, text: '新的篇章', centerX: 0, top: 734 }),
    right: image('rule-r', { at: [456, 744] }),
    txt_zjdesc: text({ ...line, at: [64, 788], size: [592, 120], verticalAlign: 'middle' }),
    txt_desc2: text({ ...look.small, text: '点击空白处继续', centerX: 0, top: 930 }),
  },
});
