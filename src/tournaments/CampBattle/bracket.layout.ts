/*
 * Describes the knockout screen and its parts: a fighter's portrait, a row of the bet list and the
 * tab of a camp. The portraits take their places from bracketPlaces, which drawWays also uses for
 * the lines between them, so both agree as long as neither has numbers of its own. The bracket
 * sits in the middle block and the bets, camp tabs and vote button in the foot block, each of
 * which is placed as a whole.
 */
import { drawing, foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { BtnCampCheck as CampTab } from './BtnCampCheck';
import { placeIn } from './bracketPlaces';
import type { CampBattleHead as Fighter } from './CampBattleHead';
import type { CampBattleLab as Bet } from './CampBattleLab';

/**
 * Round and index count from 0, from the quarter-finals on. Neighbours with an even and an odd
 * index meet, and the winner of match n takes index n of the next round.
 */
function fighter(round: number, index: number) {
  // x and y are the middle of the portrait, whereas the layout wants its top left corner, hence
  // the half size taken off below. The first fighter has his middle at 52, 840 with size 84 and so
  // stands at 10, 798.
  const { x, y, size } = placeIn(round, index);
  // The portrait is designed at 96 but gets 84, 104 or 124 here, growing with the round. Its parts
  // hang on its edges, so they follow the size.
  return use<Fighter>('CampBattle/CampBattleHead', {
    at: [x - size / 2, y - size / 2],
    size: [size, size],
  });
}

/**
 * The drawing for the ways starts at 0, 0 of the same block as the portraits, so places can be
 * used in it unchanged. The champion's head is set by hand: 276 + 84 and 208 + 84 give the middle
 * 360, 292, the last place in bracketPlaces, and the halo has the same middle. A change there has
 * to be repeated here, or the last way misses the head. Bets and camp tabs overlap in the foot,
 * each in a group of its own, so one group can give way to the other. Four tabs of 156 with three
 * gaps of 16 fill the 672 of their list exactly.
 */
export const CampBattleEliminateView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [180, 112], size: [360, 360], pivot: [0.5, 0.5] }),
      ways: drawing({ at: [0, 0], size: [720, 900] }),
      head_1_1: fighter(0, 0),
      head_1_2: fighter(0, 1),
      head_2_1: fighter(0, 2),
      head_2_2: fighter(0, 3),
      head_3_1: fighter(0, 4),
      head_3_2: fighter(0, 5),
      head_4_1: fighter(0, 6),
      head_4_2: fighter(0, 7),
      head_1_3: fighter(1, 0),
      head_2_3: fighter(1, 1),
      head_3_3: fighter(1, 2),
      head_4_3: fighter(1, 3),
      head_5_1: fighter(2, 0),
      head_5_2: fighter(2, 1),
      head_champion: use<HeadCom>('Common/HeadCom', { at: [276, 208], size: [168, 168] }),
      lab_champion_name: text({ ...look.onPicture, at: [260, 380], size: [200, 28], align: 'center' }),
      btn_play: use<UIButton>('Common/PlayBtn', { at: [404, 320] }),
      btn_search: use<UIButton>('Common/LensBtn', { at: [404, 320] }),
    }),
    lab_time: use<UILabel>('Common/TextPlate', { centerX: 0, top: 124, size: [320, 44] }),
    btn_award: use<IconBtn1>('Common/IconBtn1', { at: [16, 192], title: '奖励', icon: 'camp-rewards' }),
    ...foot({
      group_vote: group(),
      board: image('tips', { at: [8, 936], size: [704, 204], group: 'group_vote' }),
      list: list<Bet>('CampBattle/CampBattleLab', {
        at: [40, 956],
        size: [640, 164],
        rows: 'down',
        virtual: true,
        selection: 'none',
        group: 'group_vote',
      }),
      noneLb: text({ ...look.body, text: '尚未参与竞猜', at: [40, 1020], size: [640, 34], align: 'center' }),
      group_camp: group(),
      list_camp: list<CampTab>('CampBattle/BtnCampCheck', {
        at: [24, 960],
        size: [672, 128],
        rows: 'across',
        gap: 16,
        group: 'group_camp',
      }),
      btn_vote: use<MainBtn>('Common/MainBtn', { at: [180, 1156], size: [360, 96], title: '竞 猜' }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
    help_btn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
    topItem: use<UITopItem>('Common/UITopItem', { at: [0, 82] }),
  },
});

/** A fighter in the bracket; beside him what can be done with his match. */
export const CampBattleHead = layout({
  size: [96, 96],
  opaque: false,
  children: {
    head: use<HeadCom>('Common/HeadCom', { fill: 0 }),
    img_like: image('camp-backed', { left: -10, top: 0, size: [44, 44] }),
    // Among the last eight a long name takes two lines.
    lab_name: text({
      ...look.onPicture,
      fontSize: 18,
      lineHeight: 21,
      left: -2,
      right: -2,
      bottom: -44,
      size: [100, 42],
      align: 'center',
    }),
    btn_play: use<UIButton>('Common/PlayBtn', { right: -24, bottom: 0 }),
    btn_search: use<UIButton>('Common/LensBtn', { right: -24, bottom: 0 }),
  },
});

/** A bet, and what it has brought. */
export const CampBattleLab = layout({
  size: [640, 54],
  children: {
    lab_title: text({ ...look.body, at: [8, 10], size: [120, 34] }),
    lab_name: text({ ...look.section, at: [144, 11], size: [200, 32] }),
    lab_result: text({ ...look.section, at: [360, 11], size: [80, 32] }),
    loader_res: loader({ at: [500, 7], size: [40, 40] }),
    lab_num: text({ ...look.section, at: [552, 11], size: [88, 32] }),
    rule: drawing({ at: [0, 52], size: [640, 2], shape: 'rectangle', color: '#d2bb8a' }),
  },
});

/** Turns to a camp's bracket. */
export const BtnCampCheck = layout({
  kind: 'button',
  size: [156, 128],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    card: image('row', { fill: 0 }),
    img_select: image('cell-on', { fill: -4, show: { selected: 'yes' } }),
    campImg: loader({ at: [8, 24], size: [140, 80] }),
  },
});
