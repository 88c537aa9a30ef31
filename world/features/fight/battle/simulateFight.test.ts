import { expect, it } from 'vitest';
import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import { fightScripts, scriptedFight } from './scripts';
import { simulateFight } from './simulateFight';

const PLAYER = 5;
const names = Object.keys(fightScripts);

const play = (script: string, seed = 1, choices: number[] = [], skips = true) =>
  simulateFight({ data: scriptedFight(script, PLAYER), seed, script, choices, byHand: script === 'hand' }, skips);

/** All actions, those in groups and wrappers as well. */
const flat = (actions: FightAction[]): FightAction[] =>
  actions.flatMap((action) => [action, ...flat(action.actionList ?? (action.action ? [action.action] : []))]);

it('shows every kind of action in one of its fights', () => {
  const shown = new Set(names.flatMap((name) => flat(play(name)).map(({ op }) => op)));
  expect(shown).toEqual(new Set<number>(Object.values(FightOp)));
});

it.each(names)('counts right in the fight "%s": whoever falls has lost all his life, and nobody else', (name) => {
  const data = scriptedFight(name, PLAYER);
  const life = new Map<number, number>();
  const enter = (warrior: { id?: number; hp?: number }) => life.set(warrior.id!, warrior.hp!);
  for (const side of [data.attacker, data.defender]) side!.warriorList!.forEach(enter);
  for (const action of flat(play(name))) {
    const { op, warriorId = 0, delta, warrior } = action;
    if (op === FightOp.HP) {
      const hp = life.get(warriorId)! + delta!;
      expect(hp).toBeGreaterThanOrEqual(0);
      life.set(warriorId, hp);
    }
    if (op === FightOp.DEAD) expect([warriorId, life.get(warriorId)]).toEqual([warriorId, 0]);
    if (typeof warrior === 'object') enter(warrior);
    if (op === FightOp.SPLIT) action.warriorList!.forEach(enter);
    if (op === FightOp.REVIVE || op === FightOp.UNDEAD_RECOVER) life.set(warriorId, action.hp ?? action.delatHp!);
    if (op === FightOp.PUPPET_BACK) life.set(action.puppetWarriorId!, action.puppetHp!);
    if (op === FightOp.ATTACK || op === FightOp.MOVE)
      expect([op, warriorId, life.has(warriorId) || warriorId === 7001]).toEqual([op, warriorId, true]);
  }
});

it('ends each fight as its name promises', () => {
  const result = (name: string) => {
    const actions = play(name);
    return [actions.at(-1)!.score, actions.filter(({ op }) => op === FightOp.ROUND).length];
  };
  expect(result('story')).toEqual([1, 2]);
  expect(result('lost')).toEqual([0, 4]);
  expect(result('arts')[0]).toBe(1);
  expect(result('crowd')).toEqual([0, 60]);
  expect(
    play('waves')
      .filter(({ op }) => op === FightOp.WAVE_RESULT)
      .map((wave) => wave.result),
  ).toEqual([1, 0, 1]);
});

it('waits for the player, and one more choice only adds to the fight', () => {
  const waiting = play('hand', 3, [], false);
  expect(waiting.at(-1)).toMatchObject({ op: FightOp.MAJOR_WAIT, warriorId: 101 });
  const chosen = play('hand', 3, [110001], false);
  expect(chosen.slice(0, waiting.length)).toEqual(waiting);
  expect(flat(chosen.slice(waiting.length))).toContainEqual(
    expect.objectContaining({ op: FightOp.ATTACK, warriorId: 101, skillId: 110001 }),
  );
  expect(play('hand', 3)).toEqual(play('hand', 3));
  expect(play('hand', 4)).not.toEqual(play('hand', 3));
});

it('lets one line-up hold out against all waves: it waits before each later one, and ends at the first that is lost', () => {
  const order = { data: scriptedFight('sword', PLAYER), seed: 1, script: 'sword', choices: [], byHand: false };
  const { WAVE, WAVE_RESULT, RESULT } = FightOp;
  const kinds: number[] = [WAVE, WAVE_RESULT, RESULT];
  const course = (actions: FightAction[]) => actions.map(({ op }) => op).filter((op) => kinds.includes(op));
  const [first, second, whole] = [[], [{}], [{}, {}]].map((pauses) => simulateFight({ ...order, pauses }));
  expect([course(first), course(second)]).toEqual([
    [WAVE, WAVE_RESULT, WAVE],
    [WAVE, WAVE_RESULT, WAVE, WAVE_RESULT, WAVE],
  ]);
  expect(whole.slice(0, second.length)).toEqual(second);
  expect(whole.at(-1)).toMatchObject({ score: 1, winWave: 3 });
  expect(simulateFight({ ...order, pauses: [] }, true)).toEqual(whole);
  const lost = simulateFight({ ...order, pauses: [], isDoomed: true });
  expect([course(lost), lost.at(-1)!.winWave]).toEqual([[WAVE, WAVE_RESULT, RESULT], 0]);
});
