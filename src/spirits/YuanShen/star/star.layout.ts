import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { YuanShenCom } from '../slots/YuanShenCom';

const cell = (x: number) => use<YuanShenCom>('Common/YuanShenCom', { at: [x, 580], untouchable: true });
const onRaised = { show: { stateCtrl: 'raised' } } as const;

/** A spirit is activated, or has a new star. */
export const YuanShenUpStarSucc = layout({
  size: [720, 880],
  opaque: false,
  controllers: { stateCtrl: ['activated', 'raised'] },
  children: {
    paper: image('pop', { left: 32, right: 32, top: 516, bottom: 8 }),
    grid: { ...cell(304), show: { stateCtrl: 'activated' } },
    curGrid: { ...cell(184), ...onRaised },
    go: image('go', { at: [342, 612], size: [36, 48], ...onRaised }),
    nextGrid: { ...cell(424), ...onRaised },
    tipLb: text({ ...look.section, at: [88, 708], size: [544, 32], align: 'center' }),
    well: image('well', { at: [88, 756], size: [544, 84] }),
    desLb: text({ ...look.body, at: [112, 756], size: [496, 84], align: 'center', verticalAlign: 'middle' }),
    comp: use<RewardComp>('Reward/RewardComp'),
  },
});
