/** Code 0 means success. */
type Answer<Data = unknown> = (code: number, data: Data) => void;

/** Who has logged in to the account service. */
export interface WebAccount {
  readonly uid: string;
  readonly token: string;
  readonly ip_info: string;
  readonly cp_storage: string;
  readonly client_type: string;
  readonly record_number: string;
  readonly record_number_url: string;
  readonly fu_uid: string;
}

type ReportRole = (
  serverId: string,
  serverName: string,
  roleId: number | undefined,
  roleName: string | undefined,
  roleLevel: number,
  roleTime: number,
  vipLevel: number,
  power: number,
) => void;

/** The maker's account and payment service on web pages, which put it beside the game as "kovaH5Sdk". */
export interface WebService {
  login(done: Answer<WebAccount>): void;
  logout(done: Answer): void;
  pay(order: object, done: Answer): void;
  readonly role: Readonly<Record<'create' | 'enter' | 'upgrade', ReportRole>>;
  getDeviceUUid(done: Answer<string>): void;
}
