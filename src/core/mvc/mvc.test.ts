/*
 * Runs services, mediators and screen parts against a test game and checks what they send, hear
 * and report. Each test calls testGame before it touches Facade or Service, feeds in answers or
 * notifications, and then compares the recorded calls, notices or hooks with the exact list
 * expected, so order and repetition count as much as content. Facade and Service are used as
 * shared static state, and time passes only through clock.advance, save where one test also polls
 * for promises to settle.
 */
import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { clock, EventNode, loader, Sprite, setFaultSink } from '@/engine';
import { Facade, Mediator, ScreenPart, Service } from '.';
import { NotHere } from './scripts';
import { RecordingSocket, testGame } from './testing';

const post = new EventNode();

/**
 * Logs what reaches it: `read` takes the payloads of answers, `hooks` the order of its life cycle
 * and of the events it hears.
 */
class Letters extends Service {
  read: unknown[] = [];
  hooks: string[] = [];
  override onRegister() {
    super.onRegister();
    // Bound first and then replaced by the next line. If both handlers stayed, 'replaced' would
    // turn up in `read`.
    this.onRpc(1714, () => this.read.push('replaced'));
    this.onRpc(1714, this.setDeleted);
    this.onNotify('MAIL_DELETE_SUCC', () => this.hooks.push('deleted'));
    this.onRpc(1712, () => {
      throw new Error('broken');
    });
  }
  override onInitialize() {
    this.hooks.push('on');
    // Nothing in this class takes the binding off again. A COME fired after the reset must still
    // find it gone.
    post.on('COME', this, () => this.hooks.push('come'));
  }
  override onUninitialize() {
    super.onUninitialize();
    this.hooks.push('off');
  }
  /**
   * Handed to onRpc as a bare method, so it works only because the service is made its `this` when
   * the answer comes.
   */
  setDeleted(ids: number[]) {
    this.read.push(ids);
    this.notify('MAIL_DELETE_SUCC', ids);
  }
}

/**
 * Stands before Letters in the login test, so its failure must not keep the next service from
 * being initialised.
 */
class Broken extends Service {
  override onInitialize() {
    throw new Error('broken');
  }
}

/**
 * setFaultSink returns the sink it replaces. That one is put back after each test, so a test's own
 * sink doesn't reach the next.
 */
const sink = setFaultSink(() => {});
afterEach(() => setFaultSink(sink));

it('brings an answer to the one handler of its code, and survives a handler that fails', () => {
  const faults: string[] = [];
  setFaultSink((_, place) => faults.push(place));
  const game = testGame(Letters);
  game.answer(1712);
  game.answer(1714, [1]);
  expect(Facade.getService(Letters).read).toEqual([[1]]);
  expect(game.notices).toEqual([['MAIL_DELETE_SUCC', [1]]]);
  expect(faults).toEqual(['answer 1712']);
  expect(Service.receive(9, null)).toBe(false);
});

it('takes a null within an answer for something that was left out', () => {
  const lists: unknown[] = [];
  const game = testGame(Letters);
  // A default in destructuring steps in for undefined only, so the null must be gone before the
  // handler runs. The 0 has to survive, which rules out dropping everything falsy.
  Facade.getService(Letters).onRpc(51601, ({ clanList = [], totalCount }) => void lists.push(clanList, totalCount));
  game.answer(51601, { clanList: null, totalCount: 0 });
  expect(lists).toEqual([[], 0]);
});

it('keeps what comes for services that are not here yet, of an older connection only what is told once', () => {
  testGame();
  Service.keepUnheard(90202);
  const paid = { code: 1, msg: '儲值成功' };
  Service.receive(90202, paid);
  Service.receive(1714, [1]);
  // Of the two answers kept so far, `paid` stays because its code was named above, and [1] goes.
  // [2] and [3] come later and are kept as well.
  Service.dropUnheard();
  Service.receive(1714, [2]);
  Service.receive(1714, [3]);
  const letters = Facade.getService(Letters);
  letters.onRpc(90202, (result) => letters.read.push(result));
  Service.deliverKept();
  // The second delivery must find nothing left, or each entry would be read twice.
  Service.deliverKept();
  expect(letters.read).toEqual([paid, [2], [3]]);
});

