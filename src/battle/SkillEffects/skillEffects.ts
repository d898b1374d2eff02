/*
 * Holds the effects of the skills as lists of lines, keyed by the name that showSkill takes. A
 * line starts with its piece, and its fourth entry says at which place the piece stands or between
 * which two it moves. showSkill sorts by piece name: those with -field or moon go into an effect
 * below the fighters, the rest into one above, so renaming a piece can move it to the other side
 * of them. Within a layer the lines keep the order they have here. The table is checked with
 * satisfies, so its keys stay literal and a misspelt skill name does not compile.
 */
import type { Line } from '@/ui/figures/movingPieces';

/**
 * The name becomes part of the piece paths, so a new element needs pieces to match: blast('fire')
 * uses effects/fire-burst and effects/fire-rise, and flood('water') uses effects/water-field as
 * well. That field piece also decides the layers. A flood gives showSkill one effect below the
 * fighters and one above, while a blast has nothing for the lower layer, which is then skipped.
 * Light is not a member; skills such as dawn write their light pieces out in full.
 */
type Element = 'fire' | 'water' | 'wood' | 'earth' | 'dark';

/** An element strikes one enemy. */
const blast = (element: Element) =>
  [
    ['effects/rage', 0, 420, 'A+0+50', [0.6, 0.9, 0.95], 0, [0, 1, 0]],
    [`effects/${element}-burst`, 340, 280, 'V', [0.4, 1, 1.15], [0, 25], [1, 0.9, 0]],
    [`effects/${element}-rise`, 380, 620, 'F', [0.4, 0.95, 0.9], 0, [0, 1, 1, 0]],
  ] as const satisfies readonly Line[];

/** An element comes over all enemies. */
const flood = (element: Element) =>
  [
    ['effects/rage', 0, 420, 'A+0+50', [0.7, 1.05, 1.1], 0, [0, 1, 0]],
    [`effects/${element}-field`, 260, 1200, 'C', [0.4, 1.2, 1.3], 0, [0, 1, 1, 0]],
    [`effects/${element}-rise*`, 480, 640, 'F', [0.4, 1, 0.95], 0, [0, 1, 1, 0]],
    [`effects/${element}-burst*`, 540, 280, 'V', [0.35, 0.95, 1.1], [0, -20], [1, 0.9, 0]],
  ] as const satisfies readonly Line[];

