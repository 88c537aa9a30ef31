import { expect, it, onTestFinished, vi } from 'vitest';
import { Service } from '@/core/mvc';
import { clock, LastTap, phoneTime, pointer, SEEN_AFTER, Stage, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, middleOf, named } from './play';
import { enrich } from './rough/goods';
import { Luck } from './rough/Luck';
import { findSamples, openSample, prepareSample } from './sample';

const ROUNDS = 12;
/** The code of what each frame brings. */
const HEARTBEAT = 4;
const SLOWEST = { frame: 700, answer: 1200, press: 400 };

const { receive } = Service;

interface Happening {
  time: number;
  tell(): void;
}

/** A slow phone on a poor line: after a frame that took long it hears of all that has happened meanwhile. */
function stall(game: Game, luck: Luck) {
  const [taps, answers]: Happening[][] = [[], []];
  const [stalls, latency] = [luck.next(), luck.next() * SLOWEST.answer];
  Service.receive = (...message) => {
    // One answer may be several messages, and the line stand still between them.
    const standsStill = message[0] !== HEARTBEAT && luck.next() < 0.3;
    const delay = standsStill ? SLOWEST.answer : luck.next() * latency;
    const time = Math.max(answers.at(-1)?.time ?? 0, phoneTime() + delay);
    return answers.push({ time, tell: () => receive(...message) }) > 0;
  };
  const pass = async (ms: number) => {
    for (const end = phoneTime() + ms; phoneTime() < end; ) {
      clock.step(luck.next() < stalls ? luck.next() * SLOWEST.frame : 16);
      await game.settle();
      for (const heard of luck.next() < 0.5 ? [taps, answers] : [answers, taps]) {
        while (heard[0] && heard[0].time <= phoneTime()) heard.shift()!.tell();
      }
    }
  };
  /** Comes down in a while, and stays for so long. */
  const tap = ({ x, y }: { x: number; y: number }, wait: number, ms: number) => {
    const [down, up] = [phoneTime() + wait, phoneTime() + wait + ms];
    taps.push({ time: down, tell: () => pointer.down(x, y, down) });
    taps.push({ time: up, tell: () => pointer.up(x, y, phoneTime() - up) });
  };
  /** All that was asked gets its answer, also what the game has asked by itself. */
  const end = () => {
    Service.receive = receive;
    for (const { tell } of answers) tell();
  };
  return { pass, tap, end };
}

it.each([
  ['beastRaid/exchange', '3', 'monsterExchange'],
  ['goldenhouse/chosen', 'oneBtn', 'lottery'],
  ['summonResult/one', 'lotteryBtn', 'lottery'],
  ['stamina/ways', 'useBtn', 'useItem'],
])('sells once to a finger that taps on, and at once to one that has rested, over %s', async (name, button, method) => {
  for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  onTestFinished(() => {
    vi.restoreAllMocks();
    Service.receive = receive;
  });
  const [sample] = await findSamples([name]);
  const game = await prepareSample(sample!);
  await game.world.step(() => enrich(game.player));
  await openSample(game, sample!);
  GameData.goldenHouseData.skipAni = true;
  const start = phoneTime() - clock.now;
  setSources({ now: () => start + clock.now });
  let sold = 0;
  game.world.watchers.add((call) => {
    if (call.method === method) sold++;
    return undefined;
  });
  const at = middleOf(game.find(button));
  const isFree = () => !!named(game.app, button)?.contains(Stage.root.findHit(at.x, at.y)!);
  for (let round = 1; round <= ROUNDS; round++) {
    const luck = new Luck(round);
    const phone = stall(game, luck);
    const gap = luck.pick([150, 250, 350, 450]);
    LastTap.seenAfter = SEEN_AFTER;
    sold = 0;
    for (let ms = 0; ms < 5000; ms += gap) phone.tap(at, ms, 30 + luck.next() * Math.min(gap - 100, SLOWEST.press));
    await phone.pass(6000 + luck.next() * 500);
    expect([round, sold]).toEqual([round, 1]);
    // Its first taps may close what the last purchase has brought.
    for (let isBought = false; !isBought; ) {
      isBought = isFree();
      phone.tap(at, 0, 30 + luck.next() * SLOWEST.press);
      await phone.pass(3000 + luck.next() * 500);
      expect([round, sold]).toEqual([round, isBought ? 2 : 1]);
    }
    await phone.pass(SLOWEST.answer);
    LastTap.seenAfter = 0;
    phone.end();
    while (!isFree()) {
      await game.tapAt(360, 20);
      await game.rest(1000);
    }
  }
});
