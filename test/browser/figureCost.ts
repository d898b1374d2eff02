/*
 * Builds a field of playing figures on a small canvas, lets it settle, and times its frames
 * through timeOf. Then it copies the sprites seen at that moment into one flat container and times
 * the same renderer on those. The result is the first time divided by the second, so 1 would mean
 * that figures cost no more than bare pictures.
 */
import { Container, Sprite } from 'pixi.js';
import { Downloads } from '@/layer/assets/Downloads';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { drawChanges } from '@/layer/stage/drawChanges';
import { makeRenderer } from '@/layer/stage/makeRenderer';
import { Clock, FRAME_MS } from '@/layer/time/Clock';
import { SceneNode } from '@/layer/tree/SceneNode';
import { allBeasts, figureAt } from '@/ui/figures/figureTables';
import { timeOf } from './timeOf';

/** Of two sides in a battle. */
const FIGURES = 12;
const SETTLED_FRAMES = 600;
const SWAY = 0.01;

/** The processor time of a frame of a battle's figures, against the same pictures moved on the bare renderer. */
export async function figureCost(): Promise<number> {
  const renderer = await makeRenderer(document.createElement('canvas'));
  renderer.resize(72, 128);
  const field = new SceneNode();
  for (const [id] of allBeasts().slice(0, FIGURES)) {
    const node = new SceneNode();
    field.addChild(node);
    const skeleton = node.addComponent(Skeleton);
    skeleton.data = figureAt(`Monster/${id}`) ?? null;
    skeleton.play('Idle', true);
  }
  const draw = async () => {
    await Clock.gInst().advance(FRAME_MS);
    drawChanges(renderer, field.container);
  };
  await draw();
  // Frames go on while files are still loading, and the posted task gives the browser a turn
  // between them.
  while (Downloads.gInst().busy) {
    await scheduler.postTask(() => {});
    await draw();
  }
  for (let frame = 0; frame < SETTLED_FRAMES; frame++) await draw();
  const playing = await timeOf(renderer, draw);
  const bare = bareSprites(field.container);
  const moved = await timeOf(renderer, () => {
    // Every copy moves a little each frame, so that the bare renderer too has new places to work
    // out.
    for (const part of bare.children) part.x += SWAY;
    renderer.render(bare);
  });
  return playing / moved;
}

/** Copies of all that is seen, each at its place. */
function bareSprites(tree: Container): Container {
  const bare = new Container();
  const copy = (container: Container) => {
    // What is hidden hides its children too, so the walk leaves out the whole branch.
    if (!container.visible) return;
    if (container instanceof Sprite) {
      const { texture, anchor, tint, worldTransform } = container;
      // The new container has no transform of its own, so the world matrix can serve as the local
      // one.
      bare.addChild(new Sprite({ texture, anchor, tint })).setFromMatrix(worldTransform);
    }
    container.children.forEach(copy);
  };
  copy(tree);
  return bare;
}
