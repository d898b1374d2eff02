/*
 * Builds a person's skeleton from the parts of one or several people. The bones depend on the
 * looks and the size, while the animations come from movements shared by all people:
 * `animationsOf` is handed `act`, which samples a movement into motions for the bones named in the
 * channels. Bone names therefore have to agree between the list here, the channels and the seated
 * skin.
 */
import type { Pair } from '@/layer/layout/layout';
import type { Bone, BonePicture, Motions, SkeletonSpec } from '@/layer/skeleton/SkeletonData';
import { animationsOf, type Movement, type Strikes } from './animationsOf';
import { motionsOf } from './motionsOf';
import { fromFeet, partBone, pictureOf, placeOf } from './partBone';
import { PEOPLE, type Person } from './people';
import { PERSON_CHANNELS } from './personChannels';
import { PERSON_MOVES } from './personMoves';
import { poseAt } from './poseAt';

/** Whose parts somebody wears. */
export type Looks = Readonly<Record<'hair' | 'face' | 'robe' | 'sash' | 'weapon' | 'aura', Person>>;

/** Where screens put something into a figure's hand. */
const PROP = 'daoju';

const GOWNS: { readonly [Who in Person]?: Person } = { chixiao: 'hongxiao', biwu: 'qingluan' };

/**
 * Applied to the bone "ground" alone; all others hang below it and shrink with it.
 */
const SCALES = { portrait: 1, model: 0.75 };

/** A person as a portrait, or as a small model for battles and maps. */
export function personFigure(who: Person | Looks, size: keyof typeof SCALES, strikes: Strikes): SkeletonSpec {
  const animations = animationsOf(PERSON_MOVES, strikes, act);
  return { bones: bonesOf(who, SCALES[size]), animations, skins: { seated: gownOf(who) } };
}

/** Whose clothes are too short to sit down in borrows others. */
function gownOf(who: Person | Looks): Record<string, BonePicture> {
  // The robe decides, not the face or hair: a mixture with the robe of biwu sits down in the gown
  // of qingluan.
  const gown = GOWNS[typeof who === 'string' ? who : who.robe];
  if (!gown) return {};
  const parts = {
    skirt: `robe-${gown}-skirt`,
    top: `robe-${gown}-top`,
    sash: `sash-${gown}`,
    leftSleeve: `robe-${gown}-left`,
    rightSleeve: `robe-${gown}-right`,
  };
  return Object.fromEntries(
    Object.entries(parts).flatMap(([bone, part]) => {
      const picture = pictureOf(part);
      return picture ? [[bone, picture]] : [];
    }),
  );
}

/**
 * A looping movement of 8 poses gives 8 * 6 + 1 = 49 moments, the last equal to the first; one
 * that ends gives 43.
 */
function act(movement: Movement, loops: boolean): Motions {
  return motionsOf(movement, loops, (moment) => poseAt(movement, PERSON_CHANNELS, moment, loops));
}

/** All people have the same bones, so that any parts go together. */
function bonesOf(who: Person | Looks, scale: number): Bone[] {
  const looks = typeof who === 'string' ? wearing(who) : who;
  const { hair, face, robe, sash, aura } = looks;
  const { layer } = PEOPLE[looks.weapon];
  // The robe says which hand is raised, whoever owns the weapon.
  const { hand } = PEOPLE[robe];
  const left = hand === 'left';
  const inHand = fromFeet(placeOf(`robe-${robe}-${hand}`)?.hand ?? [0, 0]);
  const weapon = weaponBone(looks, inHand);
  // The weapon's position in the list follows its layer: before the hair, just before the sleeve
  // that holds it, or after both sleeves. It can thus precede its own parent.
  return [
    { name: 'ground', at: [0, 0], scale: [scale, scale] },
    ...partBone('shadow', 'shadow', 'ground'),
    { name: 'air', parent: 'ground', at: [0, 0] },
    ...partBone('cloud', 'cloud', 'air', { at: [0, 0], alpha: 0 }),
    { name: 'figure', parent: 'air', at: [0, 0], isWhole: true },
    { name: 'body', parent: 'figure', at: fromFeet([0, 150]) },
    { name: 'head', parent: 'body', at: fromFeet([0, 88]) },
    ...partBone('aura', `aura-${aura}`, 'body', { at: fromFeet([0, 70]) }),
    ...(layer === 'back' ? weapon : []),
    ...partBone('hair', `hair-${hair}-back`, 'head'),
    ...partBone('cape', `robe-${robe}-back`, 'body'),
    ...partBone('skirt', `robe-${robe}-skirt`, 'figure'),
    ...partBone('top', `robe-${robe}-top`, 'body'),
    ...partBone('sash', `sash-${sash}`, 'body'),
    ...(layer === 'front' && !left ? weapon : []),
    ...partBone('rightSleeve', `robe-${robe}-right`, 'body'),
    ...(layer === 'front' && left ? weapon : []),
    ...partBone('leftSleeve', `robe-${robe}-left`, 'body'),
    ...(layer === 'top' ? weapon : []),
    ...partBone('face', `face-${face}`, 'head'),
    ...partBone('fringe', `hair-${hair}`, 'head'),
    { name: PROP, parent: `${hand}Sleeve`, at: inHand },
    ...partBone('slash', 'slash', 'ground', {
      at: [-70, -158],
      rotation: -16,
      scale: [1.35, 1.35],
      alpha: 0,
    }),
  ];
}

function wearing(who: Person): Looks {
  return { hair: who, face: who, robe: who, sash: who, weapon: who, aura: who };
}

/** In the hand that the robe has raised. A weapon made for the other hand is mirrored. */
function weaponBone({ robe, weapon: owner }: Looks, at: Pair): Bone[] {
  const { hand } = PEOPLE[robe];
  const { weapon, turn, hand: ownHand } = PEOPLE[owner];
  const own = hand === ownHand;
  // With the robe of qingluan, raised on the left, the parasol of hongxiao, made for the right,
  // turns by 14 instead of -14 and is flipped across.
  return partBone('weapon', `weapon-${weapon}`, `${hand}Sleeve`, {
    at,
    rotation: own ? turn : -turn,
    scale: [own ? 1 : -1, 1],
  });
}
