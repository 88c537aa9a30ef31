/*
 * Drives NetService through a fake WebSocket whose server side is played by the test, from the
 * address and the greeting to lost lines, unanswered calls, packed messages and refused logins.
 * Most checks count the sockets made, because a new socket is how a reconnect or a new login
 * shows. Time moves only when a test moves it: the Date is faked and the game's own clock is
 * advanced by hand. The socket list and the configuration are shared, so they are set up anew
 * before each test.
 */
import { strToU8, zlibSync } from 'fflate';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { RecordingSocket, testGame } from '@/core/mvc/testing';
import { clock, runCallback, setFaultSink } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { MailService } from '@/model/service/common/mail/MailService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { AccountService } from './AccountService';
import { NetService } from './NetService';

/** A socket whose server is the test. */
class TestSocket extends RecordingSocket {
  /**
   * In the order they were made. Tests empty or replace the list to count only the sockets that
   * come after a certain moment.
   */
  static all: TestSocket[] = [];
  /**
   * 0 is CONNECTING in the WebSocket standard; greet() turns it to 1, OPEN.
   */
  override readyState = 0;
  onopen: any = null;
  onclose: any = null;
  onerror: any = null;
  onmessage: any = null;
  readonly madeAt = Date.now();

  constructor(readonly address: string) {
    super();
    TestSocket.all.push(this);
  }

  /**
   * Sends each message as a text of its own. The handler may be null by now, as the service takes
   * it off a socket it has given up.
   */
  say(...messages: any[][]): void {
    for (const message of messages) this.onmessage?.({ data: JSON.stringify(message) });
  }

  /**
   * Opens the line, hands over the key 77 and then the greeting with time and version. The login
   * goes out only after that, so a test that needs a standing connection calls this first.
   */
  greet(version = ClientConfig.version): void {
    this.readyState = 1;
    this.onopen?.();
    this.say([1, 77], [2, { time: Date.now(), offset: 0, version }]);
  }

  /**
   * Fires both events for one loss. The error handler may already take off the close handler,
   * hence the optional calls.
   */
  fail(): void {
    this.onerror?.();
    this.onclose?.();
  }
}

const net = () => Facade.getService(NetService);
const last = () => TestSocket.all.at(-1)!;

/** Lets time pass for the timers and the device's clock alike. */
function pass(ms: number): void {
  // Goes in steps of 100 ms so that timers see the Date grow gradually, as in play. A rest is
  // rounded up: 250 makes three steps and passes 300 ms.
  for (let rest = ms; rest > 0; rest -= 100) {
    vi.setSystemTime(Date.now() + 100);
    clock.advance(100);
  }
}

/** Somebody in play whose connection stands. */
function play(loginType = 'kvt_android') {
  ClientConfig.loginType = loginType;
  const game = testGame(NetService, AccountService, ProfileService);
  // Marks the player as in play. A loss is then followed by new tries; without it the player is
  // asked instead.
  GameData.inited = true;
  Facade.getService(AccountService).loginPlatform();
  last().greet();
  // Drops what the login itself has announced, so tests see only the notices that follow.
  game.notices.length = 0;
  return game;
}

beforeEach(() => {
  // Only Date is faked. The game's timers run on clock, which pass() advances together with it.
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.stubGlobal('WebSocket', TestSocket);
  TestSocket.all = [];
  Object.assign(ClientConfig, { version: '1.0.0', userInfo: { uid: 'u' }, extra: { sid: '1' }, host: 'a.b.c' });
});

afterEach(() => {
  Facade.reset();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  Object.assign(ClientConfig, { userInfo: null, extra: {}, loginType: '', ssl: true, debug: false });
});

// The port follows ssl: 9000 with it, 8000 without. For zk_wx outside debug, the first part of the
// host moves into the path: a.b.c becomes agent.b.c/a/9000.
it.each([
  ['zk_wx', true, false, 'wss://agent.b.c/a/9000'],
  ['zk_wx', true, true, 'wss://a.b.c:9000'],
  ['kvt_android', true, false, 'wss://a.b.c:9000'],
  ['kvt_android', false, false, 'ws://a.b.c:8000'],
])('finds the server from %s (ssl %s, debug %s)', (loginType, ssl, debug, address) => {
  testGame(NetService);
  Object.assign(ClientConfig, { loginType, ssl, debug, port: 8000, sslPort: 9000 });
  net().connect();
  // A second call while the first socket is still connecting must not make another one.
  net().connect();
  expect(TestSocket.all.map((socket) => socket.address)).toEqual([address]);
});

