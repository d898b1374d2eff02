import { drawing, image, loader, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/** Where immortals and demons meet. The scenery reaches behind the camera. */
export const realms = {
  ground: drawing({ fill: 0, shape: 'rectangle', color: '#285658' }),
  img_topBg: loader({ at: [0, -140], size: [720, 1536] }),
};

/** A guardian of each realm, by the ground that it stands on. */
export const guardians = (ground: number, scale: number) => ({
  dragonShadow: image('battle/shadow', { at: [38, ground - 34], size: [280, 72], alpha: 0.55 }),
  dragon: use<UIRoleSpine>('Common/UIRoleSpine', { at: [178, ground], scale, untouchable: true }),
  hydraShadow: image('battle/shadow', { at: [424, ground - 34], size: [280, 72], alpha: 0.55 }),
  hydra: use<UIRoleSpine>('Common/UIRoleSpine', { at: [548, ground], scale, untouchable: true }),
});

/** How long the war still goes on, and its rules. */
export const term = {
  txt_reminTime: use<UILabel>('Common/TextPlate', {
    centerX: 0,
    top: 216,
    size: [336, 44],
    title: '活动已结束',
  }),
  help_btn: use<UIButton>('Common/HelpBtn', { at: [16, 128] }),
};

export const sheet = image('pop', { left: 8, right: 8, top: 512, bottom: 120 });

/** Cards of the sheet, below each other. */
export const cards = {
  left: 32,
  right: 32,
  top: 536,
  bottom: 140,
  rows: 'down',
  gap: 6,
  padding: [2, 4],
  selection: 'none',
  virtual: true,
} as const;
