import { ClientConfig } from '@/conf/ClientConfig';
import { type Answers, Service } from '@/core/mvc';
import { NETWORK_LOST } from '@/core/mvc/scripts';
import { LoadingView, TipsView } from '@/core/ui';
import { clock, loader, phoneDate, phoneTime, reportFault } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ReconnectCmd } from '@/modules/login/commands';
import { Console } from '@/utils/Console';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';
import { AccountService } from './AccountService';
import { isMessage, type Message, readMessage, unpackList, unpackMessage } from './messages';
import { serverAddress } from './serverAddress';

const HEARTBEAT_EVERY = 5000;
const CHECK_EVERY = 1000;

/** How long a connection may take to open, and how long an open one may be silent. */
const OPENS_WITHIN = 10_000;
const SILENT_AT_MOST = 15_000;
/** Nothing was asked of the server while the game rested, so its silence means nothing yet. */
const ANSWERS_AFTER_REST = 5000;

/**
 * The game stands still while the player is away, and what the server goes on telling it piles up. Whoever stays away for longer
 * comes back by a new login, which tells all at once.
 */
const AWAY_AT_MOST = 5 * MINUTE;

const MAX_TRIES = 10;
const PAUSE_BETWEEN_TRIES = 1000;

/** For each step of a login. Heartbeats don't renew it, and a line that is silent altogether is found out first. */
const LOGIN_WITHIN = 20_000;
const LOGIN_FAILED = '登入失敗，請稍後再試！';

/** The player decides how to go on, and nothing reconnects by itself. */
const isUpToPlayer = () => GameData.isBeforeLogin() || GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_REFUSED);

declare module '@/core/mvc' {
  interface Answers {
    1: number; // the key that stands in every call
    2: Greeting | null; // the greeting
    3: ServerTime | null; // the server's clock was changed
    4: number; // answers a heartbeat with the server's time
    5: unknown; // goodbye, with a text where there is a reason
    10: [part: number, parts: number, text: string] | null;
    11: Uint8Array; // one packed message
    12: Uint8Array; // a packed list of messages
  }
  interface Notifications {
    ON_HIDE: undefined;
    ON_SHOW: undefined;
    SOCKET_CLOSE: undefined;
    SOCKET_ERROR: undefined;
    TIME_CHANGED: undefined;
    VERSION_INVALID: undefined;
  }
}

/** The one connection to the game server, and the way back when it is lost. */
export class NetService extends Service {
  /** A socket is on its way to being open. */
  private connecting = false;
  /** The next try comes after its pause. */
  private waiting = false;
  /** iOS: the heartbeat that goes out before the reconnect screen opens was sent. */
  private hbBeforeReconnect = false;
  /** When the heartbeats went out whose answers are on their way. */
  private beats: number[] = [];
  /** When the player left the game for something else, by a clock that goes on while the phone sleeps. Null: he is here. */
  private awaySince: number | null = null;
  /** The parts of a long text that are here. */
  private text = '';

  override onRegister() {
    super.onRegister();
    this.onRpc(1, this.setSyncKey);
    this.onRpc(2, this.setSyncHandshake);
    this.onRpc(3, this.setSyncTime);
    this.onRpc(4, this.setSyncHeartBeat);
    this.onRpc(5, this.setSyncSocketClose);
    this.onRpc(10, this.setSubMsg);
    this.onRpc(11, this.setBinaryMsg);
    this.onRpc(12, this.setBinaryListMsg);
    this.onNotify('ON_HIDE', this.onHide);
    this.onNotify('ON_SHOW', this.onShow);
    this.onNotify('REQUEST_REFUSED', ({ data: { text } }) => text && clock.callLater(null, this, this.catchUp));
    this.onNotify('PAYMENT_UNSURE', this.catchUp);
    clock.loop(null, HEARTBEAT_EVERY, this, this.heartBeat);
    clock.loop(null, CHECK_EVERY, this, this.checkSocketTimeOut);
  }

  /** Opens a new connection. The login that waits goes out once the server has greeted. */
  connect(): void {
    if (this.connecting) return;
    this.dropSocket();
    this.connecting = true;
    Service.key = -1;
    Service.submsg = 0;
    Service.nextTimeOut = phoneTime() + OPENS_WITHIN;
    const address = serverAddress();
    Console.info(`Connect: ${address}`);
    try {
      this.openSocket(new WebSocket(address));
    } catch (fault) {
      reportFault(fault, 'connect');
      // A server that can't be reached: the next check finds its time up.
      Service.nextTimeOut = phoneTime();
    }
  }

  /** Ends the connection for good: nothing is raised, and nothing reconnects. */
  close(): void {
    this.dropSocket();
    clock.clear(null, this, this.tryReconnect);
    this.waiting = false;
    Service.nextTimeOut = 0;
  }

