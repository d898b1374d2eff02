import { image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridFabao } from '@/ui/widgets/items/GridFabao';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { CampTab } from '@/ui/widgets/tabs/CampTab';
import type { BuZhenGridCom } from './BuZhenGridCom';
import type { playerbuzhenSeatLaout } from './playerbuzhenSeatLaout';

export * from './auras.layout';
export * from './seats.layout';

const fight = { show: { c1: 'fight' } } as const;
const edit = { show: { c1: 'edit' } } as const;

const name = text({ ...look.onPicture, lineHeight: 44 });
const power = text({ ...look.onPicture, fontSize: 26, lineHeight: 44 });
const names = { rows: 'across', gap: 8, selection: 'none', opaque: false, size: [240, 44] } as const;

const aura = { top: 100, size: [104, 104] } as const;
const artefacts = {
  rows: 'across',
  selection: 'none',
  opaque: false,
  top: 180,
  size: [368, 112],
  scale: 0.54,
} as const;
const shadow = image('battle/shadow', { bottom: 952, size: [96, 32], hidden: true });

/** The buttons lie where the tutorial points. */
const action = { bottom: 123 } as const;

export const DeployTroopsView = layout({
  size: [720, 1280],
  controllers: { c1: ['edit', 'fight'], viewCtrl: ['page'] },
  children: {
    bg: loader({ left: -20, bottom: 0, size: [760, 1726] }),
    img_selfheidi: { ...shadow, left: 264 },
    img_enemyheidi: { ...shadow, left: 360 },
    selfNode: use<UIRoleSpine>('Common/UIRoleSpine', { left: 312, bottom: 968, scale: 0.42 }),
    enemyNode: use<UIRoleSpine>('Common/UIRoleSpine', { left: 408, bottom: 968, scale: 0.42 }),
    playerSeatLatout: use<playerbuzhenSeatLaout>('BuZhen/playerbuzhenSeatLaout', { left: 0, bottom: 475 }),

    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, title: '布阵' }),
    types: image('track', { left: 376, top: 124, size: [328, 72], ...edit }),
    tabList: list<UIButton>('Common/TabBtn4', {
      left: 384,
      top: 124,
      size: [312, 72],
      rows: 'across',
      ...edit,
    }),

    scale: image('battle/scale', { left: 92, top: 130, size: [536, 44], ...fight }),
    ownScale: image('battle/scale', { left: 92, top: 130, size: [276, 44], ...edit }),
    ownShare: image('battle/scale-own', { left: 98, top: 136, size: [262, 32] }),
    enemyShare: image('battle/scale-foe', { left: 360, top: 136, size: [262, 32], ...fight }),
    img_enemyfigth: image('battle/tongue', { left: 336, top: 116, ...fight }),
    ownNames: listOf({ ...names, left: 112, top: 130 }, { nameLb: name, powerLb: power }),
    enemyNames: listOf(
      { ...names, left: 368, top: 130, align: 'end', ...fight },
      { enemyPowerLb: power, enemyNameLb: name },
    ),
    btn_xuanyuan: use<UIButton>('BuZhen/AuraBtn', { ...aura, left: 8 }),
    btn_xuanyuan1: use<UIButton>('BuZhen/AuraBtn', { ...aura, right: 8, ...fight }),
    leftFabaoList: list<GridFabao>('Common/GridFabao', { ...artefacts, left: 104 }),
    rightFabaoList: list<GridFabao>('Common/GridFabao', { ...artefacts, left: 417, align: 'end', ...fight }),

    btn_jibanjihuo: use<UIButton>('BuZhen/comBuzhenCheckBox', { left: 16, bottom: 476, title: '隐藏羁绊' }),
    panel: image('pop', { left: 8, right: 8, bottom: 8, size: [704, 464] }),
    list_sele: list<BuZhenGridCom>('Common/BuZhenGridCom', {
      left: 30,
      bottom: 212,
      size: [660, 236],
      rows: 'grid',
      perLine: 6,
      gap: [0, 4],
      padding: [0, 10],
      virtual: true,
      selection: 'none',
    }),
    btn_upAll: use<ComBtn1>('Common/ComBtn1', {
      ...action,
      left: 40,
      size: [312, 72],
      title: '一键上阵',
      ...edit,
    }),
    btn_save: use<ComBtn0>('Common/ComBtn0', {
      ...action,
      right: 40,
      size: [312, 72],
      title: '保存',
      ...edit,
    }),
    btn_chalsave: use<ComBtn1>('Common/ComBtn1', {
      ...action,
      left: 40,
      size: [136, 72],
      title: '保存',
      ...fight,
    }),
    btn_chalupall: use<ComBtn1>('Common/ComBtn1', { ...action, left: 192, title: '一键上阵', ...fight }),
    btn_challenge: use<ComBtn0>('Common/ComBtn0', {
      ...action,
      right: 40,
      size: [272, 72],
      title: '挑战',
      ...fight,
    }),
    channel: image('track', { left: 32, right: 32, bottom: 32, size: [656, 76] }),
    categoryList: list<CampTab>('Common/CampTab', {
      left: 40,
      right: 40,
      bottom: 30,
      size: [640, 80],
      rows: 'across',
      gap: 32,
    }),
  },
});
