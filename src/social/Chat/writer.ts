/*
 * Layout pieces that chat rows spread into themselves. `line` brings the size and tabCtrl, and
 * `writer` the head and the two name lists, which depend on that controller.
 */
import { listOf, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { RenownComp } from '@/ui/widgets/heads/RenownComp';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';

const names = { size: [552, 40], rows: 'line', gap: 10 } as const;
/**
 * Shared by both name lists. names1 takes the three in reverse and aligns them to the end, so the
 * name stands nearest the head on either side.
 */
const nameLb = text({ ...look.body, fontSize: 22, bold: true, lineHeight: 40 });
const renownComp = use<RenownComp>('Common/RenownComp', { size: [40, 36] });
const titleComp = use<TitleComp>('Common/TitleComp', { size: [118, 40] });

/** Who speaks stands on the left, the player himself on the right. */
export const writer = {
  head: use<HeadCom>('Common/HeadCom', { at: [8, 8], when: { tabCtrl: { own: { at: [568, 8] } } } }),
  names0: listOf({ ...names, at: [128, 0], show: { tabCtrl: 'other' } }, { nameLb, renownComp, titleComp }),
  names1: listOf(
    { ...names, at: [-8, 0], align: 'end', show: { tabCtrl: 'own' } },
    { titleComp, renownComp, nameLb },
  ),
};

/**
 * The order of the pages counts, since showWriter selects them by index.
 */
export const line = { size: [672, 136], controllers: { tabCtrl: ['other', 'own'] } } as const;
