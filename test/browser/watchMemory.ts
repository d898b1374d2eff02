declare global {
  /** Empties whatever the page has drawn or decoded, as phones do in the background. */
  var emptyMemory: () => void;
}

/** It runs in the page, before the game. */
export function watchMemory(): void {
  const { createImageBitmap } = globalThis;
  const { getContext } = HTMLCanvasElement.prototype;
  const held = new Set<ImageBitmap | CanvasRenderingContext2D>();
  globalThis.createImageBitmap = async (...image: unknown[]) => {
    const bitmap = await createImageBitmap(...(image as [ImageBitmapSource]));
    held.add(bitmap);
    return bitmap;
  };
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...kind: unknown[]) {
    const context = Reflect.apply(getContext, this, kind);
    if (context instanceof CanvasRenderingContext2D) held.add(context);
    return context;
  } as typeof getContext;
  globalThis.emptyMemory = () => {
    for (const one of held) {
      if (one instanceof ImageBitmap) one.close();
      else one.clearRect(0, 0, one.canvas.width, one.canvas.height);
    }
  };
}
