/*
 * Lays out the trial's page and the window of its battle records. The milestones, the first place
 * and the records window come from shared builders, and only the parts peculiar to the trial are
 * written out. The names of the children are the ones by which `NorthFishChallengeView` reaches
 * them, so the two have to change together.
 */
import { milestones } from '@/activities/container/milestones.layout';
import { trialRecords } from '@/battle/JieSuan/trialRecords.layout';
import { foot, layout, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { firstPlace } from '../firstPlace.layout';

/**
 * The colour stands after the spread because the later key wins. `buffLb` overrides the weight and
 * size of its text in the same way.
 */
const onSlab = { ...look.section, color: CREAM };

/** The boss of the day comes to meet the player. */
export const NorthFishChallengeView = layout({
  size: [720, 1280],
  controllers: { c1: ['ranked', 'empty'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', {
        at: [356, 742],
        scale: [-1.27, 1.27],
        untouchable: true,
      }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    ...firstPlace(300),
    kongBtn: use<kongBtn>('Common/kongBtn', { at: [12, 264], size: [300, 92] }),
    titleIcon: loader({ at: [326, 262], size: [286, 86] }),
    recordBtn: use<IconBtn1>('Common/IconBtn1', { at: [624, 264], title: '战绩', icon: 'function-records' }),
    ...foot({
      ...milestones,
      bossHead: use<HeadCom>('Common/HeadCom', { at: [46, 932], size: [84, 84] }),
      bossLb: text({ ...onSlab, at: [144, 938] }),
      buffLb: text({ ...onSlab, bold: false, fontSize: 22, at: [144, 974], size: [528, 32] }),
      btn_tiaozhan: use<MainBtn>('Common/MainBtn', { at: [190, 1036], size: [340, 88], title: '挑战' }),
    }),
  },
});

/**
 * The second text is for a player who has no battles in this period.
 */
export const NorthFishChallgeRecordView = trialRecords('试炼战绩', '本期还没有挑战过');
