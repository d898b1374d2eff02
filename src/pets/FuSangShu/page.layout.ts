import { foot, image, list, loader, middle, use } from '@/layer/layout';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';

/** The scenery of a page above the paper on which it writes. */
export const scene = {
  bg: loader({ fill: 0, fit: 'cover' }),
  ...middle({ stage: use('Common/Stage', { at: [150, 128] }) }),
  help_btn: use('Common/HelpBtn', { at: [12, 28] }),
  ...foot({ panel: use('Common/Panel', { at: [8, 560], size: [704, 604] }) }),
};

/** The pet on the stage. */
export const { host } = middle({
  host: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 488], untouchable: true }),
});

/** All camps, and each of them. */
export const camps = {
  channel: image('track', { at: [32, 584], size: [656, 72] }),
  campList: list<CampTab>('Common/CampTab', { at: [40, 584], size: [640, 72], rows: 'across', gap: 20 }),
};

/** Where the pets of the chosen camp stand. */
export const belowCamps = (height: number) =>
  ({
    at: [40, 664],
    size: [640, height],
    rows: 'grid',
    perLine: 5,
    gap: [20, 14],
    padding: [0, 12],
    selection: 'none',
  }) as const;
