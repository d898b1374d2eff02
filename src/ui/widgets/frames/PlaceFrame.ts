import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { FrameCom } from './FrameCom';

/** The frame of a screen that is a place. */
export class PlaceFrame extends component<typeof Common.PlaceFrame, FrameCom>(
  'Common',
  'PlaceFrame',
  FrameCom,
) {}
