/*
 * Keeps the beasts that guard a clan and lend their strength to its members. Any member may feed
 * them, while elders choose which are shown, raise their stars and swap their levels. These
 * actions change the shared list from guardsOf and tell the members online. Where the strength may
 * have changed, strengthen then sends the warriors again, with the bonuses that attributes adds.
 */
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { int, listOf } from '../../game/args';
import { type Clan, clanWith } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { asAttack, pushWarriors } from '../warrior/warriors';
import { any, residentsOf } from './clanRO.switches';
import {
  addGuard,
  bonuses,
  feed,
  feedsOf,
  type Guard,
  guardRecord,
  guardsOf,
  hungriest,
  noteFeed,
  removeGuards,
} from './guards';
import { ownClan } from './members';
import { constant, membersOnline, tell, whoIs } from './records';

const FED = 51901;
const FEEDS = 51902;
const RAISED = 51903;
const SHOWN = 51904;
const SWAPPED = 51905;
const GAINED = 51906;

const FOOD = 341;
const FOODS = [34100103, 34100104, 34100105];
const MOST_SHOWN = 1816;
const SWAP_PRICE = [{ id: 10100001, num: 100 }];

/** All members are as strong as their beasts make them. */
function strengthen(world: World, clan: Clan) {
  for (const member of membersOnline(world, clan)) pushWarriors(member);
}

function give(world: World, clan: Clan, profileId: number, food: number): boolean {
  const guard = hungriest(world, clan);
  // Nothing has been changed or noted yet when this gives up, so callers can simply refuse on
  // false.
  if (!guard) return false;
  const exp = needRow('item', food).resNum!;
  const clanGuardFeedLog = { profileName: whoIs(world, profileId).name, guardTemplateId: guard.templateId, exp };
  // The beast is fed before the message is built, so guardRecord shows its new level and exp.
  const hasGrown = feed(guard, exp);
  noteFeed(world, clan, clanGuardFeedLog);
  tell(membersOnline(world, clan), FED, { guardVO: guardRecord(guard), clanGuardFeedLog, profileId, templateId: food });
  // Warriors are sent again only when feed reports growth. A meal that merely adds exp saves that
  // work.
  if (hasGrown) strengthen(world, clan);
  return true;
}

function swap(world: World, clan: Clan, profileId: number, one: Guard, other: Guard) {
  // Level and exp change places together, since exp counts towards the level it belongs to. Level
  // 5 with 30 exp and level 2 with 80 become 2 with 80 and 5 with 30, while stars and the shown
  // mark stay.
  [one.level, other.level] = [other.level, one.level];
  [one.exp, other.exp] = [other.exp, one.exp];
  tell(membersOnline(world, clan), SWAPPED, { guardList: [one, other].map(guardRecord), profileId });
  strengthen(world, clan);
}

export function gainGuard(world: World, clan: Clan, templateId: number) {
  // The beast is added while the message is being put together, so this one line does both.
  // Dropping the message would drop the gain too.
  tell(membersOnline(world, clan), GAINED, guardRecord(addGuard(world, clan, templateId)));
}

function guardOf(player: Player, clan: Clan, id: number): Guard {
  return guardsOf(player.world, clan).find((guard) => guard.id === id) ?? player.refuse('守護獸不存在');
}

