/*
 * Chooses the name of the background picture in order of priority: native platforms first, then
 * the entry for byteDanceShow, and the choice by appShowType when that entry is falsy or absent.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { Platform } from '@/core/start/Platform';
import { LoginCtrl } from '../LoginCtrl';

const OF_DOUYIN = ['', 'loginBg3', 'loginBg4'];

/** The picture behind the login and the loading screen. */
export function loginBackground(): string {
  if (Platform.gInst().isNative) return 'loginBg2';
  const ofDouyin = OF_DOUYIN[LoginCtrl.gInst().byteDanceShow()];
  return ofDouyin || (LoginParams.gInst().appShowType === 0 ? 'loginBg1' : 'loginBg');
}
