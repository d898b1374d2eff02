/*
 * Describes what the player sees around the sign-up: the screen itself, the stamp that marks him
 * as signed up, the mask for the change of screens, the dialog with his strength in each camp, and
 * the popup that calls him to a running battle. The layouts are plain data and refer to each other
 * by path, as the sign-up screen does with SignedStamp and TransitionMask. The mask is also part
 * of the preliminaries screen, so a change to it shows in both. Its transition t1 only darkens,
 * from transparent to opaque within 0.6 seconds, and holds no step that clears it again.
 */
import { drawing, foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look, VEIL } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { CampBattleLineupItem as Camp } from './CampBattleLineupItem';
import type { TransitionMask as Mask } from './TransitionMask';

/**
 * For text that lies directly on the background picture. Markup is on, so a part of the text can
 * have its own colour; it also means that whatever is put into the text is read as markup. The
 * const assertion keeps 'center' a literal type.
 */
const highlighted = { ...look.onPicture, fontSize: 24, markup: true, align: 'center' } as const;

/**
 * The stamp lies over the sign-up button: the button's centre is at 360, 1204 and that of the 200
 * by 100 stamp at 360, 1202. They are meant for the same spot, so one has to be hidden while the
 * other shows, and moving one means moving both. Above them follow the time at 1080 and the
 * description at 1034. The camp picture is centred, since 211 + 298 leaves 211 on the right. The
 * figure in the whirlpool is untouchable and so takes no presses.
 */
export const CampBattleSignUpView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      swirl: image('pieces/whirlpool', { at: [80, 640], size: [560, 287] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [352, 776], untouchable: true }),
    }),
    btn_award: use<IconBtn1>('Common/IconBtn1', { at: [16, 192], title: '奖励', icon: 'camp-rewards' }),
    btn_zuiqiang: use<IconBtn1>('Common/IconBtn1', {
      at: [616, 192],
      title: '最强阵容',
      icon: 'camp-lineup',
    }),
    ...foot({
      banner: image('battle/win', { at: [0, 800] }),
      campImg: loader({ at: [211, 862], size: [298, 160], fit: 'none' }),
      lab_desc: text({ ...highlighted, at: [40, 1034], size: [640, 34] }),
      lab_time: use<UILabel>('Common/TextPlate', { at: [100, 1080], size: [520, 48] }),
      btn_sign: use<MainBtn>('Common/MainBtn', { at: [180, 1156], size: [360, 96], title: '报名' }),
      img_sign: use('CampBattle/SignedStamp', { at: [260, 1152] }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '阵营战' }),
    help_btn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
    transitionMask: use<Mask>('CampBattle/TransitionMask', { fill: 0 }),
  },
});

/** Tells that the player takes part. */
export const SignedStamp = layout({
  size: [200, 100],
  pivot: [0.5, 0.5],
  children: {
    ink: image('ink', { fill: 0 }),
    lb: text({ ...look.sign, text: '已报名', color: '#f6d98a', left: 0, right: 0, top: 22, size: [200, 56] }),
  },
});

/** Hides that one screen gives way to the next. */
export const TransitionMask = layout({
  size: [720, 1280],
  children: { img_transition: drawing({ fill: 0, color: VEIL }) },
  transitions: {
    t1: {
      moves: { img_transition: { seconds: 0.6, from: { alpha: 0 }, to: { alpha: 1 }, ease: 'sineOut' } },
    },
  },
});

/** How strong the player is in each camp. */
export const CampBattleLineupView = layout({
  size: [656, 900],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '最强阵容' }),
    lab_desc: text({ ...look.section, at: [32, 104], size: [592, 32], align: 'center' }),
    list: list<Camp>('CampBattle/CampBattleLineupItem', {
      at: [32, 152],
      size: [592, 712],
      rows: 'grid',
      perLine: 2,
      gap: [16, 16],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Two items and the gap make up the width of the list, 288 + 16 + 288 = 592, so a wider item no
 * longer fits twice on a line. Two lines take 344 + 16 + 344 = 704 of its 712. Shadow and figure
 * share the place on the stand, and no controller chooses between them here: neither starts
 * hidden, so whoever fills the item decides which of them is seen.
 */
export const CampBattleLineupItem = layout({
  size: [288, 344],
  children: {
    card: image('row', { fill: 0 }),
    stand: image('stand', { at: [34, 186], size: [220, 93] }),
    img_shadow: image('camp-absent', { centerX: 0, top: 116, tint: VEIL, alpha: 0.3 }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [144, 230], untouchable: true }),
    bg: loader({ at: [64, 4], size: [160, 86] }),
    lab_point: text({ ...look.section, at: [16, 296], size: [256, 32], align: 'center' }),
  },
});

/** Calls the player to a battle that goes on. */
export const CampBattleGoPopup = layout({
  size: [640, 620],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '阵营战' }),
    banner: image('artefacts/banner', { centerX: 0, top: 104, size: [160, 160] }),
    callLb: text({
      ...look.section,
      text: '四大阵营激战正酣，快来一观胜负！',
      at: [32, 280],
      size: [576, 32],
      align: 'center',
    }),
    list: list<GridCom>('Common/GridCom', {
      at: [32, 336],
      size: [576, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    btn_go: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 484, size: [320, 88], title: '前 往' }),
  },
});
