/*
 * Checks how records are reset, filled from server data and followed by views. Several tests share
 * the one `GameData`, so what an earlier test leaves there is still present in a later one. The
 * others build their own records and tables, and count calls of a mock to see which updates
 * arrive.
 */
import { expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { clock, Sprite } from '@/engine';
import '@/model/meta/areas';
import { differences, values } from '../../../test/state';
import { Flagable } from './Flagable';
import { GameData } from './GameData';
import { refill } from './refill';
import { drawFollowed, follow, Updater } from './Updater';

// It has to run first: whatever was emptied once stays as it is then.
it('leaves every record what it was when the player goes', () => {
  const before = values();
  GameData.drop();
  // Two empty snapshots would also show no differences, so this makes sure that there was
  // something to compare.
  expect(before.size).toBeGreaterThan(50);
  expect(differences(before, values())).toEqual([]);
});

it('keeps every object through a second login and empties it', () => {
  const { profile, uiStatus } = GameData;
  const { simpleData } = profile;
  const cd = profile.getCd(CounterId.ARENA);
  const changed = vi.fn();
  cd.onUpdate(cd, changed);
  profile.setData({ name: 'A', simpleData: { guide: { 1: 2 } } });
  profile.setCd([{ templateId: 2001, value: 3 }]);
  GameData.inited = true;

  Facade.notify('DATA_RESET');
  // The cooldown's value falls back to 0, but its `templateId` stays: `setCd` has to find this
  // same object again by 2001.
  expect([GameData.inited, profile.name, simpleData.guide, cd.value, cd.templateId]).toEqual([false, '', {}, 0, 2001]);
  expect([GameData.profile, profile.simpleData, profile.getCd(CounterId.ARENA), GameData.uiStatus]).toEqual([
    profile,
    simpleData,
    cd,
    uiStatus,
  ]);
  profile.setCd([{ templateId: 2001, value: 5 }]);
  // Two calls in all, over the first fill, the reset and the second fill.
  expect(changed).toHaveBeenCalledTimes(2);
});

it('takes over only fields that the record is known to have', () => {
  const item = new Flagable();
  const changed = vi.fn();
  item.onFlagChange(item, changed);
  // Parsed from text, because `__proto__` in an object literal would set the prototype instead of
  // making a key.
  item.setData(JSON.parse('{"flags":4,"hasFlag":1,"listeners":5,"other":1,"__proto__":{"evil":1},"constructor":2}'));
  expect(Object.keys(item).sort()).toEqual(['flags', 'listeners']);
  expect([item.hasFlag(4), (item as any).evil, item.constructor]).toEqual([true, undefined, Flagable]);
  // The listener still being called shows that the 5 sent for `listeners` didn't replace the real
  // ones.
  expect(changed).toHaveBeenCalledOnce();
});

it('takes a list or a map that the server leaves out for an empty one', () => {
  const { commonData } = GameData.profile;
  commonData.setData(JSON.parse('{"followList":null,"smallGamePoint":null,"clanBossMaxAttInfo":{"hurt":3}}'));
  expect([commonData.followList, commonData.smallGamePoint, commonData.clanBossMaxAttInfo]).toEqual([
    [],
    {},
    { hurt: 3 },
  ]);
  // Filled first, so that the empty map below can only come from the null. A single record such as
  // `clanBossMaxAttInfo` does go back to null.
  commonData.smallGamePoint = { 5: 1001 };
  commonData.setData(JSON.parse('{"smallGamePoint":null,"clanBossMaxAttInfo":null}'));
  expect([commonData.smallGamePoint, commonData.clanBossMaxAttInfo]).toEqual([{}, null]);
});

it('takes a number or a text that the server has nothing for as 0 or an empty one', () => {
  const { profile } = GameData;
  profile.setData(JSON.parse('{"name":"A","level":3}'));
  profile.setData(JSON.parse('{"name":null,"level":null}'));
  expect([profile.name, profile.level]).toEqual(['', 0]);
});

it('delivers held updates once, when their time is over', () => {
  const item = new Flagable();
  const changed = vi.fn();
  const view = new Sprite();
  item.onUpdate(view, changed);
  item.lockUpdate(100);
  item.update();
  // Even drawing the followers by hand must not let the held update through.
  drawFollowed(view);
  expect(changed).toHaveBeenCalledTimes(0);
  clock.advance(100);
  expect(changed).toHaveBeenCalledTimes(1);
  item.update();
  expect(changed).toHaveBeenCalledTimes(2);
});

it('keeps the things that a new list still names', () => {
  const table: Record<number, Flagable> = {};
  const [first] = refill(table, [{ id: 1, flags: 1 }, { id: 2 }], 'id', () => new Flagable());
  const list = refill(table, [{ id: 3 }, { id: 1, flags: 4 }], 'id', () => new Flagable());
  // The returned list keeps the order of the records, so id 1 comes second, while the table's
  // number keys run upwards. Id 2 is no longer named and leaves the table.
  expect([list[1] === first, first.flags, Object.keys(table)]).toEqual([true, 4, ['1', '3']]);
  expect([refill(table, null, 'id', () => new Flagable()), table]).toEqual([[], {}]);
});

it('draws a view with each of the records that it shows, and not with those that it showed before', () => {
  const [bag, first, second] = [new Updater(), new Updater(), new Updater()];
  const [view, draw] = [{}, vi.fn()];
  const drawn = () =>
    [bag, first, second].map((record) => {
      // Cleared before each update, so every number counts the draws that one record caused.
      draw.mockClear();
      record.update();
      return draw.mock.calls.length;
    });
  follow(view, [bag, first], draw);
  expect(drawn()).toEqual([1, 1, 0]);
  follow(view, [bag, second, null], draw);
  // `bag` is followed for the second time and still draws once; `first` has been let go, and the
  // null entry is skipped.
  expect(drawn()).toEqual([1, 0, 1]);
  follow(view, null, draw);
  expect(drawn()).toEqual([0, 0, 0]);
});
