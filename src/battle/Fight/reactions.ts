import { LoginParams } from '@/core/start/LoginParams';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config, type Row } from '@/tables/Config';
import { EShowType } from './FightConst';
import type { FightRole } from './FightRole';

const FADE_SECONDS = 0.2;

type Way = Row<'model_006'>['jitui'];

/** The unit falls. One that is dead fades away, another gets up again. */
export function fall(actor: FightRole): void {
  if (actor.visible) actor.playDie(() => (actor.getIsDead() ? vanish(actor) : actor.playIdle()));
}

/** Brings a unit back to its place, whatever had happened to it. */
export function revive(actor: FightRole): void {
  settle(actor);
  actor.visible = true;
  actor.playIdle();
}

/** Shows how a hit shakes a unit. One that dies before the last hit holds out for so long. */
export function react(actor: FightRole, reaction: EShowType, isLast: boolean): void {
  const dies = isLast && actor.getIsDead();
  const row = Config.model_006?.[actor.yscfg?.model ?? 0];
  const isThrown = reaction === EShowType.air || reaction === EShowType.both;
  const isPushed = reaction === EShowType.fly || reaction === EShowType.both;
  if (isThrown) lift(actor, row?.fukong);
  if (isPushed) push(actor, row?.jitui);
  if (dies) {
    if (reaction === EShowType.none) push(actor, row?.daodi);
    actor.setIsShowing(false);
    fall(actor);
  } else if (isThrown || isPushed) tumble(actor, isPushed);
  else if (reaction === EShowType.local) fall(actor);
  else {
    if (actor.getIsDead()) actor.curHp = 1;
    actor.playHit();
  }
}

/** Others wait until it stands in its place again. */
function tumble(actor: FightRole, isAway: boolean): void {
  actor.setIsShowing(true);
  actor.playFall(() => {
    stopTweens(actor);
    if (isAway) actor.playRun(actor.posData);
    else revive(actor);
  });
}

function vanish(actor: FightRole): void {
  tween(actor)
    .to({ alpha: 0 }, FADE_SECONDS)
    .onComplete(() => {
      actor.visible = false;
      settle(actor);
    });
}

function settle(actor: FightRole): void {
  stopTweens(actor);
  actor.alpha = 1;
  actor.setIsShowing(false);
  actor.setPosition(actor.posData.x, actor.posData.y);
}

function lift(actor: FightRole, [way]: Way = []): void {
  if (!way) return;
  const [height, ms] = way;
  stopTweens(actor);
  actor.y = actor.posData.y - height;
  tween(actor).to({ y: actor.posData.y }, secondsOf(ms));
}

/** Towards the edge behind it. */
function push(actor: FightRole, [way]: Way = []): void {
  if (!way) return;
  const [distance, ms] = way;
  tween(actor).by({ x: actor.isSelf ? -distance : distance }, secondsOf(ms));
}

function secondsOf(ms: number): number {
  return ms / 1000 / LoginParams.gInst().globalSpeed;
}
