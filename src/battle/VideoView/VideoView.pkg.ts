/*
 * Lays out the window for recorded battles and the row it uses twice. The rows are 264 high and
 * start at 104 and 376, which leaves 8 between them and 48 below the second. ComVideoItem sets the
 * controllers of a row by index, so the order of their pages is part of the contract between
 * layout and code.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { ComVideoItem as Record } from './ComVideoItem';

/** The two best recorded battles of a stage. */
export const ComVideoView = layout({
  size: [640, 688],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '通关录像' }),
    fastItem: use<Record>('VideoView/ComVideoItem', { at: [32, 104] }),
    minZhanItem: use<Record>('VideoView/ComVideoItem', { at: [32, 376] }),
  },
});

/**
 * The state controller swaps the notice for the head, name, time and button. The list of pets is
 * not tied to it and shows nothing just because setData empties it. At a scale of 0.75 its 704 by
 * 112 take up 528 by 84, so it ends at 552 across, level with the button, and at 236 down, inside
 * the row.
 */
export const ComVideoItem = layout({
  size: [576, 264],
  controllers: { c1: ['lowest', 'fastest'], state: ['none', 'recorded'] },
  children: {
    row: image('row', { fill: 0 }),
    flag: use<UILabel>('Common/Flag', {
      at: [24, -4],
      size: [144, 36],
      when: { c1: { lowest: { title: '最低战力' }, fastest: { title: '最快通关' } } },
    }),
    none: text({
      ...look.body,
      at: [32, 112],
      size: [512, 34],
      align: 'center',
      text: '暂无记录',
      show: { state: 'none' },
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [24, 40], show: { state: 'recorded' } }),
    nameLb: text({ ...look.section, at: [136, 48], show: { state: 'recorded' } }),
    timeLb: text({ ...look.small, at: [136, 88], show: { state: 'recorded' } }),
    playBtn: use<UIButton>('Common/ComBtn1', {
      at: [392, 52],
      size: [160, 72],
      title: '观看',
      show: { state: 'recorded' },
    }),
    list: list<YiShouCom>('Common/YiShouCom', {
      at: [24, 152],
      size: [704, 112],
      scale: 0.75,
      rows: 'across',
      gap: 6,
      virtual: true,
      selection: 'none',
    }),
  },
});
