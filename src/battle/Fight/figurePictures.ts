/*
 * Collects the pictures that skeletons need, and waits for pictures to load.
 */
import { loadPictures, picturesNamed } from '@/layer/pictures/layoutPictures';
import type { Picture } from '@/layer/pictures/Picture';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';

export function picturesOf(figures: readonly SkeletonData[]): Set<Picture> {
  const bones = figures.flatMap((figure) => figure.bones);
  // A bone without a picture gives an empty list, which `flatMap` drops, so no undefined name is
  // looked up.
  return picturesNamed(bones.flatMap(({ picture }) => picture?.sprite ?? []));
}

/** Ends when all have come or failed. */
export function fetchPictures(pictures: Iterable<Picture>): Promise<void> {
  return new Promise((done) => loadPictures(new Set(pictures), done));
}
