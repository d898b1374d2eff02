import 'pixi.js/unsafe-eval';
import { autoDetectRenderer, Container } from 'pixi.js';

/** What the start of the game is measured against. */
const canvas = document.querySelector('canvas') as HTMLCanvasElement;
const renderer = await autoDetectRenderer({ canvas, preference: 'webgl', width: 720, height: 1280 });
renderer.render(new Container());
performance.mark('drawn');
