import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { PayButton } from './PayButton';

/** The button for one of several products. */
export class PayBtn1 extends component<typeof Common.PayBtn1, PayButton>('Common', 'PayBtn1', PayButton) {}
