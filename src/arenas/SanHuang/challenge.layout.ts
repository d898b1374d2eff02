/*
 * Lays out the dialog for challenging the holder of a seat and the panel that follows the battle,
 * along with the masked window that frames the seat's picture. Styles that several texts share
 * stand above each screen and are spread first, so that a child can override them. Places are
 * fixed numbers that depend on each other, so a changed width or column has to be followed up in
 * its neighbours.
 */
import { gained } from '@/battle/JieSuan/gained.layout';
import { image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { powerLine } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { dialog } from '../Ladder/ladderLists';
import { kindSlip } from './kindSlip';

/**
 * Two of these fill the 624 of the ground side by side: the first runs from 48 to 360, where the
 * second starts.
 */
const heading = { ...look.cream, fontSize: 22, bold: true, size: [312, 32], align: 'center' } as const;
/**
 * An icon is 10 higher than the text beside it, so the text starts 5 lower: 758 goes with 763, and
 * 812 with 817.
 */
const icon = (x: number, y: number) => loader({ at: [x, y], size: [44, 44] });
/**
 * From 152 this ends at 352, short of the right half, which starts at 360.
 */
const pay = { ...look.cream, size: [200, 34] } as const;
const gain = { ...look.cream, bold: true, color: ColorUtil.GREEN1, size: [160, 34] } as const;

/** The shape of all cards cuts its corners. */
export const SeatWindow = layout({
  size: [624, 436],
  mask: 'shape',
  children: { picture: loader({ fill: 0 }), shape: image('track', { fill: 0 }) },
});
/**
 * Names the one child that code fills; the other child, shape, serves as the mask.
 */
type Window = UIComponent & { readonly picture: UILoader };

/**
 * The slip takes its title from these pages: good and plain have their own, and best keeps the
 * default. A page renamed here has to be renamed in kindSlip too. The list of pets is 672 wide
 * before its scale of 104/112, which brings it to 624, the width of the window.
 */
export const SanHuangChallengeView = layout({
  size: [720, 1080],
  controllers: { c1: ['best', 'good', 'plain'] },
  children: {
    baseBg: dialog('问道席位'),
    bg: use<Window>('SanHuang/SeatWindow', { at: [48, 76] }),
    stand: image('stand', { at: [190, 396], size: [340, 143] }),
    spineComp1: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 444], scale: 1.7, untouchable: true }),
    timeLb: use<UILabel>('Common/TextPlate', { at: [64, 92], size: [168, 44] }),
    slip: kindSlip([600, 92]),
    card: image('row', { at: [200, 468], size: [320, 92] }),
    nameLb: text({ ...look.itemName, fontSize: 28, at: [208, 476], size: [304, 38], align: 'center' }),
    power: powerLine({ at: [200, 514], size: [320, 30] }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [48, 580],
      size: [672, 112],
      scale: 104 / 112,
      rows: 'across',
      align: 'middle',
      selection: 'none',
      opaque: false,
    }),
    ground: image('track', { at: [48, 704], size: [624, 172] }),
    payLb: text({ ...heading, text: '席位收益', at: [48, 718] }),
    gainLb: text({ ...heading, text: '对方累计收益', at: [360, 718] }),
    item1: icon(96, 758),
    lb1: text({ ...pay, at: [152, 763] }),
    item2: icon(96, 812),
    lb2: text({ ...pay, at: [152, 817] }),
    item3: icon(452, 758),
    lb3: text({ ...gain, at: [508, 763] }),
    item4: icon(452, 812),
    lb4: text({ ...gain, at: [508, 817] }),
    contentLb: text({
      ...look.body,
      markup: true,
      fontSize: 22,
      at: [48, 892],
      size: [624, 34],
      align: 'center',
    }),
    gouBtn: use<UIButton>('Common/CheckBox', { at: [72, 960], title: '占领席位' }),
    lueBtn: use<ComBtn0>('Common/ComBtn0', { at: [376, 948], size: [280, 80], title: '掠夺' }),
  },
});

const GAIN = ColorUtil.GREEN;
/**
 * Holds for the right-hand player after a win; on the page lost his numbers turn to the colour of
 * a gain.
 */
const LOSS = ColorUtil.CRIMSON;
/**
 * Takes the left edge of a player's column, 56 or 408, and puts the head at 136 or 488.
 */
const head = (left: number) => use<HeadCom>('Common/HeadCom', { scale: 1.2, at: [left + 80, 652] });
/**
 * As wide as a column: 56 to 312 and 408 to 664, which leaves 56 free at both edges of the screen.
 */
const name = { ...look.section, fontSize: 26, size: [256, 34], align: 'center' } as const;
/**
 * Ends 4 before its number: in the left column at 180, with the number at 184. The last row ends
 * at 886, above the shared children that start from 908.
 */
const what = { ...look.body, size: [124, 34], align: 'right' } as const;
const moved = { ...look.section, fontSize: 26, size: [124, 34] } as const;
/** After a defeat nothing has gone over. */
const lost = { ...moved, color: LOSS, when: { c1: { lost: { color: GAIN } } } } as const;

/** What has gone from one player to the other. */
export const SanHuangBattleView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { c1: ['won', 'lost'] },
  children: middle({
    txt_copyName: text({ ...look.sign, text: '三皇座', fontSize: 44, at: [56, 576], size: [608, 56] }),
    headLeft: head(56),
    img_duijue: use('JieSuan/Versus', { at: [316, 664] }),
    headRight: head(408),
    nameLeftLb: text({ ...name, at: [56, 774] }),
    nameRightLb: text({ ...name, at: [408, 774] }),
    scoreLeftLb: text({ ...what, at: [56, 814] }),
    addLeftLb: text({ ...moved, color: GAIN, at: [184, 814] }),
    tuTengLeftLb: text({ ...what, at: [56, 852] }),
    tuTengScoreLeftLb: text({ ...moved, color: GAIN, at: [184, 852] }),
    scoreRightLb: text({ ...what, at: [408, 814] }),
    addRightLb: text({ ...lost, at: [536, 814] }),
    tuTengRightLb: text({ ...what, at: [408, 852] }),
    tuTengScoreRightLb: text({ ...lost, at: [536, 852] }),
    ...gained(908),
  }),
});
