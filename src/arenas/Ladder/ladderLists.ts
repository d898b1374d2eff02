import { image, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { goods, tabs } from '@/ui/widgets/parts';

/** How the lists of arenas go down their dialogs. */
export const rows = { rows: 'down', gap: 8, padding: [0, 4], virtual: true, selection: 'none' } as const;

export const dialog = (title: string) =>
  use<UILabel>('Common/DialogComp', { left: 24, right: 24, top: 0, bottom: 0, title });

/** Tabs below its title. */
export const dialogTabs = <const Titles extends Readonly<Record<string, string>>>(
  controller: string,
  titles: Titles,
) => tabs(104, controller, titles, 624);

/** Texts on the player's own row, which is dark. */
export const onOwn = { when: { own: { yes: { color: CREAM } } } };

/** A row for a place of the ladder, whose medal or number `showPlace` fills. */
export const placeRow = {
  size: [624, 112],
  controllers: { rankCtr: ['number', 'medal'], own: ['no', 'yes'] },
} as const;
export const place = {
  paper: image('row', { fill: 0, when: { own: { yes: { sprite: 'track' } } } }),
  indxeImg: loader({ at: [20, 20], size: [72, 72], show: { rankCtr: 'medal' } }),
  indexLb: text({
    ...look.itemName,
    ...onOwn,
    fontSize: 26,
    at: [6, 37],
    size: [108, 38],
    align: 'center',
    show: { rankCtr: 'number' },
  }),
};
export const prizes = { ...place, list_cfg: goods([360, 18], 3) };

/** The result stands between them. */
const beside = { size: [144, 28] } as const;

/** Both players of a battle with their names at the inner side of their heads; `showFoes` fills them. */
export const foes = {
  card: image('row', { fill: 0 }),
  txt_time: text({ ...look.small, centerX: 0, top: 12 }),
  head0: use<HeadCom>('Common/HeadCom', { at: [20, 48], size: [84, 84] }),
  txt_leftserverName: text({ ...look.label, ...beside, at: [116, 44] }),
  txt_leftName: text({ ...look.section, ...beside, at: [116, 70] }),
  txt_leftpower: text({ ...look.small, ...beside, at: [116, 102] }),
  txt_rightserverName: text({ ...look.label, ...beside, at: [364, 44], align: 'right' }),
  txt_rightName: text({ ...look.section, ...beside, at: [364, 70], align: 'right' }),
  txt_rightpower: text({ ...look.small, ...beside, at: [364, 102], align: 'right' }),
  head1: use<HeadCom>('Common/HeadCom', { at: [520, 48], size: [84, 84] }),
};

/** A battle of the past, which can be seen again. */
export const pastBattle = {
  size: [624, 216],
  controllers: { c1: ['won', 'lost'] },
  children: {
    ...foes,
    img_result: image('battle/w-win', {
      at: [262, 56],
      size: [100, 54],
      when: { c1: { lost: { sprite: 'battle/w-lose' } } },
    }),
    btn_huifang: use<ComBtn1>('Common/ComBtn1', { at: [238, 144], size: [148, 60], title: '回放' }),
  },
} as const;

const action = { right: 20, centerY: 0, size: [136, 68] } as const;

/** A task of a season; `showSeasonTask` fills it. */
export const taskRow = {
  size: [624, 136],
  controllers: { c1: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [24, 12], size: [420, 32] }),
    list_reward: goods([24, 50], 2),
    bar_jindu: use<UIBar>('Common/BarCom0', { at: [200, 72], size: [244, 32], show: { c1: 'running' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...action, title: '前往', show: { c1: 'running' } }),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...action, title: '领取', show: { c1: 'done' } }),
    claimedLb: text({
      ...look.section,
      text: '已领取',
      right: 20,
      centerY: 0,
      size: [136, 32],
      align: 'center',
      show: { c1: 'claimed' },
    }),
  },
} as const;
