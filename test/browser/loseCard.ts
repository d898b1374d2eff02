import { Stage } from '@/layer/stage/Stage';

/** Takes the graphics card away from the page, and says how it comes back. */
export async function loseCard(): Promise<() => Promise<void>> {
  const { canvas } = Stage.gInst();
  const card = canvas?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const heard = (event: string) =>
    new Promise<void>((resolve) => {
      canvas?.addEventListener(event, () => setTimeout(resolve), { once: true });
    });
  const lost = heard('webglcontextlost');
  card?.loseContext();
  await lost;
  return () => {
    const restored = heard('webglcontextrestored');
    card?.restoreContext();
    return restored;
  };
}
