import { component } from '@/layer/layout/component';
import { WayBtn } from '@/ui/widgets/ways/WayBtn';
import type * as JieSuan from './JieSuan.pkg';

/** Leads to a system that makes the player stronger. */
export class WayDisc extends component<typeof JieSuan.WayDisc, WayBtn>('JieSuan', 'WayDisc', WayBtn) {}