it('sends the login once, after the greeting', () => {
  play();
  last().say([2, { time: Date.now(), version: '1.0.0' }]);
  expect(last().calls).toEqual([['accountRO', 'loginPlatform', { uid: 'u' }, { sid: '1' }]]);
  expect([Service.key, Service.loginParam]).toEqual([77, null]);
});

// Date stands still here, so the time can be compared exactly. The offset of 3600000 must not
// shift it.
it.each([
  ['tells numbers as text', { time: '1800000000000', offset: '3600000', version: '1.0.0' }],
  ['names no version', { time: 1_800_000_000_000 }],
])('logs in to a server whose greeting %s', (_, greeting) => {
  play();
  last().say([2, greeting]);
  expect([Service.isConnected(), DateUtil.now()]).toEqual([true, 1_800_000_000_000]);
});

it('names a greeting that can’t be one, which looks like a lost line to the player', () => {
  const faults: unknown[] = [];
  const sink = setFaultSink((fault) => faults.push(fault));
  // Puts the sink back even if an expectation fails.
  onTestFinished(() => void setFaultSink(sink));
  play();
  last().say([2, { time: 'noon' }]);
  expect([faults, Service.isConnected()]).toEqual([['the greeting tells no time: {"time":"noon"}'], false]);
});

it('follows the clock of the server with each heartbeat', () => {
  play();
  const anHourOn = Date.now() + 3_600_000;
  net().heartBeat();
  last().say([4, anHourOn]);
  expect(DateUtil.now()).toBe(anHourOn);
});

