/*
 * Builds award lists and an already finished fight to show a result with. The record also becomes
 * the current fight in GameData, so code that reads it there finds the same object.
 */
import { type FightInit, FightRecord } from '@/model/meta/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { FightResultContext } from '@/modules/fight/commands';
import { scriptedFight } from './scripts';

const EXPERIENCE = 10200001;
/**
 * Taken from the front, in amounts of 1, 3, 9 and so on: goods(2, 50) gives 50 experience, then 1
 * and 3.
 */
const GOODS = [
  10100001, 10100011, 10100021, 10100025, 10100151, 10100121, 10300002, 10300003, 10300005, 10200023, 10100091,
  10100141, 10100034, 10100071,
];

/** So many different awards, and experience. */
export const goods = (count: number, exp = 0) => [
  ...(exp ? [{ id: EXPERIENCE, num: exp }] : []),
  ...GOODS.slice(0, count).map((id, i) => ({ id, num: 3 ** i })),
];

/** The end of a fight that nobody has played: `FightResultCmd.start(resultOf(11, { reliableList: goods(5) }))`. */
export function resultOf(
  type: number,
  result: object = {},
  data: Partial<FightInit> = {},
  countDown = 10,
): FightResultContext {
  const record = new FightRecord();
  const fight = scriptedFight('arts', GameData.profile.id);
  fight.defender!.name ||= '石將軍';
  // The action list comes last, so data can't replace it, while result may override the score of
  // 1.
  record.setData({ ...fight, type, ...data, actionList: [{ op: 21, fightId: fight.id, score: 1, ...result }] });
  GameData.fightData.fight = record;
  return { record, result: record.getResultAction()!, countDown };
}
