export const MAX_ACTOR_COUNT = 7;

/** Kinds of frames. */
export enum reportType {
  skill = 1,
  buff = 2,
  hp = 3,
  anger = 4,
  attr = 5,
  curHp = 6,
  revive = 7,
}

/** When a skill changes something besides its targets: before it, when the attacker is back, at its last hit. */
export enum useTime {
  skill_before = 1,
  skill_back = 2,
  skill_use = 3,
}

/** What becomes of a buff. */
export enum BuffState {
  Added = 1,
  Removed,
  /** There is nothing to show. */
  Silent,
  /** Some of its stacks are taken away. */
  Fewer,
}

/** What a buff changes, by the type of its entry in a frame. */
export enum BuffChange {
  Life = 1,
  Shield,
  Anger,
  /** Two units change places, or one goes to the other's. */
  Places,
  Place,
  /** Nothing: a word floats over the unit. */
  Word,
  /** By an amount, where the shield's new size isn't told. */
  AddedShield,
}

/** How the amount of a skill is split over its hits. */
export enum EFrameType {
  almost = 1,
  maxLast = 2,
}

/** How a target reacts to a hit. */
export enum EShowType {
  none = 0,
  /** Knocked back. */
  fly = 1,
  /** Thrown up. */
  air = 2,
  both = 3,
  /** Knocked down where it stands. */
  local = 4,
}

export enum ESkillType {
  none = 0,
  normal = 1,
  anger = 2,
  zhuiji = 3,
  /** Of an artefact. */
  fabao = 4,
}

/** Effects of buffs that the playback must know. */
export enum EBuffActType {
  none = 0,
  /** Invincible. */
  wudi = 4,
  /** Its hit points never fall to 0. */
  BOSS = 28,
}

/** Rows of `zdlx_008` that the client must know. */
export enum ERoundFightType {
  none = 0,
  /** May always be skipped. */
  chanllage = 17,
}