/** A caster's middle · V a victim's middle · F its feet · C the middle of the enemies' ground */
export const SKILL_EFFECTS = {
  /** 凤火燎原: phoenix over the plain (all foes). */
  phoenixFire: [
    ['effects/rage', 0, 420, 'A+0+50', [0.7, 1.05, 1.1], 0, [0, 1, 0]],
    ['effects/phoenix', 260, 900, 'A → C+330-150', [0.35, 1, 1.1], [-8, 4, -14], [0, 1, 1, 1, 0]],
    ['effects/fire-field', 560, 1100, 'C', [0.5, 1.25, 1.3], 0, [0, 1, 1, 0]],
    ['effects/fire-rise*', 700, 620, 'F → F-0-6', [0.5, 0.95, 0.85], 0, [0, 1, 1, 0]],
    ['effects/fire-burst*', 760, 260, 'V', [0.4, 1, 1.15], [0, 25], [1, 0.9, 0]],
    ['effects/fire-burst*', 760, 110, 'V', [0.5, 0.9], 0, [0.7, 0], 'light'],
  ],
  /** 沧溟龙啸: dragon of the deep (all foes). */
  dragonOfTheDeep: [
    ['effects/scales', 0, 700, 'A', [0.5, 0.72, 0.7], 0, [0, 1, 0.9, 0]],
    ['effects/water-field', 240, 1300, 'C', [0.4, 1.2, 1.3], 0, [0, 1, 1, 0]],
    ['effects/dragon', 300, 950, 'A → C+300-120', [0.35, 1, 1.1], [10, -12, 6], [0, 1, 1, 1, 0]],
    ['effects/water-rise*', 760, 640, 'F', [0.4, 1, 1], 0, [0, 1, 1, 0]],
    ['effects/water-burst*', 820, 300, 'V', [0.35, 0.95, 1.1], [0, -20], [1, 0.9, 0]],
  ],
  /** 万木缠身: ten thousand vines (one foe, held). */
  vines: [
    ['effects/wood-shot', 0, 260, 'A → V', [0.6, 1], 'fly', [0, 1, 1]],
    ['effects/wood-shot', 90, 260, 'A-0-60 → V+0-30', [0.5, 0.8], 'fly', [0, 1, 1]],
    ['effects/wood-burst', 330, 280, 'V', [0.4, 0.95, 1.05], [0, 30], [1, 1, 0]],
    ['effects/wood-field', 380, 1200, 'F', [0.2, 0.62, 0.64], 0, [0, 1, 1, 1, 0]],
    ['effects/wood-rise', 460, 1100, 'F', [0.3, 0.95, 1], 0, [0, 1, 1, 1, 0]],
  ],
  /** 山崩地裂: falling mountain (one row). */
  fallingMountain: [
    ['effects/earth-shot', 0, 380, 'V-260-330 → V', [0.7, 1.15], 'fly', [0, 1, 1]],
    ['effects/earth-burst', 370, 300, 'V', [0.4, 1.05, 1.15], [0, 12], [1, 1, 0]],
    ['effects/earth-field', 400, 1200, 'C', [0.6, 1.1, 1.1], 0, [0, 1, 1, 1, 0]],
    ['effects/earth-rise*', 480, 900, 'F+0+10 → F+0+4', [0.2, 0.8, 0.76], 0, [0, 1, 1, 0]],
  ],
  /** 曦光普照: dawn for all (heals own, burns one foe). */
  dawn: [
    ['effects/light-field', 0, 1100, 'A+0+50', [0.3, 0.6, 0.62], 0, [0, 1, 1, 0]],
    ['effects/light-rise', 120, 900, 'A+0+50 → A+0+40', [0.6, 0.9, 0.9], 0, [0, 1, 1, 0]],
    ['effects/light-shot', 520, 240, 'A-0-30 → V', [0.6, 1.1], 'fly', [0, 1, 1]],
    ['effects/light-burst', 740, 320, 'V', [0.35, 1, 1.1], [0, 18], [1, 1, 0]],
    ['effects/light-burst', 740, 120, 'V', [0.5, 0.8], 30, [0.6, 0], 'light'],
  ],
  /** 血月噬魂: blood moon (all foes). */
  bloodMoon: [
    ['effects/moon', 0, 1500, 'C-120-250 → C-120-290', [0.6, 0.85, 0.9], 0, [0, 1, 1, 1, 0]],
    ['effects/dark-field', 320, 1150, 'C', [0.5, 1.2, 1.25], 0, [0, 1, 1, 0]],
    ['effects/dark-shot*', 460, 240, 'C-120-270 → V', [0.5, 0.9], 'fly', [0, 1, 1]],
    ['effects/dark-burst*', 700, 280, 'V', [0.4, 0.9, 1], [0, -30], [1, 1, 0]],
    ['effects/dark-rise*', 820, 650, 'F → F-0-16', [0.4, 0.8, 0.8], 0, [0, 1, 1, 0]],
  ],
  /** 五雷轰顶: five thunders (one foe). */
  thunder: [
    ['effects/bolt-a', 0, 130, 'F', [1, 1], 0, [1, 0.8, 0]],
    ['effects/bolt-a', 0, 60, 'F', 1.03, 0, [0.6, 0], 'light'],
    ['effects/bolt-b', 150, 130, 'F-30+6', 1, 6, [1, 0.8, 0]],
    ['effects/bolt-a', 290, 130, 'F+26-4', -1, -7, [1, 0.8, 0]],
    ['effects/bolt-b', 440, 200, 'F', 1.12, 0, [1, 1, 0]],
    ['effects/light-burst', 450, 260, 'V', [0.4, 0.9, 1], [0, 20], [1, 1, 0]],
    ['effects/bolt-b', 440, 80, 'F', 1.15, 0, [0.8, 0], 'light'],
  ],
  /** 万剑归宗: rain of blades (all foes). */
  rainOfBlades: [
    ['effects/sword', 0, 420, 'C-220-440 → C-70+10', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 70, 420, 'C-110-440 → C+40-30', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 130, 420, 'C-160-440 → C-10+40', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 190, 420, 'C-60-440 → C+90+0', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 240, 420, 'C-260-440 → C-110+20', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 300, 420, 'C-130-440 → C+20-40', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 350, 420, 'C-80-440 → C+70+30', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/sword', 400, 420, 'C-200-440 → C-50+50', 0.8, -20, [0, 1, 1, 1, 0]],
    ['effects/light-burst*', 300, 220, 'V', [0.25, 0.5, 0.6], [0, 20], [1, 0.8, 0]],
  ],
  /** 缚妖真符: charm of binding (one foe, stunned). */
  binding: [
    ['effects/light-field', 0, 500, 'F', [0.6, 0.4], 0, [0, 1, 0]],
    ['effects/bind', 160, 1500, 'V', [1.7, 0.68, 0.72, 0.7, 0.7, 0.7], [-14, 0, 0, 0], [0, 1, 1, 1, 1, 0]],
    ['effects/bind', 420, 160, 'V', [0.7, 0.95], 0, [0.6, 0], 'light'],
  ],
  /** 玄冰封天: sealing frost (one foe, frozen). */
  sealingFrost: [
    ['effects/water-shot', 0, 260, 'A → V', [0.6, 1], 'fly', [0, 1, 1]],
    ['effects/water-burst', 250, 220, 'V', [0.4, 0.8, 0.9], 0, [1, 0.9, 0]],
    ['effects/ice', 320, 1300, 'F+0+6', [0.2, 0.78, 0.74, 0.74, 0.74, 0.8], 0, [0, 1, 1, 1, 1, 0]],
    ['effects/ice', 400, 120, 'F+0+6', 0.78, 0, [0.5, 0], 'light'],
  ],
  /** 瘴风蚀骨: wind of venom (one row, poisoned). */
  venomWind: [
    ['effects/whirl', 0, 900, 'A+60+50 → F', [0.4, 0.85, 0.8], [-4, 4, -4, 0], [0, 1, 1, 1, 0]],
    ['effects/poison*', 620, 1200, 'F+0-6 → F+10-22', [0.3, 0.56, 0.62], [0, 3], [0, 0.9, 0.9, 0]],
  ],
  /** 涅槃莲生: rebirth (one of one's own). */
  rebirth: [
    ['effects/light-rise', 0, 1200, 'A+0+50', [0.6, 1.05, 1], 0, [0, 1, 1, 0]],
    ['effects/lotus', 150, 1300, 'A+0+46 → A+0+34', [0.15, 0.8, 0.84, 0.84], 0, [0, 1, 1, 0]],
    ['effects/phoenix', 700, 700, 'A → A+40-190', [0.15, 0.42, 0.5], [-30, -24], [0, 0.9, 0]],
    ['effects/light-burst', 700, 200, 'A', [0.4, 0.9], [0, 20], [0.6, 0], 'light'],
  ],
  /** Light for all of one's own. */
  blessing: [
    ['effects/light-field', 0, 1000, 'A+0+50', [0.3, 0.6, 0.62], 0, [0, 1, 1, 0]],
    ['effects/light-rise*', 260, 760, 'F → F-0-10', [0.25, 0.55, 0.58], 0, [0, 1, 1, 0]],
  ],
  fireBlast: blast('fire'),
  waterBlast: blast('water'),
  woodBlast: blast('wood'),
  earthBlast: blast('earth'),
  darkBlast: blast('dark'),
  waterFlood: flood('water'),
  woodFlood: flood('wood'),
  earthFlood: flood('earth'),
} satisfies Record<string, readonly Line[]>;
