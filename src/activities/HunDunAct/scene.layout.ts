import { image, loader, type Pair, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';

/** The paper of a pop-up, with a scene that reaches up to its edge. */
export const scenePaper = (size: Pair) => ({
  paper: image('pop', { left: 0, right: 0, top: 40, bottom: 0 }),
  bg: loader({ at: [24, 64], size }),
});

/** Lies over the scene, so it comes last. */
export const sceneTitle = (title: string) => ({
  baseBg: use<UILabel>('Common/FrameCom3', { left: -8, right: -8, top: -32, size: [720, 200], title }),
});
