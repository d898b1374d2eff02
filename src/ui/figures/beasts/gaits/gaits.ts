/*
 * Gathers the gaits under the names that a rig uses in `gait` and `moves`. Rigs come from JSON
 * through a cast, so the compiler won't notice there when a key is renamed or removed.
 */
import { ape } from './ape';
import { bird } from './bird';
import { flutterer } from './flutterer';
import { flyer } from './flyer';
import { heavy } from './heavy';
import { hopper } from './hopper';
import { pounder } from './pounder';
import { runner } from './runner';
import { serpent } from './serpent';
import { sitter } from './sitter';
import { spirit } from './spirit';
import { strutter } from './strutter';
import { swimmer } from './swimmer';
import { toad } from './toad';
import { waddler } from './waddler';
import { walker } from './walker';

export const GAITS = {
  runner,
  walker,
  heavy,
  hopper,
  bird,
  strutter,
  flyer,
  swimmer,
  serpent,
  sitter,
  pounder,
  ape,
  waddler,
  toad,
  flutterer,
  spirit,
};
