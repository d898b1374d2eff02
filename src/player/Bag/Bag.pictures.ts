import { emoji, type PictureTable, sprite } from '@art/drawings';

const ITEMS: Readonly<Record<number, string>> = {
  1101: 'red-envelope',
  1102: 'bento-box',
  1111: 'fire',
  1112: 'fox',
  1113: 'mirror',
  1114: 'rosette',
  1115: 'clutch-bag',
  1116: 'tropical-fish',
  1117: 'wind-chime',
  1118: 'lotus',
  1119: 'comet',
  1120: 'ginger-root',
  1121: 'scroll',
  1122: 'amphora',
  1123: 'teapot',
  1124: 'feather',
  1125: 'moon-cake',
  1131: 'peacock',
  1132: 'bubbles',
  1141: 'fox',
  1142: 'red-paper-lantern',
  1143: 'person-in-lotus-position',
  1144: 'sari',
  1145: 'page-with-curl',
  1151: 'cyclone',
  1161: 'green-heart',
  1162: 'orange-heart',
  1163: 'blue-heart',
  1171: 'brick',
};

export default {
  icon: Object.fromEntries(Object.entries(ITEMS).map(([id, icon]) => [`item/${id}`, emoji(icon)])),
  fgui: { 'bg/bagBg': sprite('wash') },
} satisfies PictureTable;
