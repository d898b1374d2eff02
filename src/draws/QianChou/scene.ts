/*
 * Builds the layout that the draw events' main screens start from, with the event's title and two
 * header texts as its only variables. The keys are the names by which a view reaches its parts,
 * such as com_card or countRow, so renaming one here breaks the view that uses it.
 */
import { foot, image, listOf, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComFiveQianChouItem4 as Results } from './ComFiveQianChouItem4';

/**
 * Both headers get the same place, 60 from either side of a width of 720, so the view must show
 * one at a time.
 */
const header = (words: string) =>
  text({
    ...look.sign,
    ...look.onLight,
    font: 'title',
    fontSize: 46,
    lineHeight: 56,
    text: words,
    at: [60, 112],
    size: [600, 56],
    align: 'center',
  });

/** A line in the middle above the golden button. */
export const aboveButton = {
  at: [0, 1066],
  size: [720, 48],
  rows: 'across',
  align: 'middle',
  gap: 10,
  opaque: false,
} as const;

/**
 * The line height equals the row's height of 48. The row ends at 1066 + 48 = 1114, which leaves 10
 * above the button at 1124.
 */
export const aboveButtonLb = { ...look.onLight, fontSize: 24, lineHeight: 48 } as const;

/** What the events have in common: a beast before a wheel of cards, today's results and the golden button. */
export function scene(title: string, first: string, second: string) {
  return {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      wheel: use('FiveQianChou/CardWheel', { at: [74, 166], untouchable: true }),
      stand: image('stand', { at: [180, 594], size: [360, 152] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 664], scale: 1.08, untouchable: true }),
    }),
    img_shuru0: header(first),
    img_shuru1: header(second),
    ...foot({
      btn_tiaozhanmubiao: use<IconBtn1>('Common/IconBtn1', {
        at: [12, 564],
        title: '挑战目标',
        icon: 'function-records',
      }),
      com_card: use<Results>('FiveQianChou/ComFiveQianChouItem4', { at: [8, 692] }),
      countRow: listOf(aboveButton, {
        label: text({ ...aboveButtonLb, text: '剩余抽卡次数' }),
        txt_count: text({ ...aboveButtonLb, fontSize: 34 }),
      }),
      btn_zhaohuan: use<MainBtn>('Common/MainBtn', { at: [176, 1124], size: [368, 96], title: '抽 卡' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title }),
    help_btn: use('Common/HelpBtn', { at: [16, 28] }),
  };
}
