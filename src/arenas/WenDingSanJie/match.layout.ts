/*
 * Lays out the matching screen, the duel and the result of a battle. The three best stand on cards
 * built from one set of children in two sizes, each with a clipped Portrait for its figure. The
 * result screen places one ResultSide for either fighter. Two-state parts are switched by a
 * controller c1: held or free for a card, risen or fallen for a side.
 */
import { image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { functionDock } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import { duel } from '../DianFengDuiJue/duel';
import type { ComWenDingSanJieItem6 as Best } from './ComWenDingSanJieItem6';
import type { ResultSide as Side } from './ResultSide';

/**
 * The cards stand side by side with gaps of 8: the left one covers 16 to 236, the middle one 244
 * to 476, the right one 484 to 704. The middle card is taller but starts higher, so all three end
 * at 880 (384 + 496 and 452 + 428), above the band at 908. Changing a card's size means moving its
 * place here as well.
 */
export const WenDingSanJiePiPeiView = layout({
  size: [720, 1280],
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    txt_time: use<UILabel>('Common/TextPlate', { centerX: 0, top: 124, size: [176, 44] }),
    ...middle({
      img_wenzi: loader({ centerX: 0, top: 188, size: [224, 120] }),
      com_rank1: use<Best>('WenDingSanJie/ComWenDingSanJieItem8', { at: [16, 452] }),
      com_rank2: use<Best>('WenDingSanJie/ComWenDingSanJieItem8', { at: [484, 452] }),
      com_rank0: use<Best>('WenDingSanJie/ComWenDingSanJieItem6', { at: [244, 384] }),
      rankBand: image('ink', { at: [0, 908], size: [720, 52] }),
      txt_rank: text({
        ...look.cream,
        bold: true,
        markup: true,
        at: [0, 917],
        size: [720, 34],
        align: 'center',
      }),
      btn_buzhen: use<ComBtn1>('Common/ComBtn1', { at: [96, 992], size: [184, 96], title: '布阵' }),
      btn_pipei: use<ComBtn0>('Common/ComBtn0', { at: [304, 992], size: [320, 96], title: '匹配' }),
    }),
    ...functionDock({
      rankBtn: ['排行', 'dock-ranking'],
      recordBtn: ['战报', 'dock-records'],
      shopBtn: ['商店', 'dock-shop'],
      taskBtn: ['任务', 'dock-tasks'],
    }),
    baseBg1: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '问鼎三界' }),
    btn_help: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
  },
});

/**
 * Gives code that fills a card typed access to the figure inside the frame. The name person must
 * stay the same as the child in Portrait.
 */
type Framed = UIComponent & { readonly person: UIRoleSpine };

/** A person who steps out over the upper edge of his card alone. */
export const Portrait = layout({
  size: [212, 484],
  clip: true,
  children: {
    person: use<UIRoleSpine>('Common/UIRoleSpine', {
      centerX: 0,
      bottom: 16,
      scale: 1.7,
      untouchable: true,
    }),
  },
});

/** One of the three best, before a sky of his place. */
const best = {
  controllers: { c1: ['held', 'free'] },
  opaque: true,
} as const;
/**
 * Edges are given instead of sizes, so the same children fit both cards. In the larger card
 * spineComp gets 232 - 20 = 212 by 496 + 80 - 92 = 484, exactly the size of Portrait; in the
 * smaller one it gets 200 by 416. Its top of -80 is what lets the figure rise above the card,
 * while the clip of Portrait cuts it at the other edges.
 */
const content = {
  card: image('row', { fill: 0 }),
  bg: loader({ left: 10, right: 10, top: 10, bottom: 92, fit: 'cover' }),
  spineComp: use<Framed>('WenDingSanJie/Portrait', {
    left: 10,
    right: 10,
    top: -80,
    bottom: 92,
    show: { c1: 'held' },
  }),
  img_rank: loader({ at: [0, -32], size: [84, 84] }),
  nameLb: text({
    ...look.section,
    fontSize: 26,
    left: 8,
    right: 8,
    bottom: 46,
    align: 'center',
    when: { c1: { free: { text: '虚位以待' } } },
  }),
  txt_jifen: text({ ...look.body, fontSize: 22, left: 8, right: 8, bottom: 14, align: 'center' }),
};

/**
 * The middle card of the matching screen, for the first place.
 */
export const ComWenDingSanJieItem6 = layout({ ...best, size: [232, 496], children: content });
/**
 * Used twice, for both outer cards. Being smaller, it relies on content having no fixed widths
 * besides the rank picture.
 */
export const ComWenDingSanJieItem8 = layout({ ...best, size: [220, 428], children: content });

/**
 * The whole layout is the shared duel, so edits made there show up in this view too.
 */
export const WenDingSanJieDuiJueView = layout(duel);

/**
 * Only the left edge differs. With a width of 284 the sides cover 56 to 340 and 380 to 664, which
 * leaves 56 at both borders and 40 between them.
 */
const side = (left: number) => use<Side>('WenDingSanJie/ResultSide', { at: [left, 576] });

/** After a battle. */
export const WenDingSanJieJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    my: side(56),
    enemy: side(380),
    versus: use('JieSuan/Versus', { at: [316, 640] }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], title: '确定' }),
    btn_jixupipei: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 72], title: '继续匹配' }),
  }),
});

/**
 * Has no top, so each text that spreads it must add its own. Markup is on because score and rank
 * may carry formatted parts.
 */
const line = { ...look.cream, markup: true, left: 8, right: 8, align: 'center' } as const;

/** What a battle has done to the score and the place of one of both. */
export const ResultSide = layout({
  size: [284, 488],
  controllers: { c1: ['risen', 'fallen'] },
  children: {
    well: image('track', { fill: 0 }),
    head: use<HeadCom>('Common/HeadCom', { at: [92, 56], scale: 1.4 }),
    arrow: image('gain', {
      at: [216, 24],
      size: [36, 36],
      when: { c1: { fallen: { sprite: 'loss' } } },
    }),
    nameLb: text({
      ...look.itemName,
      fontSize: 28,
      color: CREAM,
      left: 8,
      right: 8,
      top: 196,
      align: 'center',
    }),
    scoreLb: text({ ...line, top: 256 }),
    rankLb: text({ ...line, top: 308 }),
    rateLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 384, size: [200, 44] }),
  },
});
