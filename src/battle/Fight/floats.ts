import { PosData } from '@/ui/widgets/frames/PosData';
import { EntityMgr } from './EntityMgr';
import { FightFloatMgr } from './FightFloatMgr';
import type { FightRole } from './FightRole';
import { EAttrType } from './NFightFloatConst';

/** What changes in a unit is told above its head, by the kinds for more and for less. */
const CHANGES = {
  hp: [EAttrType.addHp, EAttrType.cutHp],
  critical: [EAttrType.addHp, EAttrType.BaoJi],
  shield: [EAttrType.HuDun, EAttrType.HuDun],
  anger: [EAttrType.nuqi_up, EAttrType.nuqi_low],
} as const;

export function floatChange(actor: FightRole, change: keyof typeof CHANGES, value: number): void {
  if (value) floatKind(actor, CHANGES[change][value > 0 ? 0 : 1], value);
}

/** Shows one of the kinds of `EAttrType`, or another row of `zdpz_009`. */
export function floatKind(
  actor: FightRole,
  kind: number,
  value?: number,
  height = actor.getModelHeight(),
): void {
  const layer = EntityMgr.gInst().field?.m_sceneBelowUpNode;
  const place = new PosData(actor.x, actor.y + height);
  FightFloatMgr.gInst().showFloatByFrame(layer, actor.getClientIndex(), place, kind, value);
}
