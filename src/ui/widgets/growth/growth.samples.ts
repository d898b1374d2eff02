/*
 * Gives the data for opening two pop-ups, a skin's skill and an artefact's star totals, keyed by
 * view name and checked against `Samples`.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SkillOwner } from './skillDetails';

export default {
  FabaoSkillDetailView: { id: UIConstEnum.fabao_skill_detail, data: { type: SkillOwner.Skin, id: 2 } },
  FabaoStarAttrView: {
    id: UIConstEnum.fabao_star_attr,
    data: {
      weaponId: 1,
      kVLongValue: [
        { key: 101, value: 12_000 },
        { key: 102, value: 900 },
      ],
    },
  },
} satisfies Samples;
