import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/sprite-nine-slice';
// Some hosts forbid code that is made at run time.
import 'pixi.js/unsafe-eval';
import { WebGLRenderer } from 'pixi.js';

/** Draws with the parts of the renderer that the layer uses; all others stay out of the download. */
export async function makeRenderer(canvas: HTMLCanvasElement): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas,
    antialias: false,
    backgroundAlpha: 0,
    resolution: Math.min(window.devicePixelRatio, 2),
    autoDensity: true,
    skipExtensionImports: true,
  });
  return renderer;
}
