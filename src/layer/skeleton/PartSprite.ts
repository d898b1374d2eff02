import { type Matrix, Sprite } from 'pixi.js';

/** A sprite that lies where its bone is. Figures move in every frame: no matrix is taken apart for it. */
export class PartSprite extends Sprite {
  place(matrix: Matrix): void {
    this.localTransform.copyFrom(matrix);
    this._onUpdate();
  }

  override updateLocalTransform(): void {}
}
