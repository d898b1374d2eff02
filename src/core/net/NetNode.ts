import { type RequestChannel, Requests, SendResult } from '@/core/ctrl/Requests';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Renewal } from '@/core/server/Renewal';
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { Clock, type Timer } from '@/layer/time/Clock';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { messageOf } from '@/protocol/catalogue';
import { unframe } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { askForLogin, login, showReconnecting } from './connectionLost';
import { loggedAddress } from './http/loggedAddress';
import { NetGameTips } from './NetGameTips';
import { addressOf, type ConnectOptions, WebSock } from './WebSock';

export enum NetNodeState {
  Closed,
  Connecting,
  Checking,
  Working,
}

const STATE_NAMES = ['已关闭', '连接中', '验证中', '可传输数据'];
/** Silence of the server that counts as a loss. */
const RECEIVE_LIMIT_MS = 6_000_000;
/** A connection that hasn't opened by then never will. */
const OPENING_LIMIT_MS = 15_000;
const RECONNECT_AFTER_MS = 8000;
/** An outage longer than this ends at the login screen. */
const OUTAGE_LIMIT_MS = 60_000;
const HEARTBEAT_SECONDS = 2;
/** After so many heartbeats without any word of the server the line is dead, though nobody has closed it. */
const MOST_UNHEARD = 20;

/** The connection to the zone: queues, heartbeat, and the way back after a loss. */
export class NetNode implements RequestChannel {
  /** Whether a closed socket is a loss, not what a requested close or a kick leads to. */
  isDisconnect = true;
  /** When the zone has last told something, more than that the line stands. */
  heardAt = 0;

  #state = NetNodeState.Closed;
  #socket = new WebSock();
  #tips = new NetGameTips();
  #started: ConnectOptions | null = null;
  #attempts = 0;
  /** The next connection logs in again instead of sending what waits. */
  #logsInAgain = false;
  #requests: [id: number, fields?: object][] = [];
  #offlineSince: number | null = null;
  #heartbeat: ScheduleEntry | undefined;
  /** Heartbeats since the latest message. */
  #unheard = 0;
  #opening: Timer | null = null;
  #silence: Timer | null = null;
  #retry: Timer | null = null;

  constructor() {
    console.warn('网络初始化');
    this.#socket.onConnected = () => this.#onConnected();
    this.#socket.onMessage = (frame) => this.#onMessage(frame);
    this.#socket.onError = () => console.warn('网络错误onError');
    this.#socket.onClosed = () => this.#onClosed();
  }

  getIsConnected(): boolean {
    return this.#state !== NetNodeState.Closed;
  }

  /** The line stands. */
  get isWorking(): boolean {
    return this.#state === NetNodeState.Working;
  }

  /** A lost line is being restored. */
  get isReturning(): boolean {
    return this.#logsInAgain && Requests.gInst().isLost;
  }

