/*
 * Cuts the pictures of the boards out of larger drawings, and adds the marks of the first three
 * places, the thumb of a like and the background.
 */
import { type Cutting, glyph, type PictureTable, sprite } from '@art/drawings';
import type { rankType } from './RankConst';

/** A part of a place, from a corner on. */
function scene(name: string, [x, y]: readonly [number, number], scale = 1): Cutting {
  // The drawing moves and the frame stays: a corner of [44, 220] puts the drawing at [-44, -220],
  // so that point lies at the frame's origin.
  return { cut: [632, 224], parts: [{ drawing: sprite(name), at: [-x, -y] }], scale };
}

/** Half as wide. */
function half(field: string): Cutting {
  return {
    cut: [300, 230],
    parts: [{ drawing: sprite(`battlefields/${field}`), at: [-80, -380] }],
    scale: 0.5,
  };
}

/**
 * The Record takes its keys from rankType, so a board without a picture here doesn't compile.
 */
const SCENES: Readonly<Record<keyof typeof rankType, Cutting>> = {
  zhanli: scene('places/arena', [44, 220]),
  lv: scene('places/growth', [44, 330]),
  xuanYuan: half('fire'),
  jiuli: half('snow'),
  huangShou: half('bamboo'),
  guShen: half('palace'),
  adventrue: scene('places/pets', [44, 330]),
  demonTower: scene('battlefields/demon', [8, 450], 0.85),
  hae: scene('battlefields/palace', [8, 450], 0.85),
  zhuolu: scene('places/trial', [320, 440], 1.6),
  loadWest: scene('places/trial', [0, 440], 1.6),
  qinglongta: scene('battlefields/bamboo', [8, 540], 0.85),
  baihuta: scene('battlefields/snow', [8, 480], 0.85),
  zhuqueta: scene('battlefields/fire', [8, 470], 0.85),
  xuanwuta: scene('places/festival', [44, 330]),
  hundunta: scene('places/stars', [44, 150]),
};

export default {
  '': { 'rank-like': glyph('thumb-up', { size: 28 }) },
  icon: {
    ...Object.fromEntries(Object.entries(SCENES).map(([name, drawing]) => [`rank/${name}`, drawing])),
    ...Object.fromEntries([1, 2, 3].map((place) => [`rank/${place}`, sprite(`ranks/${place}`)])),
  },
  fgui: { 'bg/rankBg': sprite('stage') },
} satisfies PictureTable;
