import { image, layout, loader, text } from '@/layer/layout';
import { look } from '@/ui/look';

const icon = loader({ at: [0, 2], size: [40, 40] });
const value = { ...look.section, align: 'right' } as const;

/** One attribute. */
export const EquipAttrItem = layout({
  size: [304, 44],
  children: {
    attrIcon: icon,
    typeLb: text({ ...look.body, at: [52, 5] }),
    numLb: text({ ...value, right: 0, top: 6, size: [160, 32] }),
  },
});

/** Now, and at the next level. */
export const EquipAttrItem2 = layout({
  size: [560, 44],
  children: {
    attrIcon0: icon,
    nameLb0: text({ ...look.body, at: [52, 5] }),
    numLb0: text({ ...value, at: [124, 6], size: [120, 32] }),
    arrow: image('go', { centerX: 0, centerY: 0 }),
    attrIcon1: { ...icon, at: [316, 2] },
    nameLb1: text({ ...look.body, at: [368, 5] }),
    numLb1: text({ ...value, at: [440, 6], size: [120, 32] }),
  },
});

const step = {
  typeLb: text({ ...look.body, at: [52, 5] }),
  arrow: image('go', { centerX: 0, centerY: 0 }),
  numLb: text({ ...value, right: 0, top: 6, size: [200, 32] }),
};

/** The level of a slot, and the next one. */
export const EquipAttrItem3 = layout({
  size: [480, 44],
  children: { star: image('star', { at: [4, 6], size: [32, 32] }), ...step },
});

/** What the level gives, and what the next one will. */
export const EquipAttrItem4 = layout({ size: [480, 44], children: { attrIcon: icon, ...step } });

/** What a master's former level gave, and what the new one gives. */
export const EquipAttrItem5 = layout({
  size: [480, 44],
  children: {
    attrIcon0: icon,
    nameLb0: text({ ...look.body, at: [52, 5] }),
    numLb0: text({ ...value, at: [104, 6], size: [112, 32] }),
    arrow: image('go', { centerX: 0, centerY: 0 }),
    numLb1: text({ ...value, right: 0, top: 6, size: [112, 32] }),
  },
});
