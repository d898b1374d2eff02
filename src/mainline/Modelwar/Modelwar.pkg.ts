/*
 * Describes the layouts of the wandering map: the view, the map with its hero, the monsters, the
 * afterimages and the numbers of blows. All but the view have size zero, so that their position is
 * a single point and their children lie around it at offsets. The component classes take their
 * types from here, so a child that is renamed changes the field its class has to use.
 */
import { container, drawing, image, layout, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ModelWarMapNode as MapNode } from './ModelWarMapNode';
import type { ModelwarRole as Role } from './ModelwarRole';

/** It stands where the hero stood. */
export const ModelwarGhost = layout({
  size: [0, 0],
  children: { com_hero: use<UIRoleSpine>('Common/UIRoleSpine') },
});

/** The same as a picture. */
export const ModelwarGhostByImg = layout({
  size: [0, 0],
  children: { img_heroCanying: loader({ at: [-162, -281], size: [324, 300], alpha: 0.6 }) },
});

export const ModelWarCanYinemptycom = layout({ size: [0, 0], children: { img_canyin: loader({}) } });

/** Its place, like that of a monster, is the ground between its feet. */
export const ModelwarRole = layout({
  size: [0, 0],
  children: {
    yingzi: image('battle/shadow', { at: [-70, -18], size: [140, 36], alpha: 0.5 }),
    com_hero: use<UIRoleSpine>('Common/UIRoleSpine'),
    chengHaoHead: loader({ at: [-110, -290], size: [220, 64] }),
    skillPoint: container({ at: [0, -70] }),
  },
});

/**
 * The y of the bar holds only until ModelwarMonster.init() puts it above the head of the monster
 * at hand. Its x stays: 100 wide from -50, it is centred over the feet.
 */
export const ModelwarMonster = layout({
  size: [0, 0],
  children: {
    yingzi: image('battle/shadow', { at: [-56, -14], size: [112, 28], alpha: 0.5 }),
    Monester: use<UIRoleSpine>('Common/UIRoleSpine'),
    bar_hp: use<UIBar>('Common/BarCom1', { at: [-50, -150], size: [100, 18] }),
  },
});

/** How much a blow has taken. */
export const ModelWarSubtractHp = layout({
  size: [0, 0],
  children: {
    add_value: text({
      font: 'Fight/CritFont',
      fontSize: 44,
      lineHeight: 44,
      letterSpacing: -12,
      at: [-100, -22],
      size: [200, 44],
      align: 'center',
    }),
  },
});

/** What lies on a map, at places in its pixels. */
export const ModelWarMapNode = layout({
  size: [0, 0],
  opaque: false,
  children: {
    img_bg: loader({ at: [-320, -320], size: [320, 370], scale: 10, fit: 'cover' }),
    img_mapnode: container(),
    img_canyin: container(),
    hero: use<Role>('Modelwar/ModelwarRole'),
  },
});

/**
 * One description serves all four buttons of the view, so a change here reaches each of them.
 */
const nudge = use<kongBtn>('Common/kongBtn', { hidden: true });

export const ModelwarView = layout({
  size: [720, 1280],
  children: {
    img_bg: drawing({ fill: 0, shape: 'rectangle', color: '#a5d2a8' }),
    BattleMap: use<MapNode>('Modelwar/ModelWarMapNode'),
    playerCamera: container(),
    btn_addy: nudge,
    btn_suby: nudge,
    btn_addx: nudge,
    btn_subx: nudge,
  },
});
