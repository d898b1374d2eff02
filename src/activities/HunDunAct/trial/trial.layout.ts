/*
 * Lays out the windows of the trial: the main view, the help list with its rows, the records and
 * the result of a battle. Pieces shared with other screens, such as `best`, `call`, `milestones`
 * and `damageResult`, are merged in, so their children stand beside the ones named here. The view
 * classes reach the children by these names, as HunDunZyItem does with `desLb` and `bg`, so a
 * child must be renamed on both sides.
 */
import { milestones } from '@/activities/container/milestones.layout';
import { damageResult } from '@/battle/JieSuan/damageResult.layout';
import { trialRecords } from '@/battle/JieSuan/trialRecords.layout';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HunDunJieComp } from '@/ui/widgets/pets/HunDunJieComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { best } from '../best.layout';
import { call } from '../call.layout';
import type { HunDunZyItem as Step } from './HunDunZyItem';

/**
 * The colour comes after the spread so that it wins over one in `look.section`. The texts that use
 * this do the same again: `desLb` sets its weight and size after spreading it.
 */
const onSlab = { ...look.section, color: CREAM };

/** The period's pet as an enemy, what damage brings, and how the player's own one helps. */
export const HunDunSLView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [110, 300], scale: 1.19 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [334, 690], scale: 1.24, untouchable: true }),
      ...call([24, 430]),
      ...best([576, 568]),
    }),
    noteBt: use<IconBtn1>('Common/IconBtn1', { at: [12, 240], title: '战绩', icon: 'function-records' }),
    rankBt: use<IconBtn1>('Common/IconBtn1', { at: [620, 240], title: '排行', icon: 'function-ranking' }),
    ...foot({
      ...milestones,
      headBg: image('cell7', { at: [46, 938], size: [72, 72] }),
      head1: loader({ at: [50, 942], size: [64, 64] }),
      levelLb: text({ ...onSlab, at: [140, 938] }),
      jieComp: use<HunDunJieComp>('Common/HunDunJieComp', { at: [320, 938], size: [48, 31] }),
      desLb: text({ ...onSlab, bold: false, fontSize: 22, at: [140, 974], size: [460, 32] }),
      buffBt: use<UIButton>('Common/LensBtn', { at: [604, 946] }),
      battleBt: use<MainBtn>('Common/MainBtn', { at: [190, 1036], size: [340, 88], title: '挑战' }),
    }),
  },
});

/** How the stages of the player's pet help. */
export const HunDunZyView = layout({
  size: [640, 520],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '试炼助力' }),
    list: list<Step>('HunDunAct/HunDunZyItem', {
      left: 40,
      right: 40,
      top: 112,
      bottom: 48,
      rows: 'down',
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * The width of 560 is what the list leaves for a row: 640 less 40 on either side. `bg` is a child
 * of its own, so the item can hide it without touching the text.
 */
export const HunDunZyItem = layout({
  size: [560, 72],
  children: {
    bg: image('row', { fill: 0 }),
    desLb: text({ ...look.section, left: 24, right: 24, centerY: 0, align: 'center' }),
  },
});

/**
 * The window itself comes from the shared `trialRecords`, and just the two texts belong to this
 * trial. HunDunTrialRecordView counts on it to bring the children `list` and `emptyTip`.
 */
export const HunDunTrialRecordView = trialRecords('试炼记录', '本期还没有挑战过');

export const HunDunShiLianWinView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle(damageResult),
});
