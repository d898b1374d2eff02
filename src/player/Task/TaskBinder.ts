import { binder } from '@/ui/framework/binding/BinderManager';
import { TaskCjTipsView } from './TaskCjTipsView';
import { TaskItem } from './TaskItem';
import { TaskView } from './TaskView';

export const TaskBinder = binder('TaskBinder', [TaskView, TaskItem, TaskCjTipsView]);
