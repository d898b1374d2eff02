/** How fast fighters run to a point. */
export const ACTOR_MOVE_SPEED = 5;
/** Where the pictures of skill names are. */
export const SKILL_NAME_PRE_PATH = 'skill_name/';

/** Which way a fighter of frames looks. */
export enum EMovieClipDir {
  none = 0,
  up = 1,
  down = 2,
}

/** Which way a skeleton looks: the sign of its horizontal scale. */
export enum EBonesActorDir {
  left = -1,
  right = 1,
}

/** What a floating number in a battle says. */
export enum EFightAttrType {
  avoid = 1,
  hp = 2,
  crit = 3,
  anger = 4,
  curShield = 5,
}

/** How an attacker goes to its aims. */
export enum EFightAtkType {
  none = 0,
  self = 1,
  middle = 2,
  single = 3,
  horizontal = 4,
  vertical = 5,
}

/** What the effect of a skill moves with. */
export enum EEffectBindType {
  hero = 1,
  scene = 2,
}

/** The events within the animation of a skill. */
export enum NBoneFrameName {
  atkHurt = 'atk',
  treat = 'treat',
  hitEffect = 'hit',
  shock = 'sho',
  treatEffect = 'tre',
  cam = 'lens',
}

/** The animations of skeletons. */
export enum NBonesActNameGroup {
  none = 'none',
  ATTACK1 = 'Attack1',
  ATTACK = 'Attack',
  HIT = 'Hit',
  IDLE = 'Idle',
  RESTAND = 'Restand',
  Move = 'Move',
  DEATH = 'Death',
  ANIMATION = 'animation',
  IDLE2 = 'Idle2',
}