  /** Loses the connection, as a bad network would. */
  disconnect(): void {
    if (Service.socket) this.lose();
  }

  /** Decides how a lost connection comes back. True when something was decided. */
  checkReconnect(): boolean {
    if (ClientConfig.recordData || this.connecting || this.waiting) return false;
    if (Service.nextTimeOut <= 0 || isUpToPlayer()) return false;
    if (GameData.tryReconnect >= MAX_TRIES) {
      this.openReconnect();
      this.close();
    } else if (ClientConfig.isZkIOS()) {
      this.tryReconnect();
      if (!this.hbBeforeReconnect) {
        this.hbBeforeReconnect = true;
        this.heartBeat();
        return false;
      }
      this.openReconnect();
    } else {
      this.waiting = GameData.tryReconnect > 0;
      if (this.waiting) clock.once(null, PAUSE_BETWEEN_TRIES, this, this.tryReconnect);
      else this.tryReconnect();
      this.openReconnect();
    }
    return true;
  }

  /** One more try to log in again. */
  tryReconnect(): void {
    this.waiting = false;
    GameData.tryReconnect++;
    this.getService(AccountService).doReconnect();
  }

  /** No more tries: the player reads what has happened and starts the next one himself. */
  giveUp(): void {
    this.close();
    GameData.tryReconnect = MAX_TRIES;
    this.openReconnect();
  }

