/*
 * Groups the window of recorded battles and its row under one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComVideoItem } from './ComVideoItem';
import { ComVideoView } from './ComVideoView';

export const VideoViewBinder = binder('VideoViewBinder', [ComVideoView, ComVideoItem]);
