import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';

/** Two kinds of skills, what is inborn in pets, and what chaos gives them. Any other number is a bare icon. */
export enum SkillKind {
  Attack,
  Skill,
  Talent,
  Chaos,
}

const TALENT_PAGE = 3;
const CHAOS_PAGE = 4;

/** The icon of a skill or a talent; a tap explains it. */
export class SkillComp extends component<typeof Common.SkillComp>('Common', 'SkillComp', UIButton) {
  skillId: number | string = 0;
  ysVo: YiShouVo | null = null;

  override onConstruct(): void {
    this.on(UIEvent.CLICK, this.#explain, this);
  }

  setData(skillId: number | string, kind: SkillKind, petVo: YiShouVo | null = null): void {
    this.skillId = skillId;
    this.ysVo = petVo;
    const { icon, page } = looksOf(skillId, kind);
    CommonManager.setSkillIconUrl(this.skillIcon, icon);
    this.skillCtrl.selectedIndex = page;
    this.levelLb.text = kind === SkillKind.Talent && petVo ? levelOf(petVo) : '';
  }

  #explain(): void {
    const page = this.skillCtrl.selectedIndex;
    if (page === CHAOS_PAGE) ViewMgr.open(UIConstEnum.hundun_tianfu, this.ysVo);
    else if (page === TALENT_PAGE) ViewMgr.open(UIConstEnum.yishou_tianfu, this.ysVo);
    else ViewMgr.open(UIConstEnum.skill_tips, this.skillId);
  }
}

function looksOf(skillId: number | string, kind: SkillKind): { icon: number | string; page: number } {
  if (kind === SkillKind.Chaos) return { icon: skillId, page: CHAOS_PAGE };
  if (kind === SkillKind.Talent) return { icon: skillId, page: TALENT_PAGE };
  const row = kind === SkillKind.Attack || kind === SkillKind.Skill ? Config.skill_001?.[skillId] : undefined;
  return { icon: row?.ID ?? skillId, page: row?.type ?? 0 };
}

/** The level of a talent follows the pet's stars up to its cap. */
function levelOf({ star, cfg }: YiShouVo): string {
  const cap = cfg?.tfsx ?? 0;
  return `${Math.min(star, cap)}/${cap}`;
}
