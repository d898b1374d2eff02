/*
 * Maps the names of the tournament's pictures to the drawings that stand for them, grouped under
 * an unnamed set, icon and fgui. Most are whole sprites or glyphs; view instead cuts a window of a
 * given size out of a battlefield.
 */
import { type Drawing, glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** The court of heaven, or what lies around it, through a window. */
const view = (
  battlefield: string,
  size: readonly [number, number],
  at: readonly [number, number],
): Drawing => ({
  cut: size,
  parts: [{ drawing: sprite(`battlefields/${battlefield}`), at }],
});
/**
 * Width and height shared by the three cards, which differ only in their battlefield. Their offset
 * of -290 and -470 moves the large picture left and up behind the window.
 */
const CARD = [180, 418] as const;

/**
 * The key under mainBtn is built from the screen's id, so it follows the enum; win1 to win3 come
 * from one loop.
 */
export default {
  '': {
    'invest-arena': glyph('crossed-swords'),
    'invest-preparing': glyph('hourglass', { size: 44 }),
    'invest-seating': glyph('battle-gear', { size: 44 }),
    'invest-betting': glyph('thumb-up', { size: 44 }),
    'invest-vacant': glyph('person', { size: 150, on: 'paper' }),
  },
  icon: {
    [`mainBtn/${UIConstEnum.fengshenbang}`]: sprite('artefacts/seal'),
    'item/1000': sprite('qian'),
    'fengshenbang/bg1': sprite('pieces/packet'),
    'fengshenbang/bg2': view('palace', [640, 528], [-60, -500]),
    'fengshenbang/title1': sprite('pieces/word-podium'),
    'fengshenbang/title2': sprite('pieces/word-result'),
    'fengshenbang/title3': sprite('pieces/word-match'),
    'fengshenbang/1': view('palace', CARD, [-290, -470]),
    'fengshenbang/2': view('snow', CARD, [-290, -470]),
    'fengshenbang/3': view('bamboo', CARD, [-290, -470]),
    ...Object.fromEntries([1, 2, 3].map((place) => [`fengshenbang/win${place}`, sprite(`ranks/${place}`)])),
  },
  fgui: {
    'bg/fengshenbang1': sprite('battlefields/palace'),
    'bg/fengshenbang2': sprite('battlefields/palace'),
  },
} satisfies PictureTable;
