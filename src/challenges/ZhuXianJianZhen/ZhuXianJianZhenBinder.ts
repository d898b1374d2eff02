/*
 * Passes the views and list items of the sword formation to `binder` as one array, under the name
 * 'ZhuXianJianZhenBinder', and exports the result. It has no logic of its own. Importing it also
 * loads the modules of all the classes listed, so whatever they do at load time, such as running
 * their class decorators, has happened by the time the export exists.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ZhuXianJianBuffView } from './ZhuXianJianBuffView';
import { ZhuXianJianCjItem } from './ZhuXianJianCjItem';
import { ZhuXianJianCjView } from './ZhuXianJianCjView';
import { ZhuXianJianEffectItem } from './ZhuXianJianEffectItem';
import { ZhuXianJianEffectView } from './ZhuXianJianEffectView';
import { ZhuXianJianFuHuoView } from './ZhuXianJianFuHuoView';
import { ZhuXianJianGongxiView } from './ZhuXianJianGongxiView';
import { ZhuXianJianManItem } from './ZhuXianJianManItem';
import { ZhuXianJianManView } from './ZhuXianJianManView';
import { ZhuXianJianSaoDangView } from './ZhuXianJianSaoDangView';
import { ZhuXianJianStarItem } from './ZhuXianJianStarItem';
import { ZhuXianJianStarView } from './ZhuXianJianStarView';
import { ZhuXianJianYishouView } from './ZhuXianJianYishouView';
import { ZhuXianJianZhenItem } from './ZhuXianJianZhenItem';
import { ZhuXianJianZhenView } from './ZhuXianJianZhenView';
import { ZhuXianJianZlView } from './ZhuXianJianZlView';

/**
 * A new component of this feature needs both an import above and an entry here.
 */
export const ZhuXianJianZhenBinder = binder('ZhuXianJianZhenBinder', [
  ZhuXianJianZhenView,
  ZhuXianJianZhenItem,
  ZhuXianJianManView,
  ZhuXianJianManItem,
  ZhuXianJianEffectView,
  ZhuXianJianEffectItem,
  ZhuXianJianYishouView,
  ZhuXianJianGongxiView,
  ZhuXianJianBuffView,
  ZhuXianJianFuHuoView,
  ZhuXianJianZlView,
  ZhuXianJianSaoDangView,
  ZhuXianJianCjView,
  ZhuXianJianCjItem,
  ZhuXianJianStarItem,
  ZhuXianJianStarView,
]);