it('handles an answer whose handler lacks a file when that is here, and in their order what the service hears meanwhile', async () => {
  testGame();
  const { importModule } = loader;
  onTestFinished(() => void (loader.importModule = importModule));
  // The first five imports fail and bring this to 0. The sixth succeeds and leaves -1, and only
  // then does the handler below stop throwing.
  let failures = 5;
  loader.importModule = async () => {
    if (failures-- > 0) throw new Error('no line');
    // Asks for delivery before the promise of this import settles, a moment at which 1714 could
    // overtake the waiting 1711.
    Service.deliverKept();
  };
  Service.keepUnheard();
  const letters = Facade.getService(Letters);
  letters.onRpc(1711, (list) => {
    if (failures >= 0) throw new NotHere();
    letters.read.push(list);
  });
  Service.receive(1711, [{ id: 1 }]);
  Service.receive(1714, [1]);
  expect(letters.read).toEqual([]);
  // Polling gives the promises time to settle, and each round moves the game clock on for whatever
  // waits by it.
  await vi.waitFor(() => {
    clock.advance(1000);
    expect(letters.read).toEqual([[{ id: 1 }], [1]]);
  });
});

it('keeps the last login for the handshake, and frees whoever else calls before', () => {
  const game = testGame(Letters);
  Service.handshaken = false;
  const service = Facade.getService(Letters);
  service.rpcBinary('accountRO', 'loginPlatform', ['a']);
  service.rpcBinary('accountRO', 'loginPlatform', ['b']);
  service.rpc('letterRO', 'list');
  expect(game.notices).toEqual([['REQUEST_REFUSED', { object: 'letterRO', method: 'list', text: '' }]]);
  expect(game.calls).toEqual([]);

  const socket = new RecordingSocket();
  Service.socket = socket;
  // `handshaken` is still false, so doRpc must send without asking for it. Only 'b' is left, as
  // the second login took the place of the first.
  service.doRpc(...Service.loginParam!);
  expect(socket.calls).toEqual([['accountRO', 'loginPlatform', 'b']]);
});

it('gives up waiting for an answer after 15 s, for each subject in its own time', () => {
  const game = testGame(Letters);
  const service = Facade.getService(Letters);
  const ask = (...ids: number[]) => {
    for (const id of ids) service.rpcOnce('letterRO', 'attach', [id]);
  };
  ask(1, 2);
  service.answered('attach', 2);
  clock.advance(10_000);
  // At 10 s letter 1 is still awaited and isn't sent again, while 3 goes out. At 15 s only 1 has
  // run out, since 3 has 10 s left, so the next round sends 1 alone.
  ask(1, 3);
  clock.advance(5000);
  expect(game.notices).toEqual([['REQUEST_REFUSED', { object: 'letterRO', method: 'attach', text: '' }]]);
  ask(1, 3);
  expect(game.calls.map(([, , id]) => id)).toEqual([1, 2, 3, 1]);

  service.forgetAsked('attach');
  clock.advance(20_000);
  expect(game.notices).toHaveLength(1);
});

it.each<[string, (service: Letters) => void]>([
  [
    'a refusal',
    (service) => service.notify('REQUEST_REFUSED', { object: 'letterRO', method: 'attach', text: '已領取' }),
  ],
  ['an answer that names no subject', (service) => service.answered('attach')],
])('asks once about the second of two letters, though %s about the first comes meanwhile', (_, hear) => {
  const game = testGame(Letters);
  const service = Facade.getService(Letters);
  const ask = (id: number) => service.rpcOnce('letterRO', 'attach', [id]);
  ask(1);
  ask(2);
  // Neither case names a letter, so it counts for the one asked first. Letter 2 stays awaited and
  // isn't repeated, while 1 may be asked again.
  hear(service);
  ask(2);
  ask(1);
  expect(game.calls.map(([, , id]) => id)).toEqual([1, 2, 1]);
  // What was asked on a line that broke gets no answer at all.
  Service.handshaken = false;
  // The list names letter 1 only, yet the wait for 2 must end as well.
  Service.dropCalls([['letterRO', 'attach', [1], false]]);
  expect([1, 2].map((id) => service.isAsked('attach', id))).toEqual([false, false]);
});

it('sends each new word of the player about one slot', () => {
  const game = testGame(Letters);
  const service = Facade.getService(Letters);
  const place = (slot: number, skill: number) => service.rpcLast('skillRO', 'equipSkill', [slot, skill]);
  // Only a repeat of the last word about a slot is dropped: 5, 5, 6, 5 goes out as 5, 6, 5.
  for (const skill of [5, 5, 6, 5]) place(1, skill);
  place(2, 5);
  expect(game.calls.splice(0).map(([, , ...args]) => args)).toEqual([
    [1, 5],
    [1, 6],
    [1, 5],
    [2, 5],
  ]);
  // Slot 1 awaits three answers and slot 2 one. An answer without a slot counts for the oldest
  // call, so slot 1 is free only after the third.
  service.answered('equipSkill');
  service.answered('equipSkill', 1);
  expect([1, 2].map((slot) => service.isAsked('equipSkill', slot))).toEqual([true, true]);
  service.answered('equipSkill', 1);
  expect(service.isAsked('equipSkill', 1)).toBe(false);
});

