import { TouchInput } from '../touch/TouchInput';
import { UIRoot } from './UIRoot';

/** Hands the fingers and the mouse over a canvas to the run, in units of the root. */
export function followPointers(canvas: HTMLCanvasElement, signal: AbortSignal): void {
  const touches = TouchInput.gInst();
  const options = { signal };

  const placeOf = ({ clientX, clientY }: MouseEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    const scale = UIRoot.gInst().view.width / box.width;
    return [(clientX - box.left) * scale, (clientY - box.top) * scale];
  };

  canvas.addEventListener(
    'pointerdown',
    (event) => {
      if (event.button !== 0) return;
      canvas.setPointerCapture(event.pointerId);
      touches.begin(event.pointerId, ...placeOf(event), event.timeStamp);
    },
    options,
  );
  canvas.addEventListener(
    'pointermove',
    (event) => {
      const place = placeOf(event);
      touches.move(event.pointerId, ...place, event.timeStamp);
      if (event.pointerType === 'mouse') canvas.style.cursor = touches.offers(...place) ? 'pointer' : '';
    },
    options,
  );
  canvas.addEventListener('pointerup', (event) => touches.end(event.pointerId, event.timeStamp), options);
  canvas.addEventListener('pointercancel', (event) => touches.cancel(event.pointerId), options);
  canvas.addEventListener('wheel', (event) => touches.wheel(...placeOf(event), event.deltaX, event.deltaY), {
    ...options,
    passive: true,
  });
  // What phones make of a tap afterwards would take the focus from a field that has just moved from under the finger.
  canvas.addEventListener('mousedown', (event) => event.preventDefault(), options);
  // A long press would open the browser's menu and take the touch away.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault(), options);
}
