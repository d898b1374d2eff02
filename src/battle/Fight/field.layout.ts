/*
 * Sets out the battlefield: the grounds at the back, then a layer for effects, the seats of both
 * sides, and two more layers above them. Later children are drawn over earlier ones, so the seats
 * are listed by growing y, from 478 to 938, and a new seat has to be put in by its y.
 */
import { container, image, layout, loader, use } from '@/layer/layout';
import { DESIGN } from '@/layer/stage/UIRoot';
import type { FightRole } from './FightRole';

const FRONT = 238;
const BACK = 88;
/** Where the artefacts' figures stand. */
const BEHIND = 312;

const own = (x: number, y: number) => use<FightRole>('Fight/FightRole', { at: [x, y] });
/**
 * Mirrors x alone, so that a pair such as `role0` and `role00` faces each other at the same y,
 * each 238 from its own edge.
 */
const enemy = (x: number, y: number) => own(DESIGN.width - x, y);

/** Reaches beyond the screen, also where that is tall, and while it shakes. */
const ground = { at: [-20, -280], size: [760, 1726], pivot: [0.5, 0.5] } as const;

/** Who stands further down stands before the others. */
export const FightField = layout({
  size: [DESIGN.width, DESIGN.height],
  children: {
    bg: loader({ ...ground, endless: true }),
    bg1: loader({ ...ground, endless: true, hidden: true }),
    m_skillShadowBg: image('pieces/shade', {
      ...ground,
      at: [-20, -480],
      size: [760, 2126],
      hidden: true,
    }),
    m_effectDownNode: container(),
    role6: own(BEHIND, 478),
    role06: enemy(BEHIND, 478),
    role3: own(BACK, 552),
    role03: enemy(BACK, 552),
    role0: own(FRONT, 622),
    role00: enemy(FRONT, 622),
    role4: own(BACK, 710),
    role04: enemy(BACK, 710),
    role1: own(FRONT, 780),
    role01: enemy(FRONT, 780),
    role5: own(BACK, 868),
    role05: enemy(BACK, 868),
    role2: own(FRONT, 938),
    role02: enemy(FRONT, 938),
    m_effectUpNode: container(),
    m_sceneBelowUpNode: container(),
  },
});