export default remote({
  today: [['clanGuardUpgradeStar', 700001]],

  methods: {
    getGuardFeedList: (player) => player.push(FEEDS, feedsOf(player.world, ownClan(player))),

    clanGuardFeed: takes([int], (player, id) => {
      const clan = ownClan(player);
      // The template is read before the item is taken, because the last piece may be gone from the
      // bag afterwards.
      const food = player.bag.item(id).templateId;
      if (needRow('item', food).category !== FOOD) player.refuse('無法餵養');
      player.bag.takeItems([{ id, num: 1 }]);
      if (!give(player.world, clan, player.profile.id, food)) player.refuse('沒有可餵養守護獸');
      progress(player, 'clanFeed');
    }),

    saveGuardShow: takes([listOf(int)], (player, showList) => {
      const { world, profile } = player;
      const clan = ownClan(player, ClanPos.ELDER);
      if (showList.length > constant(MOST_SHOWN)) player.refuse('展示數量已達上限');
      // This loop only checks. Every id must belong to a beast of the clan before the first mark
      // is changed.
      for (const id of showList) guardOf(player, clan, id);
      // The list replaces the former choice: beasts not named in it are hidden, and an empty list
      // hides them all.
      for (const guard of guardsOf(world, clan)) guard.show = showList.includes(guard.id);
      tell(membersOnline(world, clan), SHOWN, { showList, profileId: profile.id });
      strengthen(world, clan);
    }),

    /** Takes hidden copies first, and of those the lowest. */
    clanGuardUpgradeStar: takes([int], (player, id) => {
      const { world, profile } = player;
      const clan = ownClan(player, ClanPos.ELDER);
      const guard = guardOf(player, clan, id);
      const { color = 0 } = needRow('clanGuard', guard.templateId);
      const { consumeSelfNum = 0 } = needRow('clanGuardStar', color, guard.star);
      // A star without a following row in the sheet is the highest.
      if (!row('clanGuardStar', color, guard.star + 1)) player.refuse('已達最高星級');
      // The beast being raised is left out of its own price. Hidden sorts before shown, then low
      // level before high, and the id settles ties. From a shown one of level 1 and hidden ones of
      // levels 9 and 3, a price of two takes the hidden 3 and then the hidden 9.
      const deleteList = guardsOf(world, clan)
        .filter((other) => other !== guard && other.templateId === guard.templateId)
        .sort((a, b) => Number(a.show) - Number(b.show) || a.level - b.level || a.id - b.id)
        .slice(0, consumeSelfNum)
        .map((copy) => copy.id);
      // The slice is shorter than the price when copies are lacking, and that is refused before
      // any beast is removed.
      if (deleteList.length < consumeSelfNum) player.refuse('材料不足');
      removeGuards(world, clan, deleteList);
      guard.star++;
      const news = { deleteList, upgradeGuard: guardRecord(guard), profileId: profile.id };
      tell(membersOnline(world, clan), RAISED, news);
      strengthen(world, clan);
    }),

    clanGuardSwapLevel: takes([int, int], (player, one, other) => {
      const clan = ownClan(player, ClanPos.ELDER);
      const pair = [one, other].map((id) => guardOf(player, clan, id));
      if (one === other) player.refuse('請選擇兩隻守護獸');
      // The price is taken only once both beasts are known to exist and to differ.
      player.bag.take(SWAP_PRICE);
      swap(player.world, clan, player.profile.id, pair[0], pair[1]);
    }),
  },

  attributes(add, { world, profile }, _warrior, formId) {
    // A player without a clan simply gets no bonus here. The warrior is not looked at, so each one
    // gains the same.
    const clan = clanWith(world, profile.id);
    for (const gain of clan ? bonuses(world, clan) : []) add(asAttack(formId, gain));
  },

  once: {
    // Amounts go by position in FOODS: 30 of the first, 5 of the second and 12 of the third.
    clanGuardFood: (player) => player.bag.add(FOODS.map((id, i) => ({ id, num: [30, 5, 12][i] }))),
  },

  switches: {
    盟友餵養(player) {
      const clan = ownClan(player);
      const { profileId } = any(residentsOf(player, clan));
      if (!give(player.world, clan, profileId, any(FOODS))) player.refuse('沒有可餵養守護獸');
    },
    盟友轉換等級(player) {
      const clan = ownClan(player);
      const [one, other] = guardsOf(player.world, clan);
      // With fewer than two beasts the refusal comes while the arguments are worked out, so swap
      // never starts.
      swap(player.world, clan, residentsOf(player, clan)[0].profileId, one, other ?? player.refuse('守護獸不足'));
    },
    '獲得守護獸 (1-5)'(player, id) {
      // The number picks a row of the sheet if there is one, and otherwise any row will do.
      gainGuard(player.world, ownClan(player), (row('clanGuard', id) ?? any(rowsOf('clanGuard'))).id!);
    },
  },
});
