import { Stage } from './layer/stage/Stage';

await Stage.gInst().open(document.querySelector('canvas') as HTMLCanvasElement);
