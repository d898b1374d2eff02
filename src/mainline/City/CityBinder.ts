import { binder } from '@/ui/framework/binding/BinderManager';
import { CityMain } from './CityMain';
import { HomeTab } from './HomeTab';
import { MainBottomSkin } from './MainBottomSkin';

export const CityBinder = binder('CityBinder', [CityMain, HomeTab, MainBottomSkin]);
