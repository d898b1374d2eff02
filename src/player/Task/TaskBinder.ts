import { binder } from '@/ui/framework/binding/BinderManager';
import { TaskCjTipsView } from './TaskCjTipsView';

export const TaskBinder = binder('TaskBinder', [TaskCjTipsView]);
