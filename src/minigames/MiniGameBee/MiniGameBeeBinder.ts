/*
 * Gathers the board, the view and the piece into one named binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { Board } from './Board';
import { MiniGameBeeView } from './MiniGameBeeView';
import { Piece } from './Piece';

export const MiniGameBeeBinder = binder('MiniGameBeeBinder', [Board, MiniGameBeeView, Piece]);