  openReconnect(): void {
    LoadingView.hide();
    if (!GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_RECONNECT)) ReconnectCmd.start();
  }

  /** A step of the login has gone out. Without its answer the login has failed. */
  awaitLogin(): void {
    clock.once(null, LOGIN_WITHIN, this, this.onLoginUnanswered);
  }

  loginAnswered(): void {
    clock.clear(null, this, this.onLoginUnanswered);
  }

  heartBeat(): void {
    if (!Service.isConnected()) return;
    Service.socket!.send(JSON.stringify([Service.key]));
    Service.unconfirmed.push([]);
    this.beats.push(phoneTime());
  }

  checkSocketTimeOut(): void {
    if (!Service.isSocketTimeOut()) return;
    if (!Service.socket && !this.connecting) this.checkReconnect();
    else if (phoneTime() > Service.nextTimeOut) this.lose();
    else if (this.hbBeforeReconnect) this.openReconnect();
  }

  /** The messages of a binary list, in their order. Fails when a single one can't be read. */
  getBinaryList(buffer: Uint8Array): Message[] {
    return unpackList(buffer);
  }

  private openSocket(socket: WebSocket) {
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => this.onSocketOpen();
    socket.onclose = () => this.lose();
    socket.onerror = () => this.onSocketError();
    socket.onmessage = ({ data }) => this.onSocketMessage(data);
    Service.socket = socket;
  }

  /** Whatever the socket still says, and how it ends, concerns nobody any more. */
  private dropSocket() {
    const socket = Service.socket as WebSocket | null;
    Service.socket = null;
    Service.handshaken = this.connecting = false;
    this.text = '';
    this.beats = [];
    this.loginAnswered();
    Service.dropUnheard();
    if (!socket) return;
    socket.onopen = socket.onclose = socket.onerror = socket.onmessage = null;
    socket.close();
    Service.dropAllCalls();
  }

  private onSocketOpen() {
    this.connecting = false;
    Service.nextTimeOut = phoneTime() + SILENT_AT_MOST;
  }

  private onLoginUnanswered() {
    if (!this.getService(AccountService).loginUnanswered()) TipsView.showAlert(LOGIN_FAILED);
  }

  private onSocketError() {
    this.notify('SOCKET_ERROR');
    this.lose();
  }

  private onSocketMessage(data: string | ArrayBuffer) {
    if (this.isLongAway()) return this.lose();
    Service.nextTimeOut = phoneTime() + SILENT_AT_MOST;
    if (typeof data === 'string') this.receiveText(data);
    else if (data.byteLength < 4) this.lose();
    else Service.receive(new DataView(data).getInt32(0, true), new Uint8Array(data, 4));
  }

  /** One text that is no message harms nothing; what it says stays out of the log. */
  private receiveText(text: string) {
    let message: unknown;
    try {
      message = JSON.parse(text);
    } catch {
      // Told below.
    }
    if (isMessage(message)) Service.receive(...message);
    else Console.info('a text that is no message was dropped');
  }

  /** The connection is lost, by whichever sign that shows first: an error, its end, or its silence. */
  private lose() {
    const { inited, reconnect } = GameData;
    this.dropSocket();
    this.notify('SOCKET_CLOSE');
    if (isUpToPlayer()) {
      this.close();
      if (GameData.isBeforeLogin()) TipsView.showAlert(NETWORK_LOST);
    } else if ((inited || reconnect) && !ClientConfig.recordData) {
      Service.lost = true;
      // There a try can fail at once, and ten would be gone in a moment: the check each second makes the next one. It also does
      // when the player is back: a game that nobody sees would log in again each time that the server ends its silent line.
      if (!ClientConfig.isZkIOS() && this.awaySince === null) this.checkReconnect();
    } else {
      this.close();
      this.getService(ProfileService).setProfileLoginRefresh();
    }
  }

  /**
   * The server has refused something since it left a call unanswered, or the player is about to pay. It may have carried that call
   * out, and he taps on what is long done, or reads an old price: a new login tells. It waits until he has left the fight, which
   * goes on first, or the team, which might not outlast the connection.
   */
  private catchUp() {
    const { inited, fightData, teamPointData } = GameData;
    if (!inited || !Service.isBehind()) return;
    if (fightData.fight || teamPointData.team) clock.once(null, CHECK_EVERY, this, this.catchUp);
    else this.lose();
  }

  /** The server sees by the key that a call belongs to this connection. */
  private setSyncKey(key: number) {
    Service.key = key;
  }

  private setSyncHandshake(greeting: Greeting | null) {
    if (!setClock(greeting)) {
      reportFault(`the greeting tells no time: ${JSON.stringify(greeting)}`, 'connect');
      return this.lose();
    }
    // One that names no version is no news of an update.
    const version = String(greeting!.version || ClientConfig.version);
    if (version !== ClientConfig.version) {
      this.notify('VERSION_INVALID');
      this.close();
      this.getService(AccountService).switchVersion(version);
      return;
    }
    Service.handshaken = true;
    Service.takesMore = !!greeting!.moreArgs;
    Service.lost = this.hbBeforeReconnect = false;
    loader.tryAgain();
    this.getService(AccountService).acceptVersion();
    const login = Service.loginParam;
    Service.loginParam = null;
    if (!login) return;
    this.doRpc(...login);
    this.awaitLogin();
  }

  private setSyncTime(time: ServerTime | null) {
    if (setClock(time)) this.notify('TIME_CHANGED');
  }

  private setSyncHeartBeat(answer: number) {
    const time = Number(answer);
    if (Service.unconfirmed.length > 1) Service.unconfirmed.shift();
    const sentAt = this.beats.shift();
    if (sentAt !== undefined && time > 0) DateUtil.correct(time, phoneTime() - sentAt);
  }

  /** The server says goodbye, sometimes with a reason. The end of the socket follows. */
  private setSyncSocketClose(text: unknown) {
    if (typeof text === 'string') TipsView.showAlert(text);
  }

  private setSubMsg(parcel: Answers[10]) {
    const [part, parts, text] = parcel ?? [0, 0, ''];
    if (part !== Service.submsg + 1) return this.lose();
    this.text += text;
    Service.submsg = part % parts;
    if (part < parts) return;
    const whole = this.text;
    this.text = '';
    this.handOut(() => [readMessage(whole)]);
  }

  private setBinaryMsg(body: Uint8Array) {
    this.handOut(() => [unpackMessage(body)]);
  }

  private setBinaryListMsg(body: Uint8Array) {
    this.handOut(() => this.getBinaryList(body));
  }

  /** Hands out all messages, or none: what can't be read whole counts as a lost connection. */
  private handOut(read: () => Message[]) {
    const { socket } = Service;
    let messages: Message[];
    try {
      messages = read();
    } catch {
      Console.info('a message that could not be read ends the connection');
      return this.lose();
    }
    for (const message of messages) {
      // One of them may have ended the connection, and with it all that follow.
      if (Service.socket !== socket) return;
      Service.receive(...message);
    }
  }

  private isLongAway(): boolean {
    return GameData.inited && this.awaySince !== null && phoneDate() > this.awaySince + AWAY_AT_MOST;
  }

  private onHide() {
    this.awaySince = phoneDate();
  }

  /** The phone may have kept the news back until now. */
  private onShow() {
    const wasLongAway = this.isLongAway();
    this.awaySince = null;
    if (!Service.socket) this.checkSocketTimeOut();
    if (!Service.isConnected()) return;
    if (wasLongAway) return this.lose();
    Service.nextTimeOut = phoneTime() + ANSWERS_AFTER_REST;
    Service.doubted = Service.unconfirmed.at(-1)!;
    this.heartBeat();
  }
}

interface ServerTime {
  time: number;
  /** ms east of UTC; a server there may leave it out. */
  offset?: number;
}

interface Greeting extends ServerTime {
  /** The game version that the server runs. */
  version: string;
  /** The server has learned the arguments that calls got later. */
  moreArgs?: boolean;
}

/** Some servers tell numbers as text. */
function setClock(server: ServerTime | null): boolean {
  const [time, offset] = [Number(server?.time), Number(server?.offset ?? 0)];
  if (!time || !Number.isFinite(time + offset)) return false;
  DateUtil.init(phoneTime(), time, offset);
  return true;
}
