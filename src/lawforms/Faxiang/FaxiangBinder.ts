/*
 * Gathers the views and list items of the law form screens into one binder for the interface
 * framework. Importing it loads the modules of all these classes.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { FaxiangDetailTipsView } from './FaxiangDetailTipsView';
import { FaxiangGanwuView } from './FaxiangGanwuView';
import { FaxiangGiftView } from './FaxiangGiftView';
import { FaxiangHechengView } from './FaxiangHechengView';
import { FaxiangItem } from './FaxiangItem';
import { FaxiangMainView } from './FaxiangMainView';
import { FaxiangSkillItem } from './FaxiangSkillItem';
import { FaxiangSuccView } from './FaxiangSuccView';
import { FaxiangTujianCard } from './FaxiangTujianCard';
import { FaxiangTujianItem } from './FaxiangTujianItem';
import { FaxiangTujianView } from './FaxiangTujianView';
import { FaxiangUpItem } from './FaxiangUpItem';
import { FaxiangUpMainView } from './FaxiangUpMainView';
import { FaxiangUpView } from './FaxiangUpView';
import { FaxiangView } from './FaxiangView';
import { FaxiangXqSelectItem } from './FaxiangXqSelectItem';
import { FaxiangXqSelectView } from './FaxiangXqSelectView';
import { FaxiangZhuItem } from './FaxiangZhuItem';
import { FaxiangZhuView } from './FaxiangZhuView';
import { RuneCell } from './RuneCell';

/**
 * The classes themselves are passed, not instances. A new view or item of these screens has to be
 * imported and entered here as well to be part of this binder; the name in front is passed along
 * as a plain string and has to be kept by hand if the constant is renamed.
 */
export const FaxiangBinder = binder('FaxiangBinder', [
  FaxiangDetailTipsView,
  FaxiangGanwuView,
  FaxiangGiftView,
  FaxiangHechengView,
  FaxiangItem,
  FaxiangMainView,
  FaxiangSkillItem,
  FaxiangSuccView,
  FaxiangTujianCard,
  FaxiangTujianItem,
  FaxiangTujianView,
  FaxiangUpItem,
  FaxiangUpMainView,
  FaxiangUpView,
  FaxiangView,
  FaxiangXqSelectItem,
  FaxiangXqSelectView,
  FaxiangZhuItem,
  FaxiangZhuView,
  RuneCell,
]);