describe('a lost connection', () => {
  // The numbers are the seconds after the loss at which each try starts: at once on kvt_android,
  // after one second on zk_ios, then one second apart.
  it.each([
    ['kvt_android', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]],
    ['zk_ios', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ])('is tried ten times on %s, then the player decides', (loginType, seconds) => {
    const game = play(loginType);
    const lostAt = Date.now();
    TestSocket.all = [];
    const failAll = (ms: number) => {
      for (let rest = ms; rest > 0; rest -= 100) {
        // A failed try may make the next socket at once, so this repeats until the newest one has
        // no handlers left. The list can also be empty while the first try is still awaited.
        while (last()?.onerror) last().fail();
        pass(100);
      }
    };
    net().disconnect();
    // A minute is far longer than ten tries take, so an eleventh would show.
    failAll(60_000);
    const tries = TestSocket.all.map((socket) => Math.round((socket.madeAt - lostAt) / 1000));
    expect(tries).toEqual(seconds);
    expect(GameData.tryReconnect).toBe(10);
    expect(game.opened).toContainEqual(['ReconnectCmd']);

    TestSocket.all = [];
    Facade.getService(AccountService).doReconnect();
    // With the counter back at 1, a new round again stops at ten sockets.
    GameData.tryReconnect = 1;
    failAll(60_000);
    expect(TestSocket.all.length).toBe(10);
  });

  it('counts once, frees the buttons that wait, and hears nothing of the old socket', () => {
    const game = play();
    const old = last();
    net().rpc('mailRO', 'attach', [1]);
    old.fail();
    // The order matters: waiting buttons are freed before the close is announced.
    expect(game.notices.map(([name]) => name)).toEqual(['SOCKET_ERROR', 'REQUEST_REFUSED', 'SOCKET_CLOSE']);
    expect([TestSocket.all.length, GameData.tryReconnect, old.onmessage]).toEqual([2, 1, null]);
    last().greet();
    // The new line carries a single call, so the attach from the old one is not sent again beside
    // the login.
    expect(last().calls.length).toBe(1);
  });

  it('frees each button once that waits for an answer, also when the server has seen its call', () => {
    const game = play();
    net().rpcOnce('mailRO', 'attach', [1]);
    net().heartBeat();
    // The answer to the heartbeat comes between the two calls: the server has seen attach, but not
    // read. Both are freed, the unseen one first.
    last().say([4, 0]);
    net().rpcOnce('mailRO', 'read', [2]);
    last().fail();
    const freed = game.notices.flatMap(([name, data]) => (name === 'REQUEST_REFUSED' ? [(data as any).method] : []));
    expect(freed).toEqual(['read', 'attach']);
  });

  // The seconds are the limit for each stage. Half a second before it there are still two sockets,
  // one from play() and one from doReconnect(); 1.5 seconds after it there is a third.
  it.each([
    ['that never opens', 10, () => {}],
    ['that opens and greets nobody', 15, () => last().onopen()],
    ['that falls silent', 15, () => last().greet()],
  ])('is one %s', (_, seconds, begin) => {
    play();
    net().close();
    Facade.getService(AccountService).doReconnect();
    begin();
    pass(seconds * 1000 - 500);
    expect(TestSocket.all.length).toBe(2);
    pass(2000);
    expect(TestSocket.all.length).toBe(3);
  });

  it('is one to an address that no browser takes', () => {
    const sink = setFaultSink(() => {});
    play();
    // Constructing null throws, so this try fails without any socket and must still lead to the
    // next one.
    vi.stubGlobal('WebSocket', null);
    Facade.getService(AccountService).doReconnect();
    vi.stubGlobal('WebSocket', TestSocket);
    pass(2000);
    setFaultSink(sink);
    expect(TestSocket.all.length).toBe(2);
  });

  it('is not one that was silent while the game rested', () => {
    play();
    // Moves the Date but not the game's timers, as when a device sleeps. That minute must not be
    // taken for silence of the server.
    vi.setSystemTime(Date.now() + 60_000);
    Facade.notify('ON_SHOW');
    pass(3000);
    expect(TestSocket.all.length).toBe(1);
    last().say([4, 0]);
    pass(8000);
    expect(TestSocket.all.length).toBe(1);
  });

  // While the game is hidden, a loss starts no new try. In the second row the line itself still
  // works, but after ten minutes away a message ends it.
  it.each([
    ['the server ends it', 60_000, () => last().fail()],
    ['news still comes after many minutes', 600_000, () => last().say([4, 0])],
  ])('comes back only with a player who is away when %s', (_, ms, happens) => {
    play();
    Facade.notify('ON_HIDE');
    vi.setSystemTime(Date.now() + ms);
    happens();
    expect([Service.isConnected(), TestSocket.all.length]).toEqual([false, 1]);
    Facade.notify('ON_SHOW');
    pass(1000);
    expect(TestSocket.all.length).toBe(2);
  });

  it('before play asks the player, who can log in again', () => {
    const game = play();
    // Before play there is no try of its own, even after a minute; only the alert's yesHandler
    // makes the second socket.
    GameData.inited = false;
    last().fail();
    pass(60_000);
    expect(TestSocket.all.length).toBe(1);
    const [[alert]] = game.shown('AlertView.alert');
    alert.yesHandler();
    expect(TestSocket.all.length).toBe(2);
  });

  it('leaves a replay alone', () => {
    play();
    ClientConfig.recordData = '1';
    last().fail();
    Facade.getService(AccountService).doReconnect();
    pass(60_000);
    ClientConfig.recordData = null;
    expect(TestSocket.all.length).toBe(1);
  });
});

