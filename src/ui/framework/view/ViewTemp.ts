import { component } from '@/layer/layout/component';
import type * as Common from '@/ui/widgets/Common.pkg';
import { UIConstEnum } from '../ids/UIConstEnum';
import { OrvaneViewReg } from './OrvaneDecorator';

/** Stands for the battle among the full screens: as long as it lies on top, it hides all others. */
@OrvaneViewReg(UIConstEnum.temp)
export class ViewTemp extends component<typeof Common.ViewTemp>('Common', 'ViewTemp') {}