it.each([
  ['its first answer got lost', false],
  ['the first answer was only late', true],
])(
  'tells a choice once more when the player misses the answer, and knows what a refusal means when %s',
  (_, isLate) => {
    const game = testGame(Letters);
    const service = Facade.getService(Letters);
    const takeOff = (isToldOnce = false) => service.rpcLast('skillRO', 'unequipSkill', [5], 5, isToldOnce);
    takeOff();
    takeOff();
    clock.advance(1000);
    // Even after a second, a call told once isn't repeated. The same call without the flag goes
    // out again.
    takeOff(true);
    expect(game.calls).toHaveLength(1);
    takeOff();
    takeOff();
    expect(game.calls).toHaveLength(2);
    // With the late answer in, the refusal belongs to the needless second call and nothing is
    // amiss. Without it, the refusal shows that the first call worked unnoticed, so isBehind is
    // true.
    if (isLate) service.answered('unequipSkill', 5);
    service.notify('REQUEST_REFUSED', { object: 'skillRO', method: 'unequipSkill', text: '並未佩戴' });
    expect([Service.isBehind(), service.isAsked('unequipSkill')]).toEqual([!isLate, false]);
  },
);

it('initialises every service once a login, and ends by itself what that has bound, but for the buttons of screens', () => {
  setFaultSink(() => {});
  const game = testGame(Broken, Letters);
  const service = Facade.getService(Letters);
  const button = new Sprite().on('click', service, () => service.hooks.push('tapped'));
  game.play();
  game.play();
  post.event('COME');
  Facade.notify('DATA_RESET');
  Facade.notify('DATA_RESET');
  post.event('COME');
  Facade.notify('MAIL_DELETE_SUCC', []);
  button.event('click');
  // The second play gives 'off' and 'on', the first reset 'off', and the second reset nothing.
  // 'deleted' shows that what onRegister bound outlives a reset.
  expect(service.hooks).toEqual(['on', 'off', 'on', 'come', 'off', 'deleted', 'tapped']);
});

it('hears nothing any more once a screen is removed, also within the same notification', () => {
  testGame();
  const heard: unknown[] = [];
  class Screen extends Mediator {
    override listNotify() {
      super.listNotify();
      this.onNotify('MAIL_DELETE_SUCC', (n) => heard.push(n.data));
    }
  }
  const screen = new Screen(new Sprite());
  const destroy = vi.spyOn(screen.viewComponent, 'destroy');
  // Added before the screen is registered, so it runs first and removes the screen while the
  // notification is still going round.
  Facade.addNotify('MAIL_DELETE_SUCC', heard, () => screen.removeMediator(screen));
  Facade.registerMediator(screen);
  Facade.notify('MAIL_DELETE_SUCC', [1]);
  expect([heard, screen.removed, Facade.hasMediator(Screen)]).toEqual([[], true, false]);
  expect(destroy).toHaveBeenCalledOnce();
});

it('ends the parts of a screen with it, each by itself, while its view is still there', () => {
  testGame();
  setFaultSink(() => {});
  const seen: unknown[] = [];
  const record = new EventNode();
  class Till extends ScreenPart<Inn> {
    override listNotify() {
      this.onNotify('MAIL_DELETE_SUCC', ({ data: [id] }) => this.hear(id!));
      record.on('change', this, this.hear, [2]);
      clock.once(this, 100, this, this.hear, [3]);
    }
    hear(what: number) {
      seen.push(what);
    }
    /**
     * Throws after noting the state of the view. Two entries of false prove that the second part
     * is still ended, and that the view is destroyed only afterwards.
     */
    override onRemove() {
      seen.push(this.view.destroyed);
      throw new Error('broken');
    }
  }
  class Inn extends Mediator {
    readonly tills = [new Till(this), new Till(this)];
  }
  const raise = () => {
    Facade.notify('MAIL_DELETE_SUCC', [1]);
    record.event('change');
    clock.advance(100);
  };
  const inn = new Inn(new Sprite());
  Facade.registerMediator(inn);
  raise();
  expect(seen.splice(0)).toEqual([1, 1, 2, 2, 3, 3]);
  // The timers from listNotify have already fired, so new ones are set to have something pending
  // when the screen goes. A 4 in `seen` would mean they outlived it.
  for (const till of inn.tills) clock.once(till, 100, till, till.hear, [4]);
  inn.removeMediator(inn);
  raise();
  expect(seen).toEqual([false, false]);
  expect(inn.viewComponent.destroyed).toBe(true);
});
