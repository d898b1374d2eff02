import { binder } from '@/ui/framework/binding/BinderManager';
import { SkinZgHead } from './SkinZgHead';
import { SkinZgView } from './SkinZgView';

export const SkinZgBinder = binder('SkinZgBinder', [SkinZgView, SkinZgHead]);
