import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { maskWith } from '@/layer/pictures/masks';
import type { Picture } from '@/layer/pictures/Picture';
import { stopTweens, tween } from '@/layer/tween/tween';
import type { Board } from './Board';
import type * as MiniGameBee from './MiniGameBee.pkg';
import { drawBorder, type FreeSides, outline } from './outline';

const ALONE = [true, true, true, true] as const;
const PICTURE_INSET = 4;
const BAND_INSET = 3;
const LINE_INSET = 1;
const SHINE = 0.5;

/** A rectangle of the picture, which tells its board of the fingers on it. */
export class Piece extends component<typeof MiniGameBee.Piece>('MiniGameBee', 'Piece') {
  /** Where it belongs. */
  originalRow = 0;
  originalCol = 0;
  /** Of that cell, counted row by row from 1. */
  number = 0;
  /** Where it lies now. */
  currentRow = 0;
  currentCol = 0;
  /** Pieces that are joined have the same. */
  groupId = -1;

  init(row: number, col: number, picture: Picture, width: number, height: number, board: Board): void {
    this.originalRow = row;
    this.originalCol = col;
    this.currentRow = row;
    this.currentCol = col;
    this.resetGroup();
    this.setSize(width, height);
    this.MaskedSprite.picture = picture;
    maskWith(this.MaskedSprite, this.PieceMask);
    this.updateFrame(ALONE);
    this.on(UIEvent.TOUCH_BEGIN, (event) => board.onPieceTouchStart(this, event));
    this.on(UIEvent.TOUCH_MOVE, (event) => board.onPieceTouchMove(this, event));
    this.on(UIEvent.TOUCH_END, (event) => board.onPieceTouchEnd(this, event));
  }

  get isHome(): boolean {
    return this.currentRow === this.originalRow && this.currentCol === this.originalCol;
  }

  resetGroup(): void {
    this.groupId = 1000 * this.originalRow + this.originalCol;
  }

  /** Frames it at its free sides alone, so that a group has one frame. */
  updateFrame(free: FreeSides): void {
    this.PieceMask.clear();
    this.PieceMask.area(outline(this, free, PICTURE_INSET), '#ffffff');
    this.PieceFrame.clear();
    drawBorder(this.PieceFrame, this, free, BAND_INSET, '#ffffff');
    drawBorder(this.PieceFrame, this, free, LINE_INSET, '#000000');
  }

  /** It has found neighbours. */
  shine(): void {
    stopTweens(this.light);
    this.light.alpha = 0.7;
    tween(this.light).to({ alpha: 0 }, SHINE, 'sineOut');
  }
}
