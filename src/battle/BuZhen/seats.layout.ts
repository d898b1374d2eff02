/*
 * Lays out the field from the inside out: an occupant, the two kinds of seat that hold one, the
 * two teams of six seats, and both teams side by side. The names of the children are the fields
 * through which the component classes reach them, such as seat_1 and dragRect, so a name has to
 * change in both places.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { StarComp } from '@/ui/widgets/heads/StarComp';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { comBuzhendragRectItem as Occupant } from './comBuzhendragRectItem';
import type { comBuzhenEnemySeatitem as EnemySeat } from './comBuzhenEnemySeatitem';
import type { comBuzhenSeatitem as OwnSeat } from './comBuzhenSeatitem';
import type { enemybuzhenPrepares as EnemyTeam } from './enemybuzhenPrepares';
import type { playerbuzhenPrepares as OwnTeam } from './playerbuzhenPrepares';

/** A seat reaches from the head of who stands on it down to his level and stars. */
const SEAT = [148, 148] as const;
/** Figures are drawn for battles. */
const FIGURE = 0.55;
/**
 * Reaches 2 beyond the seat on either side and 8 below it.
 */
const ground = image('battle/seat', { at: [-2, 84], size: [152, 72] });

/** Who stands on a seat, and below him his camp, level and stars. */
export const comBuzhendragRectItem = layout({
  size: SEAT,
  controllers: { state: ['empty', 'taken'] },
  children: {
    img_mizidi: image('battle/shadow', { at: [10, 98], alpha: 0.55, show: { state: 'taken' } }),
    skeleNode: use<UIRoleSpine>('Common/UIRoleSpine', { at: [74, 120], scale: FIGURE }),
    campImg: loader({ at: [16, 112], size: [40, 40], show: { state: 'taken' } }),
    txt_level: text({
      ...look.onPicture,
      fontSize: 20,
      lineHeight: 24,
      at: [58, 112],
      show: { state: 'taken' },
    }),
    starList: list<StarComp>('Common/StarComp', {
      at: [56, 132],
      size: [96, 20],
      rows: 'across',
      gap: -6,
      selection: 'none',
      opaque: false,
      show: { state: 'taken' },
    }),
  },
});

/**
 * Shared by both kinds of seat, so that pets look the same on either side.
 */
const occupant = use<Occupant>('BuZhen/comBuzhendragRectItem');

/**
 * playerbuzhenPrepares selects aimed by index, 0 for no and 1 for yes, so the order of the two
 * names counts.
 */
export const comBuzhenSeatitem = layout({
  kind: 'button',
  size: SEAT,
  controllers: { aimed: ['no', 'yes'] },
  children: {
    img_heidi: { ...ground, when: { aimed: { yes: { sprite: 'battle/seat-on' } } } },
    com_pztx: use<SpineEffComp>('Common/SpineEffComp', { at: [74, 120], untouchable: true }),
    dragRect: occupant,
  },
});

export const comBuzhenEnemySeatitem = layout({
  kind: 'button',
  size: SEAT,
  children: {
    img_heidi: ground,
    img_jianyin: image('battle/turn', { at: [-10, 84], size: [168, 72], alpha: 0.5, hidden: true }),
    dragRect: occupant,
  },
});

/** Seats 1 to 3 stand in front, towards the enemy, and each pair a little higher than the next. */
const FRONT = 164;
const BACK = 14;
/**
 * From one row to the next. The zones in getDropIndex are fixed numbers and have to follow when
 * rows or columns are moved.
 */
const ROWS = 158;
/**
 * How much higher the back seats are. playerbuzhenPrepares works it out from the places of seats 1
 * and 4 and so follows a change by itself.
 */
const STEP = 70;

/** In the order of drawing: who stands nearer covers the others. */
function seats<T>(seat: (place: readonly [x: number, y: number]) => T, front: number, back: number) {
  // For the player, seat 2 lies at 164, 169 and seat 5 at 14, 99, as 11 + 158 - 70 is 99.
  const at = (x: number, row: number, up = 0) => seat([x, 11 + row * ROWS - up]);
  return {
    seat_4: at(back, 0, STEP),
    seat_1: at(front, 0),
    seat_5: at(back, 1, STEP),
    seat_2: at(front, 1),
    seat_6: at(back, 2, STEP),
    seat_3: at(front, 2),
  };
}

export const playerbuzhenPrepares = layout({
  size: [360, 480],
  opaque: false,
  children: seats((at) => use<OwnSeat>('BuZhen/comBuzhenSeatitem', { at }), FRONT, BACK),
});

/**
 * The player's columns mirrored within 360: the front is at 360 - 164 - 148 = 48, the back at 198.
 * So both fronts face the middle of the field.
 */
export const enemybuzhenPrepares = layout({
  size: [360, 480],
  opaque: false,
  children: seats(
    (at) => use<EnemySeat>('BuZhen/comBuzhenEnemySeatitem', { at, untouchable: true }),
    360 - FRONT - SEAT[0],
    360 - BACK - SEAT[0],
  ),
});

export const playerbuzhenSeatLaout = layout({
  size: [720, 480],
  opaque: false,
  children: {
    playerList: use<OwnTeam>('BuZhen/playerbuzhenPrepares'),
    enemyList: use<EnemyTeam>('BuZhen/enemybuzhenPrepares', { at: [360, 0] }),
  },
});
