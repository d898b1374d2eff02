import { image, layout, loader, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';

/** A pet to choose for a formation: with a tick when it has been chosen, or the team that it belongs to. */
export const BuZhenGridCom = layout({
  kind: 'button',
  size: [110, 112],
  pivot: [0.5, 0.5],
  controllers: { c1: ['free', 'seated'], c2: ['plain', 'team'] },
  children: {
    comp: use<YiShouCom>('Common/YiShouCom', { at: [-1, 0], untouchable: true }),
    tick: image('battle/tick', { right: -8, top: -12, size: [44, 44], show: { c1: 'seated', c2: 'plain' } }),
    img_duiwu: loader({ right: -8, top: -12, size: [44, 44], show: { c2: 'team' } }),
    bar: use<UIBar>('Common/BarCom1', { at: [9, 114], size: [92, 18], hidden: true }),
  },
});
