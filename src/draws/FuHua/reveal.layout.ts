/*
 * Lays out how drawn pets are shown: a single card, the screen that holds one card or ten, and a
 * screen with the portrait of one pet. The same comfuhuaCard serves for both counts, larger when
 * alone, and tenCards gives the ten their places. Which parts are seen is left to the controllers,
 * so code has to pick a page instead of hiding these parts one by one. On the portrait screen, c1
 * decides on the core mark and c2 on the sign for a new pet.
 */
import { drawing, foot, image, layout, list, listOf, loader, middle, text, use } from '@/layer/layout';
import { look, VEIL } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import type { YiShouCard } from '@/ui/widgets/pets/YiShouCard';
import type { SpineCom as Portrait } from '@/ui/widgets/spine/SpineCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { comfuhuaCard as Card } from './comfuhuaCard';
import { CARD, tenCards } from './tenCards';

/**
 * The scale of a card shown alone: 164 by 244 becomes about 279 by 415.
 */
const LARGE = 1.7;

/** Lights are made for larger cards. */
const light = { at: [CARD[0] / 2, CARD[1] / 2], scale: CARD[0] / 208, untouchable: true } as const;

/**
 * Both lights sit at [82, 122], the middle of the card, scaled by 164 / 208, about 0.79. The pivot
 * in the middle lets a scaled card grow evenly to all sides. Lights and face follow CARD when it
 * changes, but the place of img_oneCard is a fixed number and has to be worked out again.
 */
export const comfuhuaCard = layout({
  size: CARD,
  pivot: [0.5, 0.5],
  children: {
    com_guang: use<SpineEffComp>('Common/SpineEffComp', light),
    com_pztx: use<SpineEffComp>('Common/SpineEffComp', light),
    img_bg: image('pieces/card-back', { at: [-6, -6], pivot: [0.5, 0.5] }),
    img_card: use<YiShouCard>('Common/YiShouCard', { fill: 0, pivot: [0.5, 0.5], untouchable: true }),
  },
});

/**
 * The size shared by the cost labels. The places given to them count on the width of 140: com_cost
 * at 422 has its middle at 492, just as btn_zhao10 does.
 */
const extra = { size: [140, 48] } as const;

/**
 * The single card lies at 278 because 278 + 82 is 360, the middle of the screen. Ten cards start
 * at 112, and their third line ends at 112 + 2 * 258 + 244 = 872, which leaves 40 above the labels
 * at 912. On 'plain' both of these labels are hidden; on 'extra' cost stands alone in the middle
 * at 290; on 'released' it moves to 220 to make room for fenjcost at 368.
 */
export const FuHuaCardView = layout({
  size: [720, 1280],
  controllers: { c1: ['one', 'many'], c2: ['plain', 'extra', 'released'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    BlackBg: drawing({ fill: 0, shape: 'rectangle', color: VEIL, alpha: 0.72 }),
    ...middle({
      img_oneCard: use<Card>('FuHua/comfuhuaCard', {
        at: [278, 372],
        scale: LARGE,
        untouchable: true,
        show: { c1: 'one' },
      }),
      ...tenCards(112, (at) =>
        use<Card>('FuHua/comfuhuaCard', { at, untouchable: true, show: { c1: 'many' } }),
      ),
      cost: use<CostLb>('Common/CostLb', {
        ...extra,
        at: [220, 912],
        show: { c2: ['extra', 'released'] },
        when: { c2: { extra: { at: [290, 912] } } },
      }),
      fenjcost: use<CostLb>('Common/CostLb', { ...extra, at: [368, 912], show: { c2: 'released' } }),
    }),
    ...foot({
      com_cost: use<CostLb>('Common/CostLb', { ...extra, at: [422, 1012] }),
      btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [72, 1072], size: [240, 80], title: '确定' }),
      btn_zhao10: use<ComBtn0>('Common/ComBtn0', { at: [336, 1072], size: [312, 80] }),
      txt_kongbaicolse: text({
        ...look.onPicture,
        text: '点击空白处关闭',
        at: [160, 1092],
        size: [400, 28],
        align: 'center',
      }),
    }),
  },
});

/** One of the best pets has come. */
export const FuHuaCardLiHuiView = layout({
  size: [720, 1280],
  controllers: { c1: ['core', 'ordinary'], c2: ['new', 'known'] },
  children: {
    img_bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      rays: use<SpineEffComp>('Common/SpineEffComp', { at: [360, 440], scale: 1.4, untouchable: true }),
      portrait: use<Portrait>('Common/SpineCom', { at: [360, 664], scale: 1.3, untouchable: true }),
      names: listOf(
        { at: [0, 772], size: [720, 140], rows: 'across', align: 'middle', gap: 8, opaque: false },
        {
          txt_name1: text({ ...look.sign, fontSize: 124, lineHeight: 140 }),
          txt_name2: text({ ...look.sign, fontSize: 88, lineHeight: 160 }),
        },
      ),
      newImg: image('ui/new', { at: [48, 132], scale: 1.4, untouchable: true, show: { c2: 'new' } }),
      qdImg: loader({ at: [580, 132], size: [104, 80] }),
      coreMark: use('Common/CoreMark', { at: [608, 224], untouchable: true, show: { c1: 'core' } }),
      profile: listOf(
        { at: [0, 926], size: [720, 48], rows: 'across', align: 'middle', gap: 12, opaque: false },
        {
          jobImg: loader({ size: [48, 48] }),
          txt_desc: text({ ...look.itemName, lineHeight: 48 }),
        },
      ),
      skillList: list<SkillComp>('Common/SkillComp', {
        at: [84, 1000],
        size: [552, 100],
        rows: 'across',
        align: 'middle',
        gap: 40,
        selection: 'none',
        opaque: false,
      }),
      hint: text({ ...look.body, text: '点击空白处继续', at: [160, 1144], size: [400, 34], align: 'center' }),
    }),
  },
});
