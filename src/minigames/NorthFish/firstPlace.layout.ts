/*
 * Builds the plate of the first place, to be spread into a view whose controller c1 has the pages
 * "ranked" and "empty".
 */
import { image, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

const ranked = { show: { c1: 'ranked' } } as const;

/** Whoever stands first, or nobody yet. */
export const firstPlace = (width: number) => {
  // The button covers exactly the picture, but only while nobody is ranked.
  const box = { at: [12, 264], size: [width, 92] } as const;
  // A width of 264 gives texts of 156, which end 8 before the plate's edge.
  return {
    first: image('name', box),
    kongBtn: use<kongBtn>('Common/kongBtn', { ...box, show: { c1: 'empty' } }),
    head: use<HeadCom>('Common/HeadCom', { ...ranked, at: [18, 264], size: [88, 88] }),
    medal: image('ranks/1', { ...ranked, at: [2, 246], size: [52, 52] }),
    nameLb: text({ ...look.section, ...ranked, at: [112, 276], size: [width - 108, 32] }),
    scoreLb: text({ ...look.label, ...ranked, at: [112, 310], size: [width - 108, 28] }),
    nobodyLb: text({
      ...look.section,
      text: '虚位以待',
      at: [12, 294],
      size: [width, 32],
      align: 'center',
      show: { c1: 'empty' },
    }),
  };
};
