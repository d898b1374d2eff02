/*
 * Passes the three view classes of the friend feature to `binder` under one name.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { FriendDeleteView } from './FriendDeleteView';
import { Frienditem } from './Frienditem';
import { FriendView } from './FriendView';

export const FriendBinder = binder('FriendBinder', [FriendView, FriendDeleteView, Frienditem]);
