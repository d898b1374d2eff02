import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as NorthFish from './NorthFish.pkg';

/** A sign in the sea of the great fish. */
export class NorthFishBtn extends component<typeof NorthFish.NorthFishBtn, NoticeButton>(
  'NorthFish',
  'NorthFishBtn',
  NoticeButton,
) {}
