/*
 * Lays out the screen of a round and what stands on its map. The outer view holds the map, the
 * signs, the stick and the close button; its controller c1 decides whether the countdown among the
 * signs shows. Hero and monsters are put together from the same shadow, figure, effect and head
 * signs, so a change to one of these constants reaches both.
 */
import { container, drawing, image, layout, loader, text, use } from '@/layer/layout';
import type { Fields } from '@/layer/layout/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { signs } from '../signs';
import type { FaxiangGameWalMap as GameMap } from './FaxiangGameWalMap';
import type { FaxiangModelwarRole as Hero } from './FaxiangModelwarRole';
import type { Stick as StickWidget } from './Stick';

/** The map lies at places in its pixels; the camera moves it. */
export const FaxiangGameWalView = layout({
  size: [720, 1280],
  controllers: { c1: ['playing', 'counting'] },
  children: {
    img_bg: drawing({ fill: 0, shape: 'rectangle', color: '#a5d2a8' }),
    BattleMap: use<GameMap>('Faxiang/FaxiangGameWalMap'),
    ...signs,
    stick: use<StickWidget>('Faxiang/Stick', { hidden: true, untouchable: true }),
    closeBtn: use<UIButton>('Common/CloseBtn', { right: 8, top: 24 }),
  },
});

/**
 * The knob begins in the middle of its frame: 47 plus half of 74 is 84, and half of 169 is 84.5.
 */
export const Stick = layout({
  size: [169, 169],
  children: {
    pointFrameImg: image('disc-dark', { fill: 0, alpha: 0.6 }),
    pointImg: image('disc-plain', { at: [47, 47], size: [74, 74] }),
  },
});

/**
 * Scaled by 10 from its top left corner, the background covers 2700 by 3500 pixels, from -320 to
 * 2380 across and to 3180 down. That is at least 320 more than the map of 2050 by 2850 on each
 * side.
 */
export const FaxiangGameWalMap = layout({
  size: [0, 0],
  opaque: false,
  children: {
    img_bg: loader({ at: [-320, -320], size: [270, 350], scale: 10, fit: 'cover' }),
    img_mapnode: container(),
    energies: container(),
    monsters: container(),
    hero: use<Hero>('Faxiang/FaxiangModelwarRole'),
    playerCamera: container(),
  },
});

const shadow = image('battle/shadow', { centerX: 0, bottom: -16, size: [130, 34], alpha: 0.5 });
const figure = use<UIRoleSpine>('Common/UIRoleSpine', { centerX: 0, bottom: 0 });
const effect = use<SpineEffComp>('Common/SpineEffComp', { centerX: 0, centerY: 0 });

/**
 * MapSigns is declared further down, which works because typeof in a type is gone at run time;
 * posGro names it by its path.
 */
type Signs = UIComponent & Fields<typeof MapSigns, UIComponent>;
const posGro = use<Signs>('Faxiang/MapSigns', { centerX: 0 });

/** Stands above the head of everybody on the map. */
export const MapSigns = layout({
  size: [134, 38],
  children: {
    bar: use<UIBar>('Common/BarCom1', { at: [30, 10], size: [104, 18] }),
    kuangImg: image('disc-dark', { at: [0, 0], size: [38, 38] }),
    lvlb: text({ ...look.onPicture, fontSize: 20, at: [0, 4], size: [38, 28], align: 'center' }),
  },
});

/** The figure stands on the lower edge, also when the hero grows. */
export const FaxiangModelwarRole = layout({
  size: [140, 130],
  children: { yingzi: shadow, hero: figure, posGro, spineComp: effect },
});

export const FaxiangModelwarRole3 = layout({
  size: [100, 100],
  children: { yingzi: shadow, monster: figure, posGro, effComp: effect, pengComp: effect },
});
