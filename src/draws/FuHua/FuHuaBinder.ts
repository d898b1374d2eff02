/*
 * Gathers the classes of the hatching screens, whole views and the pieces within them, into one
 * binder. Importing them also runs their modules, and with them their decorators.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { comfuhuaCard } from './comfuhuaCard';
import { comfuhuayulanItem } from './comfuhuayulanItem';
import { comfuhuyulanIcardtem } from './comfuhuyulanIcardtem';
import { FuHuaCardLiHuiView } from './FuHuaCardLiHuiView';
import { FuHuaCardView } from './FuHuaCardView';
import { FuHuaJifenView } from './FuHuaJifenView';
import { FuHuaView } from './FuHuaView';
import { FuHuaYuLanView } from './FuHuaYuLanView';
import { FuhuaMainView } from './FuhuaMainView';
import { fuhuabtnTable1 } from './fuhuabtnTable1';
import { Nest } from './Nest';

/**
 * A class that is missing from this list is not handed to the binder, even if it is imported
 * above.
 */
export const FuHuaBinder = binder('FuHuaBinder', [
  FuhuaMainView,
  FuHuaView,
  fuhuabtnTable1,
  Nest,
  FuHuaCardView,
  comfuhuaCard,
  FuHuaCardLiHuiView,
  FuHuaJifenView,
  FuHuaYuLanView,
  comfuhuayulanItem,
  comfuhuyulanIcardtem,
]);
