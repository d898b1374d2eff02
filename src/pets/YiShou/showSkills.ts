import type { UIList } from '@/layer/list/UIList';
import type { SkillComp } from '@/ui/widgets/heads/SkillComp';
import type { YiShouVo } from './YiShouVo';

/** A cell for each skill of a pet; their places say what they are: an attack, the great skill, what is inborn. */
export function showSkills(list: UIList<SkillComp>, pet: YiShouVo): void {
  const { normal = 0, anger = 0, talent = 0, sheng = 0 } = pet.cfg ?? {};
  const inborn = [talent, sheng].filter((skill) => skill > 0);
  list.show([normal, anger, ...inborn], (cell, skill, place) => cell.setData(skill, place, pet));
}
