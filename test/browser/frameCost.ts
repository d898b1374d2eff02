import { autoDetectRenderer, Container } from 'pixi.js';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIRoot } from '@/layer/stage/UIRoot';
import { Clock } from '@/layer/time/Clock';
import { Scene } from '@/layer/tree/Scene';
import type { UIButton } from '@/layer/widgets/UIButton';

/** A picture, a title and a dot each. */
const BUTTONS = 100;
const FRAMES = 100;
const RUNS = 9;
/** Something always moves; a screen that stands quite still costs next to nothing. */
const SWAY = 0.01;
const FRAME_MS = 1000 / 60;

/** The processor time of a frame of a full screen, against the same pictures and texts on the bare renderer. */
export async function frameCost(): Promise<number> {
  // So small that drawing itself hardly counts.
  const renderer = await autoDetectRenderer({ preference: 'webgl', width: 72, height: 128 });
  const scene = Scene.gInst().node.container;
  const button = fillScreen();
  const game = await timeOf(async () => {
    await Clock.gInst().advance(FRAME_MS);
    button.x += SWAY;
    renderer.render(scene);
  });
  const bare = flattened(scene);
  const object = bare.children.at(-1) as Container;
  const bareFrame = await timeOf(async () => {
    object.x += SWAY;
    renderer.render(bare);
  });
  return game / bareFrame;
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

/** The median of several runs, each long enough for a coarse clock. */
async function timeOf(frame: () => Promise<void>): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const start = performance.now();
    for (let count = 0; count < FRAMES; count++) await frame();
    times.push(performance.now() - start);
  }
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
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
