import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';

const NOBODY = 0;

/** The head of the creature at one of its stages, in a player's frame. */
export function showCreatureHead(head: HeadCom, stage: Row<'bmyy_264'> | undefined): void {
  head.setIcon(NOBODY);
  if (stage) CommonManager.setNorthFish(head.headImg, `head_${stage.pic}`);
}
