import { list, use } from '@/layer/layout';
import type { ZhanLingTab } from '../pass/ZhanLingTab';
import type { ZhanlingComp } from '../pass/ZhanlingComp';

/** Passes on a page of 720 × 1228, a tab for each below the two arrows. */
export const passTabs = list<ZhanLingTab>('Common/ZhanLingTab', {
  at: [104, 0],
  size: [512, 112],
  rows: 'across',
  align: 'middle',
  gap: 16,
  opaque: false,
});

export const tabbedPass = {
  leftBtn: use('Common/PrevBtn', { at: [8, 12] }),
  rightBtn: use('Common/NextBtn', { at: [624, 12] }),
  comp: use<ZhanlingComp>('ZhanLing/ZhanlingComp', { at: [0, 120] }),
};
