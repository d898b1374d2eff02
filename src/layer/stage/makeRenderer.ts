import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/sprite-nine-slice';
// Some hosts forbid code that is made at run time.
import 'pixi.js/unsafe-eval';
import { GlProgram, isWebGLSupported, WebGLRenderer } from 'pixi.js';

// Some phones would find places on large sheets only roughly: letters and edges tremble.
GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';

/** Pixels of the screen for each of the page; more than two are not seen. */
export const sharpness = () => Math.min(window.devicePixelRatio, 2);

/** Draws with the parts of the renderer that the layer uses; all others stay out of the download. */
export async function makeRenderer(canvas: HTMLCanvasElement): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  try {
    await renderer.init({
      canvas,
      antialias: false,
      backgroundAlpha: 0,
      resolution: sharpness(),
      autoDensity: true,
      skipExtensionImports: true,
    });
  } catch (error) {
    throw isWebGLSupported() ? error : new Error('此浏览器不支持 WebGL，无法显示游戏');
  }
  return renderer;
}
