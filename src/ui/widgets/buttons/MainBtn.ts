/*
 * At 360 by 88, `playEff` stretches the glow 1.8 times in width.
 */
import { component } from '@/layer/layout/component';
import type * as Common from '../Common.pkg';
import { GlowingButton } from './GlowingButton';

export class MainBtn extends component<typeof Common.MainBtn, GlowingButton>(
  'Common',
  'MainBtn',
  GlowingButton,
) {}