  connect(options: ConnectOptions): boolean {
    if (this.#state !== NetNodeState.Closed) {
      console.warn('当前网络状态:', STATE_NAMES[this.#state]);
      return false;
    }
    this.#state = NetNodeState.Connecting;
    console.log('请求连接服务器：', loggedAddress(addressOf(options)));
    if (!this.#socket.connect(options)) {
      this.#tips.connectTips(false);
      return false;
    }
    this.#opening = Clock.gInst().after(OPENING_LIMIT_MS, () => this.#socket.close());
    this.#started = options;
    return true;
  }

  send(id: number, fields?: object, force = false): SendResult {
    if (force || this.#state === NetNodeState.Working) return this.#socket.send(id, fields);
    const name = STATE_NAMES[this.#state];
    if (this.#state === NetNodeState.Closed) {
      console.error(`当前状态为【${name}】,请求错误`);
      return SendResult.Dropped;
    }
    this.#requests.push([id, fields]);
    console.warn(`当前状态为【${name}】,繁忙并缓冲发送数据`);
    return SendResult.Queued;
  }

  /** A requested close: neither a reconnection nor a dialog follows. */
  close(): void {
    this.#cancelTimers();
    this.#requests = [];
    Requests.gInst().abandon();
    this.#tips.connectTips(false);
    this.#tips.reconnectTips(false);
    this.#tips.requestTips(false);
    this.#logsInAgain = false;
    this.#socket.drop();
  }

  closeSocket(code: number, reason: string): void {
    this.#socket.close(code, reason);
  }

  rejectReconnect(): void {
    this.isDisconnect = false;
    this.#attempts = 0;
    this.#cancelTimers();
    this.#state = NetNodeState.Closed;
    this.#logsInAgain = false;
    console.log('被挤下线，拒绝重连，改变网络状态');
  }

  #onConnected(): void {
    console.warn('网络已连接');
    Clock.gInst().cancel(this.#opening);
    this.#offlineSince = null;
    this.#attempts = this.#started?.autoReconnect ?? 0;
    this.#state = NetNodeState.Working;
    if (this.#logsInAgain) {
      // What was asked while it opened never goes out.
      Requests.gInst().forget();
      login();
    } else this.#sendWaiting();
    console.warn(`网络已连接当前状态为【${STATE_NAMES[this.#state]}】`);
    // The zone may say nothing before a login, which has a limit of its own.
    this.#unheard = Number.NEGATIVE_INFINITY;
    this.#heartbeat ??= SchedulerManager.gInst().schedule(() => this.#beat(), HEARTBEAT_SECONDS);
  }

  #beat(): void {
    if (this.#unheard++ < MOST_UNHEARD) GlobalCtrl.gInst().CG_Global_getServerTime_251();
    else this.#socket.drop();
  }

  #sendWaiting(): void {
    console.warn('连接验证成功，进入工作状态');
    this.#tips.connectTips(false);
    this.#tips.reconnectTips(false);
    if (this.#requests.length) console.warn(`请求【${this.#requests.length}】个待发送的信息`);
    for (const [id, fields] of this.#requests.splice(0)) this.#socket.send(id, fields);
  }

  #onMessage(frame: Uint8Array): void {
    const { id, body } = unframe(frame);
    this.#awaitNext(id);
    if (id !== NProtoNum.SC_252) {
      this.heardAt = Clock.gInst().now;
      CommonUtils.print({ title: '收到协议', stringFormat: String(id) });
    }
    const message = decode(id, body);
    if (!message) return;
    if (LoginParams.gInst().isOpenPro) {
      CommonUtils.print({ title: 'onMessage 协议', stringFormat: String(id), arg: message });
    }
    // It is no answer to what it leads to.
    Requests.gInst().receive(id);
    Requests.gInst().follow(message, () => GameWorld.control.notify(id, message));
    Renewal.gInst().hearMessage(id);
  }

  #awaitNext(id: number): void {
    // Who answers no heartbeat may be silent for longer.
    if (id === NProtoNum.SC_252 || this.#unheard >= 0) this.#unheard = 0;
    const clock = Clock.gInst();
    clock.cancel(this.#silence);
    this.#silence = clock.after(RECEIVE_LIMIT_MS, () => {
      console.warn('接收消息定时器关闭网络连接');
      this.#socket.drop();
    });
  }

  #onClosed(): void {
    console.warn('网络关闭onClosed');
    this.#cancelTimers();
    SchedulerManager.gInst().unschedule(this.#heartbeat);
    this.#heartbeat = undefined;
    this.#state = NetNodeState.Closed;
    Requests.gInst().forget();
    if (!this.isDisconnect) {
      console.warn('断开连接');
      return;
    }
    this.#logsInAgain = false;
    if (!LoginParams.gInst().isEnterGame || !this.#isShortOutage()) askForLogin('网络已断开,请重新登录');
    else if (this.#attempts) this.#retryLater();
    else this.#giveUp();
  }

  /** No frames pass in the background: only what the player sees of an outage counts. */
  #isShortOutage(): boolean {
    const { running } = Clock.gInst();
    this.#offlineSince ??= running;
    return running - this.#offlineSince < OUTAGE_LIMIT_MS;
  }

  #retryLater(): void {
    showReconnecting();
    this.#logsInAgain = true;
    this.#tips.reconnectTips(true);
    const { running } = Clock.gInst();
    this.#retry = Clock.gInst().after(RECONNECT_AFTER_MS, () => {
      if (Clock.gInst().running > running) this.#attempts--;
      if (this.#started) this.connect(this.#started);
      console.warn('自动重连剩余次数:', this.#attempts);
    });
  }

  #giveUp(): void {
    console.warn('自动重连失败了', this.#attempts);
    this.rejectReconnect();
    askForLogin('重连失败,返回主界面?');
  }

  #cancelTimers(): void {
    const clock = Clock.gInst();
    for (const timer of [this.#opening, this.#silence, this.#retry]) clock.cancel(timer);
  }
}

/** Nothing for a message that does not decode: its handlers read fields without asking. */
function decode(id: number, body: Uint8Array): object | undefined {
  try {
    return messageOf('SC', id).decode(body);
  } catch (error) {
    console.error('协议解析错误', id, error);
    return undefined;
  }
}
