/*
 * Gathers the city's component classes under one name for the framework's binding. The list holds
 * the classes themselves, not instances, so importing this module also loads the ten files that
 * define them and whatever those import.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { CityMain } from './CityMain';
import { ComMain10lianItem } from './ComMain10lianItem';
import { HomeTab } from './HomeTab';
import { MainActIcon } from './MainActIcon';
import { MainActView } from './MainActView';
import { MainBigActIcon } from './MainBigActIcon';
import { MainBottomSkin } from './MainBottomSkin';
import { MainBuildBtn } from './MainBuildBtn';
import { MainLeftDownIcon } from './MainLeftDownIcon';
import { MainRightDownIcon } from './MainRightDownIcon';

export const CityBinder = binder('CityBinder', [
  CityMain,
  ComMain10lianItem,
  HomeTab,
  MainActIcon,
  MainActView,
  MainBigActIcon,
  MainBottomSkin,
  MainBuildBtn,
  MainLeftDownIcon,
  MainRightDownIcon,
]);
