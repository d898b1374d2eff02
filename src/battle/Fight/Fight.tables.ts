import { SKILL_EFFECTS } from '@/battle/SkillEffects/skillEffects';
import { EEffectBindType, EFightAtkType } from '@/core/enums/EntityConst';
import { KINDS } from '@/pets/YiShou/kinds';
import type { TableRows } from '@/tables/Tables';
import { rigOf } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BUFFS } from './buffs';
import { EFrameType, ESkillType } from './FightConst';
import { FLOAT_WORDS } from './floatWords';
import { ARTEFACT_PLAN, isKind, SKILL_PLANS, type SkillPlan } from './skillPlans';

type Throw = readonly (readonly [distance: number, ms: number])[];

declare module '@/tables/Tables' {
  interface Tables {
    zdlx_008: zdlx_008;
    buff_003: buff_003;
    texiao_004: texiao_004;
    model_006: model_006;
    zdpz_009: zdpz_009;
  }

  interface skill_001 {
    readonly voice: number;
    /** The animation of who uses it. */
    readonly skill_act: string;
    /** How its user goes to its aims, one of `EFightAtkType`, and how far before them it stops. */
    readonly act_type: number;
    readonly act_offset: number;
    /** Effects around its user, and on those whom it hits. */
    readonly skill_effect: readonly (readonly number[])[];
    readonly sj_effect: readonly (readonly number[])[];
    /** Its hits, and how its amount is split over them: by `EFrameType`, with the last one's share in percent. */
    readonly frame_count: number;
    readonly frame_type: number;
    readonly frame_param: number;
  }

  interface yishou_209 {
    readonly name: string;
  }

  interface buff_003 {
    readonly ID: number;
    /** What it does. */
    readonly eff_type: number;
    /** Its effect in `texiao_004`, 0 for none. */
    readonly effect: number;
    readonly icon: number | string;
    /** The kinds of floating texts that tell of it. */
    readonly pzid: readonly number[];
  }

  /** Effects in battles. */
  interface texiao_004 {
    readonly ID: number;
    readonly ani_id: number | string;
    /** 1 on a unit, 2 on the scene. */
    readonly bind_type: number;
    readonly offsetX: number;
    readonly offsetY: number;
    /** In tenths. */
    readonly scaleX: number;
    readonly scaleY: number;
    /** Above 0 it lies above the units, and the higher effect on top. */
    readonly floor_type: number;
  }

  /** Models, and how far blows throw them: pixels and milliseconds. */
  interface model_006 {
    readonly ID: number;
    readonly mxgd: number;
    readonly daodi: Throw;
    readonly fukong: Throw;
    readonly jitui: Throw;
  }

  /** Floating texts. */
  interface zdpz_009 {
    readonly ID: number;
    /** The picture of its word, and the room for it before a number. */
    readonly mm: string;
    readonly wb: number;
    /** Its number is written like damage. */
    readonly pz: number;
  }

  /** Kinds of battles. */
  interface zdlx_008 {
    readonly ID: number;
    /** Its limit of rounds. */
    readonly huihe: number;
    /** Its battlefield. */
    readonly scene: string;
  }

  interface yspf_209 {
    /** The pet's skills that become others in this skin. */
    readonly skill: readonly (readonly [own: number, skinned: number])[];
  }
}

/** How much smaller beasts stand in a battle than they are drawn, and the room that their horns may take. */
const MODEL_SCALE = 0.384;
const ABOVE_HEAD = 6;

const EFFECT = { bind_type: EEffectBindType.hero, scaleX: 10, scaleY: 10 } as const;
const EFFECTS = Object.keys(SKILL_EFFECTS);
const FIRST_EFFECT = 1001;
const HEALING = 6;
/** What the blows of each camp look like, from 1 on, and in the end healing. */
const BURSTS = ['fire', 'water', 'wood', 'earth', 'dark', 'heal'];

/** The stage that unlocks each speed beyond the first. */
const SPEEDS = [
  [UIConstEnum.speed2, 1004],
  [UIConstEnum.speed3, 2005],
  [UIConstEnum.speed4, 4005],
  [UIConstEnum.speed5, 8005],
] as const;

export default {
  xitong_204: SPEEDS.map(([ID, stage]) => ({ ID, open: [[1, stage]], ios: 1 })),
  xtcs_206: [
    // The speed factor of each level, in thousandths: all that moves is so many times as fast as at the first one.
    { id: 101106, num: 0, other: [[1200, 2400, 3600, 4800, 6000]] },
    // From this role level on battles may be skipped.
    { id: 103006, num: 20 },
    // How far the texts over a unit make room for the next.
    { id: 103007, num: 46 },
  ],
  skill_001: [
    ...SKILL_PLANS.map(skillRow),
    {
      id: ARTEFACT_PLAN.id,
      ID: ARTEFACT_PLAN.id,
      name: ARTEFACT_PLAN.name,
      type: ESkillType.fabao,
      skill_act: `Skill${ARTEFACT_PLAN.id}`,
      act_type: EFightAtkType.self,
      frame_count: 1,
      frame_type: EFrameType.almost,
      skill_effect: [[effectOf(ARTEFACT_PLAN.effect)]],
    },
  ],
  buff_003: BUFFS.map(({ id, effect, word }) => ({
    ID: id,
    eff_type: effect,
    effect: 0,
    icon: id,
    pzid: [word],
  })),
  texiao_004: [
    ...BURSTS.map((name, index) => {
      return { ID: index + 1, ani_id: name, ...EFFECT, offsetY: -60, scaleX: 6, scaleY: 6, floor_type: 3 };
    }),
    ...EFFECTS.map((name, index) => {
      return { ID: FIRST_EFFECT + index, ani_id: name, bind_type: EEffectBindType.scene };
    }),
    { ID: 1801, ani_id: 1801, ...EFFECT, offsetY: -62, scaleX: 9, scaleY: 9, floor_type: 1 },
    { ID: 3201, ani_id: 3201, ...EFFECT, offsetY: -60, floor_type: 2 },
  ],
  model_006: KINDS.map(({ id, beast }) => ({
    ID: id,
    mxgd: Math.round(MODEL_SCALE * rigOf(beast).origin[1]) + ABOVE_HEAD,
    daodi: [[30, 200]],
    fukong: [[70, 420]],
    jitui: [[50, 200]],
  })),
  zdpz_009: FLOAT_WORDS.map(({ kind, word, width, isDamage }) => {
    return { ID: kind, mm: word, wb: width, pz: Number(isDamage ?? false) };
  }),
} satisfies TableRows;

function skillRow({ id, camp, sort, hits, way, stopsBefore, aim, effect }: SkillPlan) {
  return {
    id,
    skill_act: `Skill${id}`,
    act_type: way,
    act_offset: stopsBefore,
    frame_count: hits,
    frame_type: sort === 'great' ? EFrameType.maxLast : EFrameType.almost,
    frame_param: 50,
    skill_effect: effect ? [[effectOf(effect)]] : [],
    sj_effect: isKind(aim) ? [[HEALING]] : effect ? [] : [[camp]],
  };
}

function effectOf(name: string): number {
  return FIRST_EFFECT + EFFECTS.indexOf(name);
}
