/*
 * Runs FosterService in a world set up by meetHeroes and reads the outcome from the shared
 * GameData. The first test puts one hero into a given state and looks at his red-dot flag; the
 * second sends a breakthrough while no screen shows his cultivation and follows the answer to the
 * result popup.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { meetHeroes } from '../../../../../test/meetHeroes';
import { FosterService } from './FosterService';

const INK = 221;
const PEARL = 34000023;
const FULL = { fosterAtt: 100, fosterHp: 100, fosterPhyDef: 100, fosterMagDef: 100, fosterAgi: 100 };

const { warriorData } = GameData;
const hero = (id: number) => warriorData.getWarrior(id)!;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

describe('cultivation', () => {
  // Each row holds the hero's fields, the pearls that are left and the flag expected. FULL with 0
  // pearls still gives true: once all values are full, canFoster asks for upgradeConsume instead
  // of fosterConsume.
  it.each([
    ['a value can rise', {}, 1, true],
    ['the pearls have run out', {}, 0, false],
    ['he is below the level of the dot', { level: 9 }, 1, false],
    ['he can break through', FULL, 0, true],
    ['he is too low to break through', { ...FULL, level: 29 }, 1, false],
    ['he is at the top', { fosterLevel: 20 }, 1, false],
    ['he stands in a slot', { troughPosId: 1 }, 1, false],
  ])('marks a hero or not when %s', async (_, fields, pearls, isMarked) => {
    const { change, leave } = await meetHeroes(FosterService);
    await change(INK, fields);
    await leave(PEARL, pearls);
    expect(hero(INK).hasFlag(Warrior.FLAG_FOSTER)).toBe(isMarked);
  });

  it('shows a breakthrough whose screen has closed before the answer, and holds no update back', async () => {
    const { change, settle, opened } = await meetHeroes(FosterService);
    const service = Facade.getService(FosterService);
    await change(INK, FULL);
    const [fc, drawn] = [hero(INK).getFc(), vi.fn()];
    hero(INK).onUpdate(null, drawn);
    service.fosterUpgrade(hero(INK));
    service.fosterUpgrade(hero(INK));
    await settle();
    expect(hero(INK)).toMatchObject({ fosterLevel: 4, fosterAtt: 0 });
    expect(hero(INK).getFc()).toBeGreaterThan(fc);
    // fosterShown isn't this hero, so updateWithEffect takes no lock and the listener hears of the
    // change.
    expect(drawn).toHaveBeenCalled();
    expect(opened.at(-1)).toEqual(['WarriorFosterResultCmd', hero(INK)]);
  });
});
