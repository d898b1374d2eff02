/*
 * Describes the pictures of this challenge as data: single sprites and glyphs, or parts laid over
 * each other at given places. Small builders cover the shapes that recur, a person, a thing with a
 * sign and a helper before a landscape. The table at the end files the results under the names by
 * which they are looked up.
 */
import { type Drawing, glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { BOONS } from './boons';

const ON_STONE = [92, 116] as const;
/**
 * A landscape is larger than this cut: placed at -68, -640, it shows what lies from 68 across and
 * 640 down.
 */
const BANNER = [624, 224] as const;

const person = (name: string): Drawing => ({
  box: ON_STONE,
  parts: [{ drawing: sprite(`people/${name}`), at: [0, 0] }],
});
/** A thing with a sign of what it does, above its shoulder. */
const signed = (name: string, sign: string): Drawing => ({
  box: ON_STONE,
  parts: [
    { drawing: sprite(`items/${name}`), at: [0, 20] },
    { drawing: { sprite: sign, size: 44 }, at: [62, 0] },
  ],
});
/** Somebody who helps, before a landscape. */
const helper = (land: string, name: string): Drawing => ({
  cut: BANNER,
  parts: [
    { drawing: sprite(land), at: [-68, -640] },
    { drawing: { sprite: `people/${name}`, size: 380 }, at: [170, 12] },
  ],
});

/**
 * The icons of the buffs come from `BOONS`, so a new boon needs no entry here, but a sprite under
 * `skills/` with its `icon` as name. `satisfies` checks the table without widening its keys.
 */
export default {
  '': {
    'sword-sweep': glyph('sword-brandish'),
    'dock-pets': glyph('dragon-head', { size: 56 }),
    'dock-buffs': glyph('upgrade', { size: 56 }),
    'dock-goals': glyph('trophy-cup', { size: 56 }),
  },
  icon: {
    'zhuxian/zhuxian_chest': { box: ON_STONE, parts: [{ drawing: sprite('items/chest-gold'), at: [0, 0] }] },
    'zhuxian/zhuxian_elder': person('elder'),
    'zhuxian/zhuxian_merchant': person('merchant'),
    'zhuxian/zhuxian_revival': signed('soulflame', 'items/heart-red'),
    'zhuxian/zhuxian_beast-star': signed('egg-spirit', 'star'),
    'zhuxian/zhuxian_spirit-star': signed('lotuspod', 'star'),
    ...Object.fromEntries(BOONS.map(({ icon }) => [`xxzl_buff/${icon}`, sprite(`skills/${icon}`)])),
    'zl_bg/zhuxian': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('battlefields/demon'), at: [-52, -440] },
        { drawing: { box: [260, 196], parts: partsOf('xiangliu') }, at: [388, 8] },
      ],
    },
    'rewardTitle/10': sprite('battle/w-cleared'),
  },
  fgui: {
    'bg/zhuxianBg': sprite('battlefields/demon'),
    'bg/zhuxian_fuhuo': helper('battlefields/demon', 'maiden'),
    'bg/ZhuxianLive': helper('battlefields/bamboo', 'elder'),
  },
} satisfies PictureTable;
