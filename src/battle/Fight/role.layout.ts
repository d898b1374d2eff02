/*
 * Lays out a unit on the field: its figure, the effects behind and before it, and above it a panel
 * with life, shield, anger and buffs. The unit itself has no size, so its parts are placed around
 * the point where it stands, and most of them have negative offsets. They share `roleGroup`, by
 * which they can be handled together.
 */
import { container, group, image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { FightBuffItem as BuffItem } from './FightBuffItem';
import type { RoleStatus as Status } from './RoleStatus';

const count = { ...look.onPicture, fontSize: 16, lineHeight: 20, outline: ['#1b3a31', 3] } as const;

/**
 * The icon is larger than its cell and sticks out by 3 at the left and right and by 1 above and
 * below. Four cells of 30 fill the 120 of `buffList`, so a change of this width has to go with
 * that list.
 */
export const FightBuffItem = layout({
  size: [30, 34],
  children: {
    buffIcon: loader({ at: [-3, -1], size: [36, 36] }),
    numLb: text({ ...count, right: 0, bottom: -2 }),
  },
});

/**
 * Steps of 17 under pictures of 20 let neighbours overlap by 3; the fourth ends at 28 + 51 + 20 =
 * 99.
 */
const pip = (index: number) => ({ at: [28 + 17 * index, 11], size: [20, 20] }) as const;
/**
 * Leaves 5 of the frame free at either end: it runs from 29 to 100 within 24 to 105. The shield
 * takes the same corner at half the height, so the life below it stays in sight.
 */
const bar = { at: [29, 5], size: [71, 8] } as const;

/**
 * `sideCtrl` chooses which of the two life bars shows. The lit anger pictures come after the empty
 * ones at the same places, and so cover them.
 */
export const RoleStatus = layout({
  size: [110, 36],
  controllers: { sideCtrl: ['own', 'enemy'] },
  children: {
    frame: image('battle/hp', { at: [24, 0], size: [81, 18] }),
    hpImg: image('battle/hp-own', { ...bar, show: { sideCtrl: 'own' } }),
    enemyHpImg: image('battle/hp-foe', { ...bar, show: { sideCtrl: 'enemy' } }),
    shieldImg: image('battle/hp-guard', { ...bar, size: [71, 4], hidden: true }),
    pit0: image('battle/rage-off', pip(0)),
    pit1: image('battle/rage-off', pip(1)),
    pit2: image('battle/rage-off', pip(2)),
    pit3: image('battle/rage-off', pip(3)),
    angerImg0: image('battle/rage', pip(0)),
    angerImg1: image('battle/rage', pip(1)),
    angerImg2: image('battle/rage', pip(2)),
    angerImg3: image('battle/rage', pip(3)),
    angerLb: text({ ...count, at: [98, 11] }),
    campImg: loader({ at: [-2, -10], size: [36, 36] }),
    buffList: list<BuffItem>('Fight/FightBuffItem', {
      left: 4,
      bottom: 38,
      size: [120, 34],
      rows: 'grid',
      perLine: 4,
      align: 'middle',
      selection: 'none',
      opaque: false,
    }),
  },
});

/** Its place is the ground between the unit's feet. */
export const FightRole = layout({
  size: [0, 0],
  children: {
    roleGroup: group(),
    m_effectDownNode: container({ group: 'roleGroup' }),
    roleBones: use<UIRoleSpine>('Common/UIRoleSpine', { at: [-62, 0], size: [124, 0], group: 'roleGroup' }),
    m_effectUpNode: container({ group: 'roleGroup' }),
    dataGroup: use<Status>('Fight/RoleStatus', { at: [-62, -176], group: 'roleGroup' }),
  },
});
