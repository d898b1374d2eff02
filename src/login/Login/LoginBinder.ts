/*
 * Gathers the view classes of the login under one binder: whole screens such as the login, the
 * zone list and the notices, and also parts used inside screens, such as the loading bar and the
 * entries for zones. The role creation has a binder of its own.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { LoginDialog } from './LoginDialog';
import { GameLoadingView } from './loading/GameLoadingView';
import { LoadingBar } from './loading/LoadingBar';
import { ViewKaifuTime } from './notices/ViewKaifuTime';
import { ViewLoginAge } from './notices/ViewLoginAge';
import { ViewLoginBroadcast } from './notices/ViewLoginBroadcast';
import { ViewMaintainServer } from './notices/ViewMaintainServer';
import { LoginView } from './screen/LoginView';
import { LoginHead } from './zones/LoginHead';
import { LoginServerItem } from './zones/LoginServerItem';
import { LoginServerItem1 } from './zones/LoginServerItem1';
import { ViewServerList } from './zones/ViewServerList';

export const LoginBinder = binder('LoginBinder', [
  LoginView,
  ViewServerList,
  ViewKaifuTime,
  ViewLoginAge,
  ViewLoginBroadcast,
  ViewMaintainServer,
  GameLoadingView,
  LoadingBar,
  LoginServerItem,
  LoginServerItem1,
  LoginDialog,
  LoginHead,
]);
