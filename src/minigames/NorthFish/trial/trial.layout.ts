import { trialRecords } from '@/battle/JieSuan/trialRecords.layout';
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import { firstPlace } from '../firstPlace.layout';

type Milestone = UIComponent & { readonly grid: GridComStatue; readonly lb: UIText };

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
      panel: use('Common/Panel', { at: [8, 736], size: [704, 408] }),
      hurtLb: text({ ...look.section, fontSize: 28, at: [32, 764], size: [656, 36], align: 'center' }),
      bar: use<UIBar>('Common/PlainBar', { at: [36, 830], size: [648, 32], max: 1000 }),
      list: list<Milestone>('Common/Milestone', {
        at: [86, 808],
        size: [592, 108],
        rows: 'across',
        gap: 53,
        selection: 'none',
        opaque: false,
      }),
      slab: image('track', { at: [32, 924], size: [656, 100] }),
      bossHead: use<HeadCom>('Common/HeadCom', { at: [46, 932], size: [84, 84] }),
      bossLb: text({ ...onSlab, at: [144, 938] }),
      buffLb: text({ ...onSlab, bold: false, fontSize: 22, at: [144, 974], size: [528, 32] }),
      btn_tiaozhan: use<MainBtn>('Common/MainBtn', { at: [190, 1036], size: [340, 88], title: '挑战' }),
    }),
  },
});

export const NorthFishChallgeRecordView = trialRecords('试炼战绩', '本期还没有挑战过');
