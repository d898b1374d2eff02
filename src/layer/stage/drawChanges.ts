import type { Container, Renderer, RenderGroup } from 'pixi.js';

/** Draws a tree, unless it would look as it did the last time: screens that stand still cost no battery. */
export function drawChanges(renderer: Renderer, tree: Container): void {
  if (looksDifferent(renderer, tree)) renderer.render(tree);
}

function looksDifferent(renderer: Renderer, { renderGroup }: Container): boolean {
  if (!renderGroup || hasChanges(renderGroup)) return true;
  // Texts and figures take their shapes no sooner than this.
  renderGroup.runOnRender(renderer);
  return hasChanges(renderGroup);
}

function hasChanges(group: RenderGroup): boolean {
  const { structureDidChange, childrenRenderablesToUpdate, childrenToUpdate, renderGroupChildren } = group;
  if (structureDidChange || childrenRenderablesToUpdate.index) return true;
  for (const depth in childrenToUpdate) if (childrenToUpdate[depth]?.index) return true;
  return renderGroupChildren.some(hasChanges);
}
