/*
 * Lays out the panel of the capsule machine and the three components it uses: a line of odds, a
 * line of news and the draw button. The background, the time plate and the help button are placed
 * on the panel itself, and the rest goes through `foot`. The view classes reach the children by
 * the names given here, so a renamed child has to be renamed there too. The row classes are
 * imported as types only, which keeps this module from loading them. The list of odds is 360 high
 * for lines of 60, which makes room for the six balls.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ThingBtn } from '@/ui/widgets/buttons/ThingBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { ComNiuDanItem1 as Odds } from './ComNiuDanItem1';
import type { ComNiuDanItem2 as News } from './ComNiuDanItem2';
import type { ComNiuDanItem3 as DrawBtn } from './ComNiuDanItem3';

/**
 * The effects take no touches, so they can lie over the machine without catching taps. An x of 360
 * is the middle of the panel's width of 720.
 */
const effect = (x: number, y: number) =>
  use<SpineEffComp>('Common/SpineEffComp', { at: [x, y], untouchable: true });

/** The machine stands on the edge of the panel. */
export const NiuDanView = layout({
  size: [720, 1280],
  controllers: { c2: ['playing', 'resting'] },
  children: {
    baseBg: loader({ fill: 0, fit: 'cover' }),
    txt_acttime: use<UILabel>('Common/TextPlate', { centerX: 0, top: 212 }),
    btn_help: use('Common/HelpBtn', { at: [16, 124] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 780], size: [704, 364] }),
      com_texiaoqiu: effect(360, 536),
      com_xiangtexiao: effect(360, 536),
      com_xuanniutexia: effect(360, 680),
      com_guangtexiao: effect(360, 500),
      btn_chongzhi: use<ThingBtn>('Common/ThingBtn', {
        at: [616, 300],
        title: '代金券',
        icon: 'items/ticket',
      }),
      list_desc: list<Odds>('NiuDan/ComNiuDanItem1', {
        at: [16, 300],
        size: [136, 360],
        rows: 'down',
        selection: 'none',
        opaque: false,
      }),
      img_qiujieguo: loader({ at: [280, 420], size: [160, 160], hidden: true }),
      well: image('well', { at: [32, 804], size: [656, 112] }),
      list_wenben: list<News>('NiuDan/ComNiuDanItem2', {
        at: [56, 812],
        size: [608, 96],
        rows: 'down',
        selection: 'none',
      }),
      bar_jindu: use<UIBar>('Common/BarCom0', { at: [40, 948], size: [464, 32] }),
      progressLb: text({ ...look.onBar, text: '累计进度', at: [56, 949] }),
      btn_lingqu: use<ComBtn1>('Common/ComBtn1', { at: [531, 932], size: [154, 64], title: '领取' }),
      redImg: image('dot', { at: [668, 924], hidden: true }),
      btn_jump: use<UIButton>('Common/CheckBox', { at: [40, 1036], title: '跳过动画' }),
      btn_chouqu: use<DrawBtn>('NiuDan/ComNiuDanItem3', {
        at: [256, 1016],
        when: { c2: { playing: { alpha: 0.6 } } },
      }),
    }),
  },
});

/** What a ball multiplies. */
export const ComNiuDanItem1 = layout({
  size: [136, 60],
  children: {
    img_qiu: loader({ at: [0, 4], size: [52, 52] }),
    txt_beishu: text({ ...look.onPicture, at: [58, 16] }),
  },
});

/**
 * A line is as wide as `list_wenben`, and three of them fill its height of 96. Markup is on, so a
 * record can style parts of its text.
 */
export const ComNiuDanItem2 = layout({
  size: [608, 32],
  children: { txt_desc: text({ ...look.body, markup: true, fontSize: 22, lineHeight: 32, size: [608, 32] }) },
});

/**
 * The words end at x 224, the icon of the cost runs from 240 to 292 and the amount from 296 to
 * 376, so longer words would run into the icon. The pivot in the middle makes the button scale
 * about its centre.
 */
export const ComNiuDanItem3 = layout({
  kind: 'button',
  size: [432, 96],
  pivot: [0.5, 0.5],
  children: {
    face: image('main', { fill: 0 }),
    words: text({ ...look.button, text: '抽绣球', fontSize: 34, at: [56, 20], size: [168, 46] }),
    img_icon: loader({ at: [240, 18], size: [52, 52] }),
    txt_num: text({ ...look.button, fontSize: 34, at: [296, 20], size: [80, 46], align: 'left' }),
  },
});
