import { ModuleDef } from '@/core/start/ModuleDef';
import { provideMade } from '@/layer/assets/Assets';
import type { ServerList } from './ZoneRecord';

/** What the debug mode shows when no server list is named: a zone on the developer's own machine. */
const servers: ServerList = {
  formal: [
    {
      zoneid: 1,
      serverName: '本地',
      state: 1,
      loginstate: 1,
      onlineStatus: 1,
      clienturl: 'ws://localhost:5173/zone',
    },
  ],
};

provideMade(ModuleDef.GAME_Login, (path) => (path === 'servers' ? servers : undefined));
