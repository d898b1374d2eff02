/*
 * Places the tabs, the grid of items, the counter and the gains of the decomposing page on the
 * lower part of the screen. The controller c1 switches the bottom left corner between the hint and
 * the gains. ChildFuSangFenjie picks its state by number, 0 without gains and 1 with them, so
 * 'nothing' has to stay before 'returns'.
 */
import { foot, image, input, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import { host, scene } from '../page.layout';

/**
 * Only title and x differ between the jump buttons; the fixed y of 940 keeps them in the row of
 * the plus and minus buttons.
 */
const jump = (title: string, x: number) => use<UIButton>('Common/JumpBtn', { title, at: [x, 940] });
/**
 * Shared by the well and the input, so that the picture lies exactly behind the number when either
 * is moved. The const assertion keeps both pairs as tuples instead of arrays of any length.
 */
const count = { at: [196, 940], size: [136, 56] } as const;

/** Items that have lost their use, and what they give. */
export const ChildFuSangFenjie = layout({
  size: [720, 1280],
  controllers: { c1: ['nothing', 'returns'] },
  children: {
    ...scene,
    spineComp: host,
    ...foot({
      channel: image('track', { at: [32, 584], size: [656, 80] }),
      tab: list<SysTab>('Common/SysTab', { at: [40, 584], size: [640, 80], rows: 'across' }),
      list_sele: list<GridComStatue>('Common/GridComStatue', {
        at: [40, 672],
        size: [640, 256],
        virtual: true,
        rows: 'grid',
        perLine: 5,
        gap: [20, 12],
        padding: [0, 10],
        selection: 'none',
      }),
      emptyTip: use<UILabel>('Common/EmptyTip', { at: [160, 692], title: '没有可分解的物品', hidden: true }),
      btnSub: use<UIButton>('Common/MinusBtn', { at: [132, 940] }),
      well: image('well', count),
      input: input({ ...look.section, ...count, fontSize: 26, align: 'center', text: '0', digits: true }),
      btnAdd: use<UIButton>('Common/PlusBtn', { at: [340, 940] }),
      btnMin: jump('-10', 404),
      btnMax: jump('+10', 508),
      hint: text({
        ...look.body,
        text: '请选择要分解的物品',
        at: [40, 1040],
        size: [280, 92],
        align: 'center',
        verticalAlign: 'middle',
        show: { c1: 'nothing' },
      }),
      returns: text({ ...look.label, text: '分解可得', at: [40, 1014], show: { c1: 'returns' } }),
      list_reward: { ...goods([40, 1046], 3, 92), show: { c1: 'returns' } },
      btn_ronglian: use<MainBtn>('Common/MainBtn', { at: [328, 1040], size: [352, 92], title: '分 解' }),
    }),
  },
});
