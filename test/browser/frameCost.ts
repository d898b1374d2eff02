import { Container } from 'pixi.js';
import { UIPackages } from '@/layer/layout/UIPackages';
import { drawChanges } from '@/layer/stage/drawChanges';
import { makeRenderer } from '@/layer/stage/makeRenderer';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import { Scene } from '@/layer/tree/Scene';
import type { UIButton } from '@/layer/widgets/UIButton';
import { timeOf } from './timeOf';

/** A picture, a title and a dot each. */
const BUTTONS = 100;
const SWAY = 0.01;
const FRAME_MS = 1000 / 60;
/** By then openings have ended and the browser has compiled what runs often. */
const SETTLED_FRAMES = 3600;

interface FrameCost {
  readonly still: number;
  readonly moving: number;
}

/**
 * The processor time of a frame of a full screen, against the same pictures and texts on the bare renderer:
 * of a screen that stands still, and of one where something moves.
 */
export async function frameCost(): Promise<FrameCost> {
  const renderer = await makeRenderer(document.createElement('canvas'));
  // So small that drawing itself hardly counts.
  renderer.resize(72, 128);
  const scene = Scene.gInst().node.container;
  const button = fillScreen();
  const draw = async () => {
    await Clock.gInst().advance(FRAME_MS);
    drawChanges(renderer, scene);
  };
  for (let frame = 0; frame < SETTLED_FRAMES; frame++) await draw();
  const still = await timeOf(renderer, draw);
  const moving = await timeOf(renderer, () => {
    button.x += SWAY;
    return draw();
  });
  const bare = flattened(scene);
  const bareStill = await timeOf(renderer, () => renderer.render(bare));
  const object = bare.children.at(-1) as Container;
  const bareMoving = await timeOf(renderer, () => {
    object.x += SWAY;
    renderer.render(bare);
  });
  return { still: still / bareStill, moving: moving / bareMoving };
}

function fillScreen(): UIButton {
  const buttons = Array.from({ length: BUTTONS }, (_, index) => {
    const button = UIPackages.gInst().create('Common', 'ComBtn1') as UIButton;
    button.title = `按钮${index}`;
    for (const child of button.children) child.visible = true;
    button.setPosition((index % 5) * 140, Math.floor(index / 5) * 60);
    return UIRoot.gInst().view.addChild(button);
  });
  return buttons[0] as UIButton;
}

/** All that is drawn, each at its place, without the tree that held it. */
function flattened(tree: Container): Container {
  const flat = new Container();
  const drawn: Container[] = [];
  const walk = (container: Container) => {
    if (!container.visible) return;
    if ('renderPipeId' in container) drawn.push(container);
    container.children.forEach(walk);
  };
  walk(tree);
  for (const object of drawn) {
    const place = object.worldTransform.clone();
    flat.addChild(object);
    object.setFromMatrix(place);
  }
  return flat;
}
