import { Config } from '@/tables/Config';
import type { SC_690 } from './Fight.messages';

/** Units in a skin fight with its skills: puts those into the report. */
export function useSkinSkills({ campData, roundSkillStruct }: SC_690): void {
  const frames = roundSkillStruct.flatMap(({ skillStruct }) => skillStruct);
  for (const { puid, skinId } of campData.flatMap(({ formStrut }) => formStrut)) {
    const skills = Config.yspf_209?.[skinId]?.skill ?? [];
    for (const frame of skills.length ? frames : []) {
      if (frame.releaser !== puid) continue;
      frame.skillId = skills.find(([own]) => own === frame.skillId)?.[1] ?? frame.skillId;
    }
  }
}
