/*
 * Describes the questionnaire's pop-up as data: a figure above, a dialog with the reward and the
 * button below. `QuestionnaireView` reaches `timeLb`, `list` and `goBtn` by these names, so a
 * renamed child must be renamed there too.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/**
 * The dialog starts at 428 and is 532 high, which ends it exactly at the lower edge, 960.
 */
export const QuestionnaireView = layout({
  size: [640, 960],
  children: {
    sun: use('Common/Sun', { at: [70, 0], scale: 1.19, untouchable: true }),
    guide: image('people/guide-glad', { at: [102, 12], size: [436, 581] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 428], size: [640, 532], title: '有奖问卷' }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 532 }),
    wordsLb: text({
      ...look.body,
      text: '与客服说说你的想法，便可得到：',
      left: 32,
      right: 32,
      top: 596,
      align: 'center',
    }),
    list: list<GridCom>('Common/GridCom', {
      at: [32, 648],
      size: [576, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    goBtn: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 52, size: [320, 96], title: '前往参与' }),
  },
});
