/*
 * Makes the three records of a floor: the latest, the first and the best. Just the latest looks
 * into the stored fights; residents fill the other places, and that one too when no winner is
 * found.
 */
import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { type Person, personOf, residents } from '../../game/neighbours';
import type { World } from '../../game/World';
import { storedFights } from '../fight/fights';

const [LATEST, FIRST, BEST] = [1, 2, 3];

type Face = Pick<Person, 'avatar' | 'bodyAssets' | 'name' | 'fc'>;

/**
 * recordId stays 0 for residents who merely fill a place, without a fight behind them.
 */
const recordOf = (type: number, { avatar, bodyAssets, name, fc }: Face, recordId = 0): PointRecord => ({
  type,
  avatar: avatar || bodyAssets,
  name,
  fc,
  recordId,
});

/** Who has passed a floor: residents, and whoever plays and has won there last. */
export function recordsOf(world: World, fightType: number, pointId: number): PointRecord[] {
  const last = storedFights(world).list.findLast(
    ({ type, defender, actionList }) =>
      type === fightType && defender?.playerId === pointId && (actionList?.at(-1) as { score?: number })?.score === 1,
  );
  const winner = last && personOf(world, last.attacker!.playerId!);
  // Without a winner, point 3 shows the residents at 31, 1 and 0.
  return [
    winner ? recordOf(LATEST, winner, last.id) : recordOf(LATEST, residents[10 + ((pointId * 7) % 30)]),
    recordOf(FIRST, residents[(pointId * 3) % 8]),
    recordOf(BEST, residents[0]),
  ];
}
