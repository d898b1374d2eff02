/*
 * Lays out the main view of the event and the button that four of its ways share. The child names
 * are a contract with the view class, which reaches for `bg`, `titleIcon`, `spineComp` and the
 * five buttons by name. Recruiting has a wide `MainBtn` instead of a `Door`. In `Door`, icon, slip
 * and title share the centre line x = 80: 30 + 50, 20 + 60 and 24 + 56.
 */
import { image, layout, loader, middle, type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

/**
 * Typed as `NoticeButton`, since the view binds the red dot through `redImg`, which `Door` keeps
 * hidden at first.
 */
const door = (title: string, icon: string, at: Pair) =>
  use<NoticeButton>('HunDunAct/Door', { at, title, icon });

/** The pet of the period in the void, and the ways into its event. */
export const HunDunActMainView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { at: [83, 308], scale: 1.32 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [352, 784], scale: 1.42, untouchable: true }),
      rwBt: door('任务', 'items/scroll', [8, 872]),
      slBt: door('试炼', 'items/sword-2', [188, 912]),
      zlBt: door('战令', 'items/token', [372, 912]),
      lbBt: door('礼包', 'items/giftbox', [552, 872]),
      zmBt: use<MainBtn>('Common/MainBtn', { at: [180, 1096], size: [360, 104], title: '招募' }),
    }),
    baseBg: use('Common/FrameCom3', { top: 84 }),
    titlePlate: image('title', { centerX: 0, top: 116, size: [300, 76] }),
    titleIcon: loader({ centerX: 0, top: 125, size: [240, 54], fit: 'scale' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/** What stands behind it, and its name on a slip. */
export const Door = layout({
  kind: 'button',
  size: [160, 170],
  pivot: [0.5, 0.5],
  children: {
    icon: loader({ at: [30, 0], size: [100, 100] }),
    slip: image('tab', { at: [20, 94], size: [120, 64] }),
    title: text({ ...look.sign, at: [24, 98], size: [112, 56] }),
    redImg: image('dot', { at: [122, 82], hidden: true }),
  },
});
