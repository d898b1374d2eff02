/*
 * Creates the one platform adapter that suits the host. Native apps are looked up by system,
 * everything else by the channel in LoginParams, so the platform name has to be set before this is
 * called.
 */
import { platformName } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { host } from '@/layer/host/currentHost';
import type { HostKind } from '@/layer/host/Host';
import type { BasePlatform } from './BasePlatform';
import { BytedancePlatform } from './Bytedance/BytedancePlatform';
import { InsidePlaform } from './InsidePlaform';
import { AndroidPlatform } from './Phone/AndroidPlatform';
import { HarmonyosNextPlatform } from './Phone/HarmonyosNextPlatform';
import { IosPlatform } from './Phone/IosPlatform';
import { KovaPlaform } from './Web/KovaPlaform';
import { WechatPlatform } from './Wechat/WechatPlatform';

/**
 * The tables hold classes instead of instances, so just the chosen constructor runs. That matters
 * because WechatPlatform's throws where there is no `wx`.
 */
type Adapter = new () => BasePlatform;

/** Phone apps are told apart by their system alone. */
const OF_PHONES: Readonly<Partial<Record<HostKind['system'], Adapter>>> = {
  Android: AndroidPlatform,
  iOS: IosPlatform,
  HarmonyOS: HarmonyosNextPlatform,
};

/** Everywhere else the channel decides; all others are builds for developers. */
const OF_CHANNELS: Readonly<Partial<Record<string, Adapter>>> = {
  [platformName.wechat_kova]: WechatPlatform,
  [platformName.bytedance_kova]: BytedancePlatform,
  [platformName.kova]: KovaPlaform,
  [platformName.kova_sucai]: KovaPlaform,
  [platformName.wechat_kova_H5]: KovaPlaform,
  [platformName.wechat_kova_gs_H5]: KovaPlaform,
  [platformName.bytedance_kova_H5]: KovaPlaform,
  [platformName.bytedance_kova_gs_H5]: KovaPlaform,
  [platformName.kova_ios]: KovaPlaform,
  [platformName.kova_ios_tishen]: KovaPlaform,
};

export function chooseAdapter(): BasePlatform {
  const { native, system } = host().kind;
  // The two lookups treat gaps differently: an unlisted channel falls back to InsidePlaform, while
  // an unlisted system stays undefined and meets the error below. A native host whose system is
  // `other` therefore stops here.
  const Adapter = native
    ? OF_PHONES[system]
    : (OF_CHANNELS[LoginParams.gInst().platformName] ?? InsidePlaform);
  if (!Adapter) throw new Error(`There is no adapter for apps on ${system}`);
  return new Adapter();
}
