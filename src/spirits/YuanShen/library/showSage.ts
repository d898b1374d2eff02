import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

const SAGE = 1004;
const SCALE = 0.8;

/** Both pages show who refines the spirits. */
export function showSage(display: SpineCom): void {
  display.setLiHui({ id: SAGE, scaleX: SCALE, scaleY: SCALE });
}
