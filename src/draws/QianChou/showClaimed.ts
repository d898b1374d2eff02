/*
 * Turns a claimed result into a list of pets with counts and opens the reward screen with it.
 */
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SaveRewardInfo } from './FiveQianChou.messages';

/** Shows the pets of the result that was claimed, each kind once. */
export function showClaimed(results: readonly SaveRewardInfo[], index: number): void {
  const kinds = results.find((saved) => saved.index === index)?.gid ?? [];
  // An unknown index or an empty result opens nothing.
  if (!kinds.length) return;
  // Kinds 7, 3, 7 become 3 with count 1, then 7 with count 2.
  const pets = [...new Set(kinds)]
    .sort((a, b) => a - b)
    .map((kind) => {
      const count = kinds.filter((other) => other === kind).length;
      return Object.assign(YiShouVo.create(kind), { count });
    });
  ViewMgr.open(UIConstEnum.reward_show, pets);
}
