/*
 * Draws one sheet on the canvas of the page, with a row for each animation and a column for each
 * moment. The figure is chosen by the query, its vector sources are made into pictures, and each
 * cell gets its own drawing and a track stopped at its moment. The cells are drawn once to ask for
 * the pictures, and again when nothing is loading any more. Only then is the sheet rendered and
 * the page marked as drawn.
 */
import { Container, Graphics } from 'pixi.js';
import { Downloads } from '@/layer/assets/Downloads';
import { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { SkeletonDrawing } from '@/layer/skeleton/SkeletonDrawing';
import { Track } from '@/layer/skeleton/Track';
import { makeRenderer } from '@/layer/stage/makeRenderer';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import { beastFigure } from '@/ui/figures/beasts/beastFigure';
import { BEASTS, type Beast } from '@/ui/figures/beasts/rigOf';
import '@/ui/figures/common.figures';
import { SKILL_EFFECTS } from '@/battle/SkillEffects/skillEffects';
import { figureAt } from '@/ui/figures/figureTables';
import { movingPieces } from '@/ui/figures/movingPieces';
import { readVectors } from './readVectors';

/**
 * Shows a figure in all its movements, eight moments each, as the game draws it: the beast of "figures.html?jiuwei",
 * its small model for "jiuwei-s", the effect "UI/levelUp", or the skill "thunder". All pictures come from `art`.
 */
const ANIMATIONS = ['Idle', 'Move', 'Attack', 'Hit', 'Death'];
const MOMENTS = 8;
/** Some go on without an end. */
const LONGEST = 4;
const CELL = { width: 470, height: 440 };
const PLACES = {
  A: [-150, -60],
  V: [
    [60, -150],
    [110, -40],
  ],
  F: [
    [60, -94],
    [110, 16],
  ],
  C: [80, -80],
} as const;

const name = location.search.slice(1) || 'jiuwei';
const figure = figureOf(name);
/** Beasts stand; effects spread around their place. */
const foot = figure.findAnimation('Death') ? 400 : 260;
// This has to come before any drawing, as it provides the files and the picture index that the
// figure is drawn from.
await readVectors(figure);
const renderer = await makeRenderer(document.querySelector('canvas') as HTMLCanvasElement);
const sheet = new Container();
/**
 * Animations that the figure lacks drop out here, so the sheet has only as many rows as there are
 * animations to show.
 */
const animations = ANIMATIONS.flatMap((animation) => figure.findAnimation(animation) ?? []);
renderer.resize(CELL.width * MOMENTS, CELL.height * animations.length);
const cells = animations.flatMap((animation, row) =>
  Array.from({ length: MOMENTS }, (_, column) => {
    const at = { x: (column + 0.5) * CELL.width, y: row * CELL.height + foot };
    const body = sheet.addChild(new Container(at));
    body.addChild(new Graphics().rect(-CELL.width / 2, 0, CELL.width, 1).fill('#b9a97c'));
    const track = new Track(animation.name, animation, false);
    // The first column shows the start and the last one the end. An animation of 2 seconds is
    // shown at 0, 2/7, 4/7 and so on up to 2; one of 10 seconds is cut to its first 4.
    track.position = (Math.min(LONGEST, animation.seconds) * column) / (MOMENTS - 1);
    return { drawing: new SkeletonDrawing(figure, body), track };
  }),
);
const draw = () => {
  for (const { drawing, track } of cells) drawing.draw([track]);
};
draw();
while (Downloads.gInst().busy) {
  // The timeout lets the browser go on with loading, and the clock of the game is moved by hand,
  // since nothing else here moves it.
  await new Promise((resolve) => setTimeout(resolve));
  await Clock.gInst().advance(FRAME_MS);
}
draw();
renderer.render(sheet);
// Set after the rendering, so whoever finds this mark finds a finished sheet.
document.body.dataset.drawn = name;

function figureOf(name: string): SkeletonData {
  if (name in SKILL_EFFECTS) {
    const lines = SKILL_EFFECTS[name as keyof typeof SKILL_EFFECTS];
    return new SkeletonData(movingPieces(lines, { places: PLACES }));
  }
  // For "jiuwei-s" the beast is "jiuwei", which differs from the name, and so the model is taken;
  // for "jiuwei" both are equal and it is the portrait.
  const beast = name.replace(/-s$/, '') as Beast;
  if (BEASTS.includes(beast)) {
    return new SkeletonData(
      beastFigure(beast, beast === name ? 'portrait' : 'model', { Attack: { hits: 1 } }),
    );
  }
  // An unknown name gives a figure without animations, and so a sheet without rows.
  return figureAt(name) ?? new SkeletonData({ bones: [], animations: [] });
}
