/*
 * Lays out the ranking of payments: the screen, the card of one of the first three, and the row of
 * one place. The screen refers to the card and the row by their package names, and imports their
 * classes as types only. Controllers switch what a card or row shows, so the code picks a page
 * instead of hiding parts one by one.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import { goods } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ComChongZhiPaiHangItem0 as Best } from './ComChongZhiPaiHangItem0';
import type { ComChongZhiPaiHangItem1 as Place } from './ComChongZhiPaiHangItem1';

/**
 * Cards are 216 wide, so at 24, 252 and 480 they leave gaps of 12. They are 312 high: the outer
 * ones end at 596 and the middle one at 572, both below the panel's top at 560, which hides their
 * feet.
 */
const best = (left: number, top: number) =>
  use<Best>('ChongZhiPaiHang/ComChongZhiPaiHangItem0', { at: [left, top] });
/**
 * The player's rank narrows this to 90, ending at 258, because the sum he has paid starts at 268.
 */
const own = { ...look.section, size: [190, 32] } as const;

/** The three who have paid the most stand above the list, on cards that rise from behind its paper. */
export const ChongZhiPaiHangView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...foot({
      halo: image('halo', { at: [140, 176], size: [440, 440] }),
      com_hero1: best(24, 284),
      com_hero2: best(480, 284),
      com_hero0: best(252, 260),
      panel: use('Common/Panel', { at: [8, 560], size: [704, 584] }),
      myRankLb: text({ ...look.section, text: '我的排名：', at: [48, 594] }),
      txt_myRank: text({ ...own, at: [168, 594], size: [90, 32] }),
      txt_zhongzhi: text({ ...own, at: [268, 594] }),
      btn_smdl: use<UIButton>('Common/CheckBox', { at: [496, 582], title: '隐藏身份' }),
      list_rank: list<Place>('ChongZhiPaiHang/ComChongZhiPaiHangItem1', {
        at: [32, 648],
        size: [656, 472],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
    txt_reminTime: use<UILabel>('Common/TextPlate', { centerX: 0, top: 212, size: [300, 44] }),
    help_btn: use<UIButton>('Common/HelpBtn', { at: [16, 124] }),
  },
});

/**
 * The medal is ranks/1 unless c1 stands on second or third, so the first page needs no entry of
 * its own. The button comes last and spans the figure, which takes no touches itself, so a tap on
 * the figure reaches the button.
 */
export const ComChongZhiPaiHangItem0 = layout({
  size: [216, 312],
  opaque: false,
  controllers: { c1: ['first', 'second', 'third'] },
  children: {
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [108, 210], scale: 0.76, untouchable: true }),
    card: image('row', { at: [0, 204], size: [216, 108] }),
    medal: image('ranks/1', {
      at: [-12, 172],
      size: [64, 64],
      when: { c1: { second: { sprite: 'ranks/2' }, third: { sprite: 'ranks/3' } } },
    }),
    txt_name: text({ ...look.section, at: [8, 230], size: [200, 32], align: 'center' }),
    cardBtn: use<kongBtn>('Common/kongBtn', { at: [0, 0], size: [216, 288] }),
  },
});

/**
 * Spread into the parts that make sense only when somebody holds the place.
 */
const taken = { show: { c2: 'taken' } } as const;

/**
 * A row shows either its number or a medal by rankCtr, and either a player or the condition of a
 * free place by c2. The two are independent. The button ends at 388 and the rewards begin at 392,
 * so a tap on a reward does not open the player. With the list's gap of 8 a row takes 120, so just
 * under four fit its height of 472.
 */
export const ComChongZhiPaiHangItem1 = layout({
  size: [656, 112],
  controllers: { rankCtr: ['number', 'medal'], c2: ['taken', 'free'] },
  children: {
    paper: image('row', { fill: 0 }),
    indxeImg: loader({ at: [16, 20], size: [72, 72], show: { rankCtr: 'medal' } }),
    indexLb: text({
      ...look.itemName,
      fontSize: 26,
      at: [8, 37],
      size: [88, 38],
      align: 'center',
      show: { rankCtr: 'number' },
    }),
    txt_name: text({
      ...look.section,
      ...taken,
      fontSize: 26,
      at: [108, 20],
      size: [270, 34],
    }),
    txt_num: text({ ...look.body, ...taken, at: [108, 60] }),
    txt_limitdesc: text({ ...look.body, at: [108, 39], show: { c2: 'free' } }),
    cardBtn: use<kongBtn>('Common/kongBtn', { at: [0, 0], size: [388, 112], ...taken }),
    list_reward: goods([392, 18], 3),
  },
});
