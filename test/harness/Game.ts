import '@/foundation';
import '@/screens';
import type { Connection } from '@zone/Connection';
import { answer } from '@zone/lobby/answer';
import { SIGNING_KEY } from '@zone/lobby/signature';
import type { Player } from '@zone/Player';
import { Boot } from '@/core/start/Boot';
import { useHost } from '@/layer/host/currentHost';
import type { Host } from '@/layer/host/Host';
import { MemorySocket } from '@/layer/host/MemorySocket';
import { memoryHost } from '@/layer/host/memoryHost';
import { Random } from '@/layer/Random';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import type { MessageType } from '@/protocol/MessageType';
import { CampBattleCtrl } from '@/tournaments/CampBattle/CampBattleCtrl';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { startRichZone } from '../collection';
import { provideBuiltAssets } from './builtAssets';
import { loggedErrors } from './loggedErrors';
import { turnRound } from './turnRound';
import { User } from './User';

const MORNING = Date.UTC(2026, 2, 2, 2);
const SEED = 7;
const SERVER = 'http://zone';
const START_SECONDS = 1;
const ENTER_SECONDS = 1;
const ANNOUNCED_SECONDS = 3;
const RESULT_SECONDS = 2;
const GOOD_NEWS = ['ViewReward', 'VipLevelUpView', 'LevelUpView'];

/** The player stands in the game: the real client against a zone of its own, in this process and on one clock. */
export async function startGame(account?: string): Promise<Game> {
  const game = await openLogin(account);
  await game.enter();
  return game;
}

/** The login screen stands. Parts of the host replace those of a plain page. */
export async function openLogin(
  account = 'lin',
  params: object = {},
  parts: Partial<Host> = {},
): Promise<Game> {
  dropRun();
  Clock.gInst().set(MORNING);
  const game = new Game(account, params, parts);
  await game.reload();
  return game;
}

export class Game extends User {
  /** Error lines so far. A test takes out those that it expects; any that is left fails it. */
  readonly errors = loggedErrors();
  zone = startRichZone(() => Clock.gInst().now);
  /** The client's end of its latest connection; `cut()` breaks it. */
  line: MemorySocket | null = null;
  /** The zone's end of it. */
  #connection: Connection | null = null;
  /** While it is false, nothing answers. */
  reachable = true;

  readonly #host;

  constructor(account: string, params: object, parts: Partial<Host>) {
    super();
    this.#host = memoryHost({
      params: {
        uid: account,
        account,
        serverHttpUrl: `${SERVER}/servers`,
        webServer: SERVER,
        accountServer: SERVER,
        signingKey: SIGNING_KEY,
        ...params,
      },
      request: async (request) => {
        if (!this.reachable) throw new Error('The line is dead');
        return answer(this.zone, request);
      },
      openSocket: () => this.#connect(),
      reload: () => this.#start(),
      ...parts,
    });
  }

  /** Loads the page anew, up to the login screen; what it has stored and the zone stay. */
  async reload(): Promise<void> {
    this.#start();
    await this.wait(START_SECONDS);
  }

  #start(): void {
    const { now } = Clock.gInst();
    dropRun();
    Clock.gInst().set(now);
    Random.gInst().seed(SEED);
    useHost(this.#host);
    provideBuiltAssets();
    Boot.gInst().start();
  }

  /** The zone forgets everybody, and every line to it breaks. */
  restartZone(): void {
    this.zone = startRichZone(() => Clock.gInst().now);
    this.line?.cut();
  }

  /** From the login screen into the suggested zone. */
  async enter(): Promise<void> {
    await this.tap('LoginView.btnEnter');
    await this.wait(ENTER_SECONDS);
    // The evening's invitation would lie over whatever a test looks at.
    CampBattleCtrl.gInst().isFirstLogin = false;
  }

  /** The zone's side of who plays here. Others come as `TestClient.withRole(game.zone, '梅')`. */
  get player(): Player {
    const player = this.#connection?.player;
    if (!player) throw new Error('Nobody has logged in');
    return player;
  }

  /** From now on, until the line breaks, the zone's answers take so long. */
  delayAnswers(ms: number): void {
    if (this.line) this.line.delay = ms;
  }

  /** From now on, until the line breaks, the zone leaves out what servers needn't tell. */
  withhold(message: MessageType): void {
    const connection = this.#connection;
    if (!connection) return;
    const send = connection.send.bind(connection);
    connection.send = (other, values) => {
      if (other !== message) send(other, values);
    };
  }

  async open(id: number, data?: unknown): Promise<void> {
    if (!ViewMgr.open(id, data)) throw new Error(`Screen ${id} does not open`);
    await this.settle();
  }

  /** Lets a battle be announced, skips it, and waits for its result. */
  async skipBattle(): Promise<void> {
    await this.wait(ANNOUNCED_SECONDS);
    await this.tap('FightSkin.foot.skipBt');
    await this.wait(RESULT_SECONDS);
  }

  /** Taps away the rewards and the new levels that payments and claims have brought up. */
  async closeRewards(): Promise<void> {
    while (GOOD_NEWS.some((view) => this.sees(view))) await this.tapBeside();
  }

  #connect(): MemorySocket {
    if (!this.reachable) return MemorySocket.refused();
    const [client, server] = MemorySocket.pair();
    this.#connection = this.zone.connect(server);
    if (process.env.TURNED) turnRound(server);
    this.line = client;
    return client;
  }
}
