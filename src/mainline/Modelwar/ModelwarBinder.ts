import { binder } from '@/ui/framework/binding/BinderManager';
import { ModelwarGhost } from './ModelwarGhost';

export const ModelwarBinder = binder('ModelwarBinder', [ModelwarGhost]);
