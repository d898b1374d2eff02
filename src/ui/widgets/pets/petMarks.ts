import { findInstance } from '@/layer/classes';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';

const HIGHEST_GRADE = 4;

export function pictureAt(name: string): string {
  return CommonManager.getCommonUrl(name) ?? '';
}

/** The highest grades share a mark. */
export function gradeAt(grade: number | undefined): string {
  return grade ? pictureAt(`qd${Math.min(grade, HIGHEST_GRADE)}`) : '';
}

/** The pet to which a chaos pet is linked; 0 for none. */
export function showLinkedHead(head: UILoader, linkedId: number): void {
  const linked = linkedId ? findInstance('YiShouCtrl')?.getVo(linkedId) : undefined;
  head.visible = Boolean(linked);
  if (linked?.cfg) CommonManager.setHeroHeadUrl(head, linked.cfg.head);
}
