import { type Tween, tween } from '@/layer/tween/tween';
import type { ModelwarRole } from './ModelwarRole';
import { ModelwarRoleState } from './ModelwarVo';
import type { Point } from './maps/TileMap';

const PIXELS_PER_SECOND = 500;
const SHORTEST_STEP = 0.1;
/** Who goes less far to the side doesn't turn. */
const TURNS_FROM = 30;

/** Leads the hero from point to point; he looks where he goes. */
export function walkAlong(hero: ModelwarRole, way: readonly Point[], arrived: () => void): Tween {
  hero.setState(ModelwarRoleState.Moving);
  const walk = tween<ModelwarRole>(hero);
  let from: Point = hero;
  for (const point of way) {
    const seconds = Math.hypot(point.x - from.x, point.y - from.y) / PIXELS_PER_SECOND;
    walk.call(() => turnTo(hero, point));
    walk.to({ x: point.x, y: point.y }, Math.max(SHORTEST_STEP, seconds));
    from = point;
  }
  return walk.onComplete(() => {
    hero.setState(ModelwarRoleState.Idle);
    arrived();
  });
}

/** Before the first move, which may bring him too near to turn. */
function turnTo(hero: ModelwarRole, { x }: Point): void {
  if (x - hero.x > TURNS_FROM) hero.face(-1);
  else if (hero.x - x > TURNS_FROM) hero.face(1);
}
