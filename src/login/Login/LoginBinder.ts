import { binder } from '@/ui/framework/binding/BinderManager';
import { GameLoadingView } from './GameLoadingView';
import { LoadingBar } from './LoadingBar';
import { LoginDialog } from './LoginDialog';
import { LoginHead } from './LoginHead';
import { LoginServerItem } from './LoginServerItem';
import { LoginServerItem1 } from './LoginServerItem1';
import { LoginView } from './LoginView';
import { ViewKaifuTime } from './ViewKaifuTime';
import { ViewLoginAge } from './ViewLoginAge';
import { ViewLoginBroadcast } from './ViewLoginBroadcast';
import { ViewMaintainServer } from './ViewMaintainServer';
import { ViewServerList } from './ViewServerList';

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
