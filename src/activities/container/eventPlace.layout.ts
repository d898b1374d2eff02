import { foot, loader, middle, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

/** A beast at its place, until when it stays, and the paper for what it brings. */
export const eventPlace = {
  bg: loader({ fill: 0, fit: 'cover' }),
  ...middle({
    stage: use('Common/Stage', { centerX: 0, top: 172 }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 520], scale: 0.8, untouchable: true }),
  }),
  timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 212 }),
  ...foot({ panel: use('Common/Panel', { at: [8, 548], size: [704, 596] }) }),
} as const;
