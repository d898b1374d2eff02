/*
 * Bundles the guide's single view into a binder of the framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { GuideView } from './GuideView';

export const GuideBinder = binder('GuideBinder', [GuideView]);
