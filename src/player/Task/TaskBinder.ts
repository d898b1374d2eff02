/*
 * Gathers the three task views and the list's row under one binder for registration.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TaskCjTipsView } from './TaskCjTipsView';
import { TaskItem } from './TaskItem';
import { TaskView } from './TaskView';
import { TaskZlView } from './TaskZlView';

export const TaskBinder = binder('TaskBinder', [TaskView, TaskItem, TaskCjTipsView, TaskZlView]);
