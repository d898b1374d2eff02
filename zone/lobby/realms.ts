/** An entry of the server list. All of them lead into this one zone, which keeps their roles apart. */
export interface Realm {
  readonly zoneid: number;
  readonly serverName: string;
  /** 1 open, 0 closed. */
  readonly state: number;
  /** 0: logins are refused. */
  readonly loginstate: number;
  /** From 0 to 3. */
  readonly onlineStatus: number;
  readonly bigZoneId: number;
}

const NAMES = ['青丘', '昆仑', '蓬莱', '方丈', '瀛洲', '不周', '归墟'];
const GROUP_SIZE = 4;

export const BIG_ZONES = [
  { bigZoneId: 1, bigZoneName: '山经' },
  { bigZoneId: 2, bigZoneName: '海经' },
];

export const REALMS: readonly Realm[] = NAMES.map((serverName, index) => ({
  zoneid: index + 1,
  serverName,
  state: 1,
  loginstate: 1,
  onlineStatus: (index % 3) + 1,
  bigZoneId: Math.floor(index / GROUP_SIZE) + 1,
}));
