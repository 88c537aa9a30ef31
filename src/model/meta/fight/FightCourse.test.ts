import { expect, it } from 'vitest';
import { fightScripts, scriptedFight } from '../../../../world/features/fight/battle/scripts';
import { playFight } from '../../../../world/features/fight/battle/simulateFight';
import { FightRecord } from './FightRecord';

const PLAYER = 1;

it.each(Object.keys(fightScripts))('leaves the fight "%s" as the server does, though nobody sees it', (name) => {
  const data = scriptedFight(name, PLAYER);
  const server = playFight({ data, seed: 3, script: name, choices: [], byHand: false });
  const record = new FightRecord();
  record.setData(data);
  const { course } = record;
  for (const action of server.actions) course.take(action);

  const standing = [...course.attacker.warriorList, ...course.defender.warriorList];
  const told = standing.map(({ id, pos, hp, morale, buffList }) => [id, pos, hp, morale, [...buffList].sort()]);
  const known = server.fighters.map(({ id, pos, hp, morale, buffs }) => [
    id,
    pos,
    hp,
    morale,
    [...buffs.keys()].sort(),
  ]);
  expect(told.sort()).toEqual(known.sort());
  expect([course.round, course.fallen.size]).toEqual([server.round, 0]);
});
