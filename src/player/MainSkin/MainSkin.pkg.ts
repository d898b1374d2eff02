/*
 * Lays out the windows and items of the player's skins by taking those of YiShouSkin apart and
 * putting them together again. Shared parts are spread in, and what is written after a spread
 * replaces the part of the same name. The windows refer to the items by resource names, so a name
 * such as MainSkin/MainSkinItem has to match its layout here.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import {
  YiShouSkinItem,
  YiShouSkinLockItem,
  YiShouSkinLockView,
  YiShouSkinView,
} from '@/pets/YiShouSkin/YiShouSkin.pkg';
import { look } from '@/ui/look';
import type { MainSkinItem as Card } from './MainSkinItem';
import type { MainSkinUpItem as BonusRow } from './MainSkinUpItem';

/** The skill of a skin; a tap explains it. */
export const SkillFrame = layout({
  kind: 'button',
  size: [104, 132],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc-plain', { at: [0, 0], size: [104, 104] }),
    icon: loader({ at: [9, 9], size: [86, 86] }),
    title: text({ ...look.onPicture, left: -20, right: -20, bottom: 0, size: [144, 28], align: 'center' }),
  },
});

/**
 * Takes out what must not come along with the rest: bg goes in again first, before the stand, and
 * the other five are left away.
 */
const { bg, stage, shelf, attr4, attr5, attr6, ...wardrobe } = YiShouSkinView.children;

export const MainSkinView = layout({
  ...YiShouSkinView,
  children: {
    bg,
    ...middle({ stand: image('stand', { at: [170, 512], size: [380, 160] }) }),
    ...wardrobe,
    plainLb: { ...wardrobe.plainLb, text: '本来的模样，随妖阶而变' },
    ...middle({
      spineComp: { ...wardrobe.spineComp, at: [360, 586], scale: 1.1 },
      frameImg: use<UILabel>('MainSkin/SkillFrame', { at: [24, 196] }),
      skillLvLb: text({ ...look.onPicture, at: [92, 266] }),
    }),
    ...foot({
      list: list<Card>('MainSkin/MainSkinItem', {
        at: [24, 800],
        size: [672, 272],
        rows: 'across',
        gap: 9,
        padding: [10, 14],
        virtual: true,
      }),
    }),
  },
});

/** Taller than those of beasts. */
export const MainSkinItem = layout({
  ...YiShouSkinItem,
  size: [124, 240],
  children: {
    ...YiShouSkinItem.children,
    spineComp: { ...YiShouSkinItem.children.spineComp, scale: [0.57, 0.78] },
    cardImg: loader({ at: [11, 29], size: [102, 200] }),
  },
});

/**
 * The same object, so a change to the row of beasts changes this one too.
 */
export const MainSkinUpItem = YiShouSkinLockItem;

/**
 * The places of the pair, -134 and 134, lie evenly around the 0 of the single card; page picks the
 * page of c1.
 */
const card = (centerX: number, page: 'new' | 'owned') =>
  use<Card>('MainSkin/MainSkinItem', { centerX, top: 120, show: { c1: page } });
const row = (line: number) => use<BonusRow>('MainSkin/MainSkinUpItem', { at: [40, 392 + 48 * line] });

const { baseBg, bg: hills, go, grid, costPlate, costLb0, upBtn } = YiShouSkinLockView.children;

export const MainSkinUpView = layout({
  ...YiShouSkinLockView,
  size: [640, 848],
  children: {
    baseBg,
    bg: hills,
    card1: card(0, 'new'),
    card2: card(-134, 'owned'),
    go,
    card3: card(134, 'owned'),
    attr1: row(0),
    attr2: row(1),
    attr3: row(2),
    grid,
    costPlate,
    costLb0,
    upBtn,
  },
});
