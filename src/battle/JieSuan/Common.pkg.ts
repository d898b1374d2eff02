/*
 * Lays out one record of a battle for damage: flags and the number at the left, two buttons at the
 * right and the pets below. The panel with the tabs comes last and so is drawn over the right part
 * of the pets. Their list is 720 wide but scaled by 0.8, which makes 576 and ends at 600, within
 * the row's 624.
 */
import { image, layout, list, listOf, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';

/**
 * At 328 and 472, buttons of 132 leave a gap of 12 and end at 604.
 */
const action = { size: [132, 64] } as const;

const flag = (title: string) => use<UILabel>('Common/Flag', { size: [72, 32], title });

/** A battle for damage; the choice of a channel lies over its pets. */
export const TrialRecord = layout({
  size: [624, 208],
  children: {
    paper: image('row', { fill: 0 }),
    flags: listOf(
      { at: [24, 12], size: [160, 32], rows: 'across', gap: 8, selection: 'none' },
      { myIcon: flag('最高'), todayIcon: flag('今日') },
    ),
    damageTitle: text({ ...look.small, text: '伤害', at: [24, 50] }),
    damageLb: text({ ...look.itemName, at: [72, 44] }),
    videoBtn: use<ComBtn1>('Common/ComBtn1', { ...action, at: [328, 20], title: '回放' }),
    shareBtn: use<ComBtn1>('Common/ComBtn1', { ...action, at: [472, 20], title: '分享' }),
    petList: list<YiShouCom>('Common/YiShouCom', {
      at: [24, 100],
      size: [720, 112],
      scale: 0.8,
      rows: 'across',
      gap: 6,
      selection: 'none',
      opaque: false,
    }),
    tabBg: image('tips', { at: [172, 90], size: [448, 112] }),
    tabList: list<ComBtn1>('Common/ComBtn1', {
      at: [196, 114],
      size: [400, 64],
      rows: 'across',
      gap: 8,
      selection: 'none',
    }),
  },
});
