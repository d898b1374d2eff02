/*
 * Collects the component classes of this package into one binder. Importing it loads all their
 * modules, which also runs the decorators that register windows such as the idle window and its
 * reward window.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { Btn_baichou } from './Btn_baichou';
import { Btn_zhangjieRawerd } from './Btn_zhangjieRawerd';
import { ComChalRewardView } from './ComChalRewardView';
import { ComMainLineaddjiesuanItem } from './ComMainLineaddjiesuanItem';
import { ComMainLineguaji } from './ComMainLineguaji';
import { ComMainLineRongren } from './ComMainLineRongren';
import { ComStatistiItem } from './ComStatistiItem';
import { ComStatistiView } from './ComStatistiView';
import { ComZhuxianGuajiItem3 } from './ComZhuxianGuajiItem3';
import { MainLineChalView } from './MainLineChalView';
import { MainLineChapterPromptView } from './MainLineChapterPromptView';
import { MainLineGameSuggesView } from './MainLineGameSuggesView';
import { MainLineGuajiGuozhangJieMask } from './MainLineGuajiGuozhangJieMask';
import { MainLineGuajiRewardView } from './MainLineGuajiRewardView';
import { MainLineGuajiView } from './MainLineGuajiView';
import { MainLineJhBtn } from './MainLineJhBtn';

/**
 * A new component class has to be imported above and listed here; the import alone does not hand
 * it to the binder. Classes without behaviour of their own, such as MainLineJhBtn, are listed like
 * the rest.
 */
export const ZhuxianGuajiBinder = binder('ZhuxianGuajiBinder', [
  Btn_baichou,
  Btn_zhangjieRawerd,
  ComChalRewardView,
  ComMainLineRongren,
  ComMainLineaddjiesuanItem,
  ComMainLineguaji,
  ComStatistiItem,
  ComStatistiView,
  ComZhuxianGuajiItem3,
  MainLineChalView,
  MainLineChapterPromptView,
  MainLineGameSuggesView,
  MainLineGuajiGuozhangJieMask,
  MainLineGuajiRewardView,
  MainLineGuajiView,
  MainLineJhBtn,
]);
