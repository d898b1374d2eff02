import { host } from '@/layer/host/currentHost';

/** What differs between installations. These are the values of the development build. */
const DEVELOPMENT = {
  /** Answers for the review state and the notices. */
  webServer: '',
  /** The account service, which knows the agreements. */
  accountServer: '',
  /** Signs the request for the server list. */
  signingKey: '',
  /** What testers send instead of a platform's token. */
  testerToken: 'qmvz',
  /** Mini-games of Douyin with a picture and a small game of their own. */
  douyinAppIds: [] as readonly string[],
  /** The licence of the website, and where the public finds it. */
  recordNumber: '',
  recordPage: '',
};

/** The settings of this installation: the page or the host hands them over with the launch parameters. */
export function settings(): typeof DEVELOPMENT {
  return { ...DEVELOPMENT, ...host().params };
}
