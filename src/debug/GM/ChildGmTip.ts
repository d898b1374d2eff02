/*
 * Gives the layout of one suggestion its class, a button without behaviour of its own.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as GM from './GM.pkg';

export class ChildGmTip extends component<typeof GM.ChildGmTip, UIButton>('GM', 'ChildGmTip', UIButton) {}
