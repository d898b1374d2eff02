/*
 * Binds the layout Common/VipBtn to a class with the behaviour of NoticeButton.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

export class VipBtn extends component<typeof Common.VipBtn, NoticeButton>('Common', 'VipBtn', NoticeButton) {}
