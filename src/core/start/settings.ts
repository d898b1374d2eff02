import { host } from '@/layer/host/currentHost';

/** The families of channels, each with a server list of its own. */
export type ChannelFamily = 'kova' | 'wechat' | 'bytedance' | 'app' | 'qudao' | 'biaoyan';

const UNSET = {
  /** Answers for the review state and the notices. */
  webServer: '',
  /** The account service, which knows the agreements. */
  accountServer: '',
  /** Has the files of hot updates. */
  contentServer: '',
  serverLists: {} as Readonly<Partial<Record<ChannelFamily, string>>>,
  /** Signs the request for the server list. */
  signingKey: '',
  /** What testers send instead of a platform's token. */
  testerToken: '',
  /** Typed as a new name, it shows testers the debug button. */
  debugWord: '',
  /** The page of the customer service. */
  servicePage: '',
  /** The two mini-games of WeChat, whose reviews differ. */
  wechatAppIds: [] as readonly string[],
  /** Mini-games of Douyin with a picture and a small game of their own. */
  douyinAppIds: [] as readonly string[],
  /** The maker's own channel, as its account service knows it. */
  channelAppId: '',
  /** The licence of the website, and where the public finds it. */
  recordNumber: '',
  recordPage: '',
};

/**
 * What differs between installations: addresses, keys and ids. None is built into the code: the page or the host
 * hands them over with the launch parameters, under these names.
 */
export function settings(): Readonly<typeof UNSET> {
  return { ...UNSET, ...host().params };
}
