/*
 * Asks the web server for the review state, stores the reply in `LoginParams` and derives from it
 * the bundle versions that `Boot` loads. The reply must be stored before the promise resolves,
 * because `bundleVersions` reads the stored fields and not the reply. A request that fails for
 * good gives an empty map, so the start isn't held up.
 */
import * as ComConst from '@/core/enums/ComConst';
import { Http } from '@/core/net/http/Http';
import { parseJson } from '@/core/utils/parseJson';
import { Clock } from '@/layer/time/Clock';
import { LoginParams } from './LoginParams';
import { platform } from './platformFront';
import { settings } from './settings';

/**
 * From bundle name to version; `Boot` looks it up by the values of `ModuleDef`, such as "icon".
 */
export type BundleVersions = ReadonlyMap<string, string>;

interface ReviewReply {
  readonly data?: {
    readonly check?: number;
    readonly bring?: number;
    readonly codeVersion?: unknown;
    readonly versionNum?: unknown;
    readonly keFu?: number;
  } | null;
}

const RETRY_AFTER_MS = 2000;
const RETRIES = 3;
const VERSIONED: readonly string[] = [
  ComConst.platformName.wechat_kova,
  ComConst.platformName.bytedance_kova,
];

/** Asks whether this build is under review. Fails when even the last retry brings no answer. */
export function fetchReviewState(retries = RETRIES): Promise<void> {
  const query = Http.querify({ pfCode: LoginParams.gInst().platform });
  return new Promise((resolve, reject) => {
    Http.Get_pro<ReviewReply | null>(
      `${settings().webServer}/ov/server/bringInfo?${query}`,
      (reply) => {
        console.log('提审状态', reply);
        takeReviewState(reply);
        resolve();
      },
      (failure) => {
        // The repeated call settles this same promise, so the caller waits through all attempts.
        // With 3 retries that makes four requests, the last one with `retries` at 0.
        const retry = () => fetchReviewState(retries - 1).then(resolve, reject);
        if (retries) Clock.gInst().after(RETRY_AFTER_MS, retry);
        else reject(failure);
      },
    );
  });
}

/** The versions of the bundles that the review state of a mini-game names; none without an answer. */
export async function askBundleVersions(): Promise<BundleVersions> {
  try {
    await fetchReviewState();
  } catch {
    return new Map();
  }
  return bundleVersions();
}

function takeReviewState(reply: ReviewReply | null): void {
  // With no data, `check`, `audit_state` and `keFu` keep their values, but both version texts
  // become empty.
  const data = reply?.data ?? {};
  const params = LoginParams.gInst();
  params.check = data.check ?? params.check;
  params.audit_state = data.bring ?? params.audit_state;
  params.codeVersion = String(data.codeVersion ?? '');
  params.versionNum = String(data.versionNum ?? '');
  params.keFu = data.keFu ?? params.keFu;
}

function bundleVersions(): BundleVersions {
  const params = LoginParams.gInst();
  // Other platforms get no versions and keep the `audit_state` of the reply.
  if (!VERSIONED.includes(params.platformName)) return new Map();
  platform()?.checkVersion();
  if (params.envVersion !== 'release') return versionsIn(params.codeVersion);
  // A released build doesn't count as under review, whatever the server said in `bring`.
  params.audit_state = 0;
  return versionsIn(params.versionNum);
}

/** Only a flat record of short texts counts; "0" and all else mean no versions. */
function versionsIn(text: string): BundleVersions {
  const versions = parseJson(text);
  const entries = versions && typeof versions === 'object' ? Object.entries(versions) : [];
  // One unusable entry discards the whole record: {"icon":"7","spine":8} gives no versions at all,
  // not just the one for "icon".
  const usable = entries.every(([, version]) => typeof version === 'string' && version.length <= 64);
  return new Map(usable ? (entries as [string, string][]) : []);
}
