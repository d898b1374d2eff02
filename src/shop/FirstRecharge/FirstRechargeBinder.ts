import { binder } from '@/ui/framework/binding/BinderManager';
import { FirstRechargeTips } from './FirstRechargeTips';

export const FirstRechargeBinder = binder('FirstRechargeBinder', [FirstRechargeTips]);
