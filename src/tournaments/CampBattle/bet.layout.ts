/*
 * Describes the panel for betting on a match, together with the button that places a bet and the
 * mark that replaces it. From top to bottom come the two fighters, their line-ups on the field,
 * the scale of support, the two bets and the two prizes. Nearly everything exists twice, on the
 * left and on the right, and the helpers at the top keep both halves alike. The panel refers to
 * the mark and the button by package path, so their export names have to match those strings.
 */
import type { enemybuzhenPrepares as EnemyTeam } from '@/battle/BuZhen/enemybuzhenPrepares';
import type { playerbuzhenPrepares as OwnTeam } from '@/battle/BuZhen/playerbuzhenPrepares';
import { group, image, layout, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, FADED, look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { BetBtn as Bet } from './BetBtn';

/**
 * About 0.83. With the pivot at the top left corner a team shrinks towards its own position: 360
 * units become 300, so the left one, from x 36, reaches 336 and stays clear of the right one at
 * 352.
 */
const TEAM = 300 / 360;
/**
 * Half of the panel's width: from 24 to 328 on the left and from 360 to 664 on the right, which
 * leaves 24 at both edges of the 688 and 32 between them.
 */
const half = (x: number) => ({ at: [x, 816], size: [304, 80] }) as const;
/**
 * Takes the same frame as the bet button of its side, so the two cover each other and are meant to
 * be shown in turn.
 */
const backed = (x: number) => use('CampBattle/BackedMark', half(x));
/**
 * Builds the card, title and icon well of one prize, measured from the card's left edge. For x 24
 * the well runs from 40 to 120 and the title starts at 136. The loaders and amounts in the view
 * have fixed positions of their own, such as res1 at 46, which is 6 inside the well; whoever moves
 * a prize has to move these too.
 */
const prize = (x: number, title: string) => ({
  card: image('row', { at: [x, 948], size: [304, 120] }),
  title: text({ ...look.body, text: title, at: [x + 112, 966], size: [180, 34] }),
  well: image('well', { at: [x + 16, 968], size: [80, 80] }),
});
const winning = prize(24, '猜中可得');
const losing = prize(360, '未中可得');

/**
 * Name, power and plate of a fighter belong to a group and can be hidden together, while the
 * waiting text and the head stay outside it and are switched on their own. Both support bars have
 * the same frame, 6 inside the scale on every side, so their shares have to be set at run time.
 */
export const CampBattlePickView = layout({
  size: [688, 1104],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '竞猜' }),
    lab_match: text({ ...look.section, markup: true, at: [32, 92], size: [300, 32] }),
    lab_time: text({ ...look.section, markup: true, at: [336, 92], size: [320, 32], align: 'right' }),
    field: image('camp-field', { at: [24, 244], size: [640, 448] }),
    playerList1: use<OwnTeam>('BuZhen/playerbuzhenPrepares', {
      at: [36, 284],
      pivot: [0, 0],
      scale: TEAM,
      untouchable: true,
    }),
    enemyList: use<EnemyTeam>('BuZhen/enemybuzhenPrepares', {
      at: [352, 284],
      pivot: [0, 0],
      scale: TEAM,
      untouchable: true,
    }),
    group_head1: group(),
    plate1: image('row', { at: [68, 136], size: [244, 92], group: 'group_head1' }),
    lab_name1: text({ ...look.section, at: [128, 150], size: [176, 32], group: 'group_head1' }),
    lab_power1: text({ ...look.body, at: [128, 184], size: [176, 34], group: 'group_head1' }),
    head1: use<HeadCom>('Common/HeadCom', { at: [24, 134] }),
    lab_null1: text({ ...look.section, text: '等待选手', at: [128, 166], size: [176, 32] }),
    group_head2: group(),
    plate2: image('row', { at: [376, 136], size: [244, 92], group: 'group_head2' }),
    lab_name2: text({
      ...look.section,
      at: [384, 150],
      size: [176, 32],
      align: 'right',
      group: 'group_head2',
    }),
    lab_power2: text({ ...look.body, at: [384, 184], size: [176, 34], align: 'right', group: 'group_head2' }),
    head2: use<HeadCom>('Common/HeadCom', { at: [568, 134] }),
    lab_null2: text({ ...look.section, text: '等待选手', at: [384, 166], size: [176, 32], align: 'right' }),
    versus: use('JieSuan/Versus', { at: [300, 138] }),
    btn_left: use<UIButton>('Common/PrevBtn', { at: [-28, 424] }),
    btn_right: use<UIButton>('Common/NextBtn', { at: [628, 424] }),
    lab_count1: text({ ...look.section, at: [32, 708], size: [300, 32] }),
    lab_count2: text({ ...look.section, at: [356, 708], size: [300, 32], align: 'right' }),
    scale: image('battle/scale', { at: [24, 748], size: [640, 44] }),
    img_support_1: image('battle/scale-own', { at: [30, 754], size: [628, 32] }),
    img_support_2: image('battle/scale-foe', { at: [30, 754], size: [628, 32] }),
    tongue: image('battle/tongue', { at: [320, 734] }),
    btn_vote1: use<Bet>('CampBattle/BetBtn', half(24)),
    btn_vote2: use<Bet>('CampBattle/BetBtn', half(360)),
    img_vote1: backed(24),
    img_vote2: backed(360),
    left: image('rule-l', { at: [40, 924] }),
    prizeLb: text({ ...look.section, text: '竞猜奖励', centerX: 0, top: 912 }),
    right: image('rule-r', { right: 40, top: 924 }),
    winCard: winning.card,
    winTitle: winning.title,
    winWell: winning.well,
    res1: loader({ at: [46, 974], size: [68, 68] }),
    lab_win_num: text({ ...look.itemName, at: [136, 1002], size: [180, 40] }),
    failCard: losing.card,
    failTitle: losing.title,
    failWell: losing.well,
    res2: loader({ at: [382, 974], size: [68, 68] }),
    lab_fail_num: text({ ...look.itemName, at: [472, 1002], size: [180, 40] }),
  },
});

/** Stands where a bet has been placed. */
export const BackedMark = layout({
  size: [304, 80],
  children: {
    tick: image('battle/tick', { at: [68, 14] }),
    lb: text({ ...look.itemName, text: '已支持', color: ColorUtil.GREEN, at: [132, 21], size: [120, 38] }),
  },
});

/**
 * Shared by the title and the price, so both fade together when the button is disabled. The greyed
 * look is absent here: it changes the face alone and leaves the words cream.
 */
const words = { ...look.button, color: CREAM, when: { look: { disabled: { color: FADED } } } } as const;

/** Bets on a side; it says for how much. */
export const BetBtn = layout({
  kind: 'button',
  size: [304, 80],
  pivot: [0.5, 0.5],
  controllers: { look: ['plain', 'greyed', 'disabled'] },
  children: {
    face: image('second', {
      fill: 0,
      when: { look: { greyed: { sprite: 'grey' }, disabled: { sprite: 'off' } } },
    }),
    title: text({ ...words, text: '支持', at: [40, 20], size: [100, 36] }),
    loader_res: loader({
      at: [150, 16],
      size: [44, 44],
      when: { look: { disabled: { greyed: true, alpha: 0.6 } } },
    }),
    lab_price: text({ ...words, at: [200, 20], size: [64, 36], align: 'left' }),
  },
});
