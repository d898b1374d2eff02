import { LoginParams } from '@/core/start/LoginParams';
import { PlatformMgr } from './front';
import { type Agreements, LoginCtrl } from './LoginCtrl';

/** Opens the user agreement or the privacy policy; the platform may first have to say which game this is. */
export function openAgreement(which: keyof Agreements): void {
  const login = LoginCtrl.gInst();
  const open = () =>
    login.getYingsiHttpData(() => PlatformMgr.gInst().openWeb(login.yingsiData?.[which] ?? ''));
  if (LoginParams.gInst().unionData) open();
  else PlatformMgr.gInst().getKqUnionUid((isKnown) => isKnown && open());
}
