/*
 * Takes GlowingButton as its base because its layout holds a `spineComp`.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { GlowingButton } from './GlowingButton';

export class ComBtn2 extends component<typeof Common.ComBtn2, GlowingButton>(
  'Common',
  'ComBtn2',
  GlowingButton,
) {}
