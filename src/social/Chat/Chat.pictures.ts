/*
 * Assigns drawings to the picture paths of the chat. An emoji's path comes from its place in the
 * list, the first being Chat/1, so a new one belongs at the end: inserted earlier, it would change
 * the pictures behind numbers already in use.
 */
import { type PictureTable, sprite } from '@art/drawings';

/** By the numbers that players type, from 1. */
const EMOJI = [
  'imps/lotus-frog',
  'imps/drop',
  'imps/mushroom',
  'imps/chili',
  'imps/ice-hare',
  'imps/lamp',
  'imps/pinecone-owl',
  'imps/bamboo-shoot',
  'imps/ingot-toad',
  'imps/jade-cicada',
  'imps/kettle',
  'imps/letter',
  'imps/pebble',
  'imps/teapot',
  'imps/umbrella',
  'imps/vine-snake',
  'people/guide-glad-head',
  'people/guide-surprised-head',
  'people/guide-thinking-head',
  'people/elder-head',
  'people/fisherman-head',
];
const EMOJI_SIZE = 64;

export default {
  '': {
    ...Object.fromEntries(EMOJI.map((sprite, index) => [`Chat/${index + 1}`, { sprite, size: EMOJI_SIZE }])),
    'Chat/wei_kai': sprite('items/packet'),
    'Chat/yi_kai': sprite('items/packet-open'),
  },
  fgui: { 'bg/chatBg': sprite('paper') },
} satisfies PictureTable;
