import { Http } from '@/core/net/http/Http';
import { LoginParams } from '@/core/start/LoginParams';
import { settings } from '@/core/start/settings';
import type { Notice } from './Notice';

interface Reply<Data> {
  /** 0 on success. */
  readonly code?: number;
  readonly data?: Data;
}

/** When the zones open, in seconds of the server's time. */
export interface Opening {
  readonly openTime: number;
  readonly currentTime: number;
  /** The page of the players' community. */
  readonly sqUrl: string;
}

/** Gives the notices in their order. A failure changes nothing on the screen, so it isn't told. */
export function askNotices(done: (notices: readonly Notice[]) => void): void {
  const { zoneid, platform } = LoginParams.gInst();
  ask<readonly Notice[]>('notice', { zoneId: zoneid, pfCode: platform }, (notices) =>
    done(notices.toSorted((a, b) => a.orderNum - b.orderNum)),
  );
}

export function askOpening(done: (opening: Opening) => void): void {
  ask('bringInfo', { pfCode: LoginParams.gInst().platform }, done);
}

function ask<Data>(path: string, query: object, done: (data: Data) => void): void {
  const address = `${settings().webServer}/ov/server/${path}?${Http.querify({ ...query })}`;
  Http.Get_pro<Reply<Data>>(address, ({ code, data }) => {
    if (code === 0 && data) done(data);
  });
}
