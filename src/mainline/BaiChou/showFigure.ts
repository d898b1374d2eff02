import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

interface Place {
  readonly spineComp: UIRoleSpine;
  readonly effComp: UIRoleSpine;
}

/** The portrait that a constant names, and the effect of a pet around it. */
export function showFigure(
  { spineComp, effComp }: Place,
  portrait: number,
  pet: number,
  scaleX = 1,
  scaleY = 1,
): void {
  spineComp.setLiHuiById({ id: CommonUtils.getConstNum(portrait), scaleX, scaleY });
  effComp.setEff({ id: Config.yishou_209[pet]?.effect ?? 0, scaleX, scaleY });
}
