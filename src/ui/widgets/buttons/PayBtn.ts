import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { PayButton } from './PayButton';

/** The golden button for a product, with its VIP experience. */
export class PayBtn extends component<typeof Common.PayBtn, PayButton>('Common', 'PayBtn', PayButton) {}
