/*
 * Keeps the warrior titles and title colours that a player has unlocked, wears or loses with time.
 * End times, colours and what is worn live in the player's profile, and a change is followed by a
 * push to the client. Item uses and the activate functions both go through unlock and unlockColor,
 * so an item opened in the bag and one spent from the title list follow the same rules. Whatever
 * sets an end time must then call watchTitles, which removes what is over and arms the next look.
 */
import type { Player } from '../../game/Player';
import type { RowOf } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';

const UNLOCKED = 2951;
const COLOR_UNLOCKED = 2952;
const WORN = 2953;
const EXPIRED = 2954;
const TIMES = 2955;
const TURNED_INTO = 2956;

const TITLE = 322;
const COLOR = 323;

/** Title → when it ends; 0: never. */
const timesOf = ({ profile }: Player): Record<number, number> => (profile.simpleData.warriorTitlesMap ??= {});
const colorsOf = ({ profile }: Player): number[] => (profile.simpleData.warriorTitleColors ??= []);

const titleOf = ({ id = 0, target }: RowOf<'item'>) => target || id;

/** A title for good, or for longer; false when it is there for good already. */
function unlock(player: Player, item: RowOf<'item'>, num: number): boolean {
  // An item without a term makes the title permanent, since expireTime then becomes 0.
  const { term = 0 } = item;
  const templateId = titleOf(item);
  const times = timesOf(player);
  // Only an exact 0 is permanent; a title he lacks reads undefined and goes on to be unlocked.
  if (times[templateId] === 0) return false;
  // More time is added to what is left, not to the present. With the clock at 1000, an end at
  // 5000, a term of 300 and num 2, the new end is 5600; without an earlier end it would be 1600.
  const expireTime = term && Math.max(player.world.clock.now(), times[templateId] ?? 0) + term * num;
  times[templateId] = expireTime;
  player.push(UNLOCKED, { templateId, expireTime, warriorTitleTime: times });
  watchTitles(player);
  return true;
}

function unlockColor(player: Player, { id = 0 }: RowOf<'item'>): boolean {
  // An original colour counts as unlocked, so it is not stored in the profile.
  if (hasColor(player, id)) return false;
  colorsOf(player).push(id);
  player.push(COLOR_UNLOCKED, id);
  return true;
}

export const titleUses = { [TITLE]: unlock, [COLOR]: unlockColor };

const hasColor = (player: Player, id: number) =>
  row('warriorTitleColor', id)?.original || colorsOf(player).includes(id);

function pushWorn(player: Player) {
  const { warriorTitle, warriorTitleColor } = player.profile;
  player.push(WORN, { warriorTitle, warriorTitleColor });
}

/** Spends an item that brings the title. For one that he has for good he gets the item's awards. */
export function activateTitle(player: Player, id: number) {
  const brings = (item: RowOf<'item'>) =>
    item.category === TITLE && titleOf(item) === id && player.bag.count(item.id!) > 0;
  const item = rowsOf('item').find(brings) ?? player.refuse('道具不足');
  // The item is spent before unlock runs, because a title he has for good still costs the item and
  // gives its awards instead.
  player.bag.take([{ id: item.id!, num: 1 }]);
  if (unlock(player, item, 1)) return;
  player.bag.give(item.awards ?? [], true);
  player.push(TURNED_INTO, item.awards ?? []);
}

export function activateColor(player: Player, id: number) {
  if (!row('warriorTitleColor', id)) player.refuse('顏色不存在');
  player.bag.take([{ id, num: 1 }]);
  if (!unlockColor(player, needRow('item', id))) player.refuse('顏色已啟動');
}

/** One title of each kind is worn. */
export function wearTitle(player: Player, id: number) {
  if (!(id in timesOf(player))) player.refuse('稱號尚未啟動');
  // The title's type is the key, so a new title replaces the worn one of the same type and leaves
  // the others.
  player.profile.warriorTitle[needRow('warriorTitle', id).type!] = id;
  pushWorn(player);
}

function takeOff({ profile }: Player, id: number) {
  profile.warriorTitle = Object.fromEntries(Object.entries(profile.warriorTitle).filter(([, worn]) => worn !== id));
}

export function takeOffTitle(player: Player, id: number) {
  takeOff(player, id);
  pushWorn(player);
}

export function wearColor(player: Player, id: number) {
  if (!hasColor(player, id)) player.refuse('顏色尚未啟動');
  player.profile.warriorTitleColor = id;
  pushWorn(player);
}

/** Lets a title that he has end at another time. */
export function setTitleEnd(player: Player, id: number, time: number) {
  const times = timesOf(player);
  if (!(id in times)) player.refuse('稱號尚未啟動');
  // A time of 0 makes the title permanent, and a time already past lets watchTitles remove it at
  // once.
  times[id] = time;
  player.push(TIMES, times);
  watchTitles(player);
}

/** Takes the titles whose time is over, and looks again when the next one ends. */
export function watchTitles(player: Player) {
  const { world } = player;
  const times = timesOf(player);
  // Object keys are strings; takeOff compares with !==, so the ids must be numbers again.
  for (const id of Object.keys(times).map(Number)) {
    // Permanent titles have 0 here and must be skipped before the comparison, or they would count
    // as long over. An end equal to the present is over.
    if (!times[id] || times[id] > world.clock.now()) continue;
    delete times[id];
    takeOff(player, id);
    player.push(EXPIRED, id);
  }
  player.remind('titles', Object.values(times), watchTitles);
}
