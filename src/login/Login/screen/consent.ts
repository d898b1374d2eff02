/*
 * Builds the consent line and the record line of the login screen, opens the pages that they link
 * to and keeps the consent in the saved data. The texts and openLink are tied together by the
 * target names, which have to match on both sides.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { platform } from '@/core/start/platformFront';
import { settings } from '@/core/start/settings';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { type Agreements, LoginCtrl } from '../LoginCtrl';

const link = (target: string, text: string) => `[u][url=${target}]${text}[/url][/u]`;
const green = (text: string) => `[color=#13e26f]${text}[/color]`;

export const AGREEMENTS = [
  '我已详细阅读并同意',
  green(link('qudaoyonghuxieyi', '《用户服务协议》')),
  '和',
  green(link('qudaoyinshi', '《隐私政策》')),
].join('');

/** The licence that the public can look up. */
export function recordText(): string {
  return `ICP备案号：[color=#ffffff]${link('beianhao', settings().recordNumber)}[/color]`;
}

export function openLink(target: string): void {
  if (target === 'qudaoyonghuxieyi') openAgreement('user_protocol');
  else if (target === 'qudaoyinshi') openAgreement('privacy_protocol');
  else platform()?.openWeb(settings().recordPage);
}

/** Opens the user agreement or the privacy policy; the platform may first have to say which game this is. */
export function openAgreement(which: keyof Agreements): void {
  const login = LoginCtrl.gInst();
  // yingsiData is read only inside the callback, when the request has had the chance to fill it.
  const open = () => login.getYingsiHttpData(() => platform()?.openWeb(login.yingsiData?.[which] ?? ''));
  if (LoginParams.gInst().unionData) open();
  else platform()?.getKqUnionUid((isKnown) => isKnown && open());
}

export function hasConsented(): boolean {
  // Only a stored true counts, so a player who has never ticked the box hasn't consented.
  return MainManager.gInst().saveDataManager.getJson(LOCAL_STORE_KEY.qudao_yingsibaohu) === true;
}

/**
 * Clearing the box stores false, which withdraws an earlier consent.
 */
export function keepConsent(isGiven: boolean): void {
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.qudao_yingsibaohu, isGiven);
}
