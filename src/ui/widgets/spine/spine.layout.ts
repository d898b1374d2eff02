import { layout, loader, use } from '@/layer/layout';
import type { UIRoleSpine as RoleDisplay } from './UIRoleSpine';

/** A figure stands at the display's place, or at the foot of its box when it has one. */
export const UIRoleSpine = layout({
  size: [0, 0],
  children: { roleImg: loader({ centerX: 0, bottom: 0, size: [0, 0] }) },
});

/** A figure, and its aura in front of it. */
export const SpineCom = layout({
  size: [0, 0],
  children: {
    spineComp: use<RoleDisplay>('Common/UIRoleSpine'),
    effComp: use<RoleDisplay>('Common/UIRoleSpine'),
  },
});

/** An effect plays around the display's place, or around the middle of its box when it has one. */
export const SpineEffComp = layout({
  size: [0, 0],
  children: { effImg: loader({ centerX: 0, centerY: 0, size: [0, 0] }) },
});