describe('a call without an answer, while the line stands', () => {
  // Leaves a call open for 16 seconds while heartbeats are answered every 4, so the call grows old
  // but the line doesn't count as silent.
  const ask = (service: Service = net(), remote = 'innRO') => {
    service.rpcOnce(remote, 'professionBattle', [2, 3, 201]);
    for (let i = 0; i < 4; i++) {
      pass(4000);
      last().say([4, 0]);
    }
  };
  const step = (service: Service = net(), remote = 'innRO') => {
    service.rpcStep(remote, 'professionBattle', [2, 3, 201]);
    pass(200);
  };
  /** Its remote object has a method of the same name. */
  const other = () => Facade.getService(MailService);
  // Only a refusal with a text counts as one here; the row with an empty text expects no login.
  const refuse = (text = '店員已經滿啦！') => {
    Facade.notify('REQUEST_REFUSED', { object: 'innRO', method: 'professionBattle', text });
    pass(100);
  };

  // The number is how many new logins follow, each seen as one socket beyond the first.
  it.each<[string, logins: number, () => void]>([
    ['logs in anew once the server refuses something', 1, refuse],
    ['waits for a refusal', 0, () => refuse('')],
    [
      'is forgotten when the answer is only late',
      0,
      () => {
        net().answered('professionBattle');
        refuse();
      },
    ],
    [
      'still counts when the same has gone well since',
      1,
      () => {
        // Two calls but one answer: the older call stays lost.
        net().rpcOnce('innRO', 'professionBattle', [2, 3, 201]);
        net().answered('professionBattle');
        refuse();
      },
    ],
    [
      'lets a fight end first',
      1,
      () => {
        // During a fight the new login is put off; it comes within a second after the fight is
        // gone.
        GameData.fightData.fight = new FightRecord();
        refuse();
        expect(TestSocket.all.length).toBe(1);
        GameData.fightData.fight = null;
        pass(1000);
      },
    ],
    ['logs in anew before the next step that takes goods', 1, () => step()],
    [
      'still counts when another object has answered a method of that name late',
      1,
      () => {
        // Calls are told apart by their remote object too, so this answer must not settle the one
        // to innRO.
        other().answered('professionBattle');
        step();
      },
    ],
    [
      'counts again for another object',
      2,
      () => {
        step();
        last().greet();
        GameData.inited = true;
        ask(other(), 'mailRO');
        step(other(), 'mailRO');
        pass(1000);
      },
    ],
    [
      'holds up steps three times where the server never answers them',
      3,
      () => {
        // In each round the step is held back, so isAsked stays false, and a new login follows.
        // After three such rounds the fourth step goes through and adds no login, which keeps a
        // server that never answers from blocking the player for good.
        for (let lost = 1; lost <= 3; lost++) {
          step();
          expect(net().isAsked('professionBattle', 2)).toBe(false);
          pass(1000);
          last().greet();
          GameData.inited = true;
          ask();
        }
        step();
        expect(net().isAsked('professionBattle', 2)).toBe(true);
      },
    ],
  ])('%s', (_, logins, then) => {
    play();
    ask();
    then();
    expect(TestSocket.all.length).toBe(1 + logins);
  });
});

describe('many messages in one', () => {
  // A record is JSON packed with zlib; a list packs its records once more as a whole.
  const pack = (value: unknown) => zlibSync(strToU8(JSON.stringify(value)));
  /** A list as the server sends it; a length of its own makes a record that is none. */
  function list(records: Uint8Array[], wrongLength?: number) {
    const body = records.flatMap((record, i) => {
      const length = new Uint8Array(4);
      // Each record is preceded by its length as a signed 32-bit number, little-endian. A wrong
      // length goes to the third record only, so two good ones stand before it.
      new DataView(length.buffer).setInt32(0, i === 2 && wrongLength ? wrongLength : record.length, true);
      return [...length, ...record];
    });
    return frame(12, zlibSync(new Uint8Array(body)));
  }
  const frame = (code: number, body: Uint8Array) => new Uint8Array([code, 0, 0, 0, ...body]).buffer;
  // Each record sets the weather, so 5 shows that the list was taken to its end in order, and 0
  // that not even the first two records were applied.
  const weathers = [1, 2, 3, 4, 5].map((weather) => pack([105, weather]));

  // null stands for data that must be refused whole: the weather stays 0 and the line is replaced,
  // which makes a second socket.
  it.each([
    ['a list', () => list(weathers), 5],
    ['an empty list', () => list([]), 0],
    ['one that is large', () => frame(11, pack([105, 7])), 7],
    ['a list with a broken record', () => list(weathers.with(2, new Uint8Array([1, 2, 3]))), null],
    ['a list with a length below 0', () => list(weathers, -4), null],
    ['a list with a length beyond its end', () => list(weathers, 9999), null],
    ['a list with something that is no message', () => list(weathers.with(2, pack({ a: 1 }))), null],
    ['half a large one', () => frame(11, pack([105, 7]).slice(0, -8)), null],
    ['hardly anything', () => new ArrayBuffer(2), null],
  ])('takes %s whole or not at all', (_, data, weather) => {
    play();
    last().onmessage({ data: data() });
    expect(GameData.globalInfo.weather).toBe(weather ?? 0);
    expect(TestSocket.all.length).toBe(weather === null ? 2 : 1);
  });

  it('puts a long text together from its parts', () => {
    const game = play();
    const text = JSON.stringify([1013, '秤無咎']);
    // A part holds its number from 1, the count of parts and its text. The first carries "[1013",
    // the second the rest.
    last().say([10, [1, 2, text.slice(0, 5)]], [10, [2, 2, text.slice(5)]]);
    expect(game.notices).toEqual([['PROFILE_RANDOM_NAME', '秤無咎']]);
    // A last part without its first can't be put together, so the line is given up.
    last().say([10, [2, 2, 'late']]);
    expect(TestSocket.all.length).toBe(2);
  });

  it('drops a text that is no message, and keeps it out of the log', () => {
    const log = vi.spyOn(console, 'info').mockImplementation(() => {});
    play();
    last().onmessage({ data: 'secret' });
    // Valid JSON, but no list. Unlike broken binary data, neither text costs the connection.
    last().onmessage({ data: '{"secret":1}' });
    expect(TestSocket.all.length).toBe(1);
    expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  });
});

