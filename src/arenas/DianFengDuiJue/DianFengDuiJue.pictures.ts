/*
 * Maps the picture names that the screens ask for to drawings made of sprites, cut-outs and
 * stacks. The emblems, tier names and team marks are derived from `REALMS`, `TIERS` and
 * `TEAM_LIMITS`, so a longer list needs its sprites but no new entry here.
 */
import {
  type Cutting,
  type Drawing,
  glyph,
  type PictureTable,
  type Stack,
  sprite,
  stack,
} from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { TEAM_LIMITS } from './teamLimits';
import { REALMS, TIERS } from './tiers';

/** The first three are those of places. */
const FIRST_EMBLEM = 4;

/** The name of a small tier, in brush. */
const nameOf = (realm: number, step: number): Cutting => ({
  cut: [168, 52],
  parts: [
    { drawing: sprite(`tiers/realm${realm}`), at: [0, 0] },
    { drawing: sprite(`tiers/step${step}`), at: [80, 0] },
  ],
});

/**
 * Team 1 gives the sprite `battle/n1` at size 26 on a dark disc of size 44.
 */
const teamMark = (team: number): Stack =>
  stack({ sprite: 'disc-dark', size: 44 }, { sprite: `battle/n${team}`, size: 26 });

/** What lies behind a side of the duel. */
const skyOf = (field: string): Cutting => ({
  cut: [684, 444],
  parts: [{ drawing: sprite(`battlefields/${field}`), at: [-38, -420] }],
});

/**
 * Puts the folder before each name: `rank_1` becomes `dianfengduijue/rank_1`.
 */
const named = (entries: readonly (readonly [name: string, drawing: Drawing])[]) =>
  Object.fromEntries(entries.map(([name, drawing]) => [`dianfengduijue/${name}`, drawing]));

/**
 * Names count from 1 while the lists count from 0. The first realm is thus `dadw_1`, drawn with
 * `ranks/4`, because `ranks/1` to `ranks/3` belong to the places.
 */
export default {
  '': {
    'peak-tiers': glyph('trophy-cup'),
    'peak-pass': glyph('scroll-quill'),
    'peak-fire': skyOf('fire'),
    'peak-snow': skyOf('snow'),
    'peak-palace': skyOf('palace'),
    'peak-bamboo': skyOf('bamboo'),
  },
  icon: {
    'item/1183': sprite('items/ticket'),
    ...named(REALMS.map((_, index) => [`dadw_${index + 1}`, sprite(`ranks/${index + FIRST_EMBLEM}`)])),
    ...named(TIERS.map(({ id, realm, step }) => [`xiaodw_${id}`, nameOf(realm, step)])),
    ...named([1, 2, 3].map((place) => [`rank_${place}`, sprite(`ranks/${place}`)])),
    ...Object.fromEntries(
      TEAM_LIMITS.map((_, index) => [`BuZhen/dfdj_duiwu_${index + 1}`, teamMark(index + 1)]),
    ),
    'zl_bg/dianfengduijue': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('battlefields/snow'), at: [-40, -250] },
        { drawing: { box: [260, 196], parts: partsOf('baize') }, at: [388, 8] },
      ],
    },
  },
  fgui: {
    'bg/dianfengduijueBg': sprite('battlefields/snow'),
    'bg/dianfengduijueDWUpBg': {
      cut: [608, 724],
      parts: [{ drawing: sprite('places/arena'), at: [-76, -180] }],
    },
  },
} satisfies PictureTable;