// The codes are grouped by what follows from them, which also depends on where the player is when
// the login is refused.
describe('a refused login', () => {
  const codes = [998, 1006, 1007, 993, 994, 995, 999, 1010, 1004];
  const finalCodes = [1005, 1018, 1000, 990];
  const staleCodes = [1001, 1002, 1003];
  const atServers = () => GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_SERVER);
  // Loses the line in play and greets on the next socket, so the refusal answers a login that was
  // meant to bring the player back.
  const afterLoss = () => {
    GameData.inited = true;
    last().fail();
    last().greet();
  };

  it.each<[string, number[], () => void, opened: string[], alerts: number]>([
    ['from the server screen leaves it open', [...codes, ...finalCodes], atServers, [], 0],
    [
      'of a player who went straight in opens it',
      [...codes, ...finalCodes, ...staleCodes],
      () => {
        ClientConfig.platform_id = 1;
        GameData.serverData.setServerList({}, 1);
      },
      ['ServerInfoCmd'],
      0,
    ],
    ['after a loss leaves the next try to the player', codes, afterLoss, ['ReconnectCmd', 'ReconnectCmd'], 0],
    ['after a loss ends the play of an account that must not come back', finalCodes, afterLoss, ['ReconnectCmd'], 1],
    ['ends the play of an account that is thrown out', finalCodes, () => void (GameData.inited = true), [], 1],
    ['offers a new login where that of the publisher counts no more', staleCodes, atServers, [], 1],
    ['offers it after a loss', staleCodes, afterLoss, ['ReconnectCmd', 'ReconnectCmd'], 1],
    [
      'leaves it to him to type another password where there is no publisher',
      [1002],
      () => {
        atServers();
        ClientConfig.userInfo = null;
      },
      [],
      0,
    ],
  ])('%s', (_, refusals, situation, opened, alerts) => {
    const reload = vi.spyOn(SDKManager, 'reload').mockImplementation(() => {});
    for (const code of refusals) {
      const game = play();
      GameData.inited = false;
      situation();
      // Keeps only the current socket, so a count of 1 after a minute proves that the refusal
      // started no try of its own.
      TestSocket.all = [last()];
      last().say([code]);
      last().onclose?.();
      pass(60_000);
      expect([code, TestSocket.all.length]).toEqual([code, 1]);
      expect([code, ...game.opened.map(([command]) => command)]).toEqual([code, ...opened]);
      // The player is told exactly once: by a passing tip, or by an alert whose yesHandler reloads
      // the game.
      expect(game.shown('TipsView.showAlert').length).toBe(1 - alerts);
      reload.mockClear();
      for (const [{ yesHandler }] of game.shown('AlertView.alert')) runCallback(yesHandler);
      expect(reload).toHaveBeenCalledTimes(alerts);
    }
  });
});
