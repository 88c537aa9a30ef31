/*
 * Lets weaker heroes stand in slots where they borrow talent and foster levels from the five best
 * heroes outside. A hero's troughPosId and the slot's warriorId point at each other and must
 * change together. Entering and leaving both clear his own learning through unlearn, and lend then
 * sets the borrowed levels whenever the warriors change. A slot that was left stays cold for a
 * day, unless the player pays.
 */
import type { TroughRecord } from '@/model/meta/warrior/ResonateTrough';
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, rowsOf } from '../../sheets';
import { talentRow, traineeOf, unlearn } from './cultivation';
import { PROTAGONIST } from './heroes';
import { ownWarriors, pushWarrior, recordOf, type Warrior, warriorOf } from './warriors';

const ACTIVATED = 44461;
const UNLOCKED = 44462;
const COOLED = 44463;
const ENTERED = 44464;
const LEFT = 44465;
const LENT = 44466;

const [OPEN_COST, FINISH_COLD_COST] = [7420, 7421];
/**
 * One day in milliseconds.
 */
const WAIT = 24 * 3_600_000;
const PARTNERS = 5;

/** The slots that are unlocked. The first comes with the platform. */
const troughsOf = area('troughs', () => ({ list: [] as Required<TroughRecord>[] }));

const troughOf = (player: Player, id: number) =>
  troughsOf(player).list.find(({ templateId }) => templateId === id) ?? player.refuse('陣位尚未解鎖');

function pay(player: Player, constant: number) {
  // The constant holds the item and its number in one text: '5_300' means 300 of item 5.
  const [id, num] = String(needRow('constant', constant).value).split('_').map(Number);
  player.bag.take([{ id, num }]);
}

function unlockNext(player: Player): number {
  const { list } = troughsOf(player);
  // The count of unlocked slots is the index of the next one: with two in the list, the third row
  // is opened. This holds because slots join in the order of the rows and none is removed.
  const { id = 0, consumeList } = rowsOf('resonateTrough')[list.length] ?? player.refuse('陣位已全部解鎖');
  player.bag.take(consumeList as Goods[]);
  list.push({ templateId: id, unLock: true, coldTime: 0, warriorId: 0 });
  return id;
}

function bestOf(player: Player): Warrior[] {
  // Growth is the sum of both levels, so talent 7 with foster 3 equals talent 6 with foster 4.
  const growthOf = ({ talentLevel, fosterLevel }: Warrior) => talentLevel + fosterLevel;
  return ownWarriors(player)
    .filter(({ troughPosId }) => !troughPosId)
    .sort((a, b) => growthOf(b) - growthOf(a) || a.templateId - b.templateId)
    .slice(0, PARTNERS);
}

/** Gives the heroes in slots the lowest levels of the five best; of the talent, as much as their stars allow. */
function lend(player: Player) {
  const best = bestOf(player);
  const fosterLevel = Math.min(...best.map((one) => one.fosterLevel));
  const changed: Warrior[] = [];
  for (const warrior of ownWarriors(player).filter(({ troughPosId }) => troughPosId)) {
    const { star } = warrior.forms[warrior.formId];
    let talentLevel = Math.min(...best.map((one) => one.talentLevel));
    // If the lowest talent is 8 and needs star 6, a hero with star 5 tries 7, and so on down until
    // his star is enough. A missing row asks for no star and ends the search.
    while (star < (talentRow(warrior, talentLevel)?.warriorStarReq ?? 0)) talentLevel--;
    // Heroes who already have these levels are passed over, so only real changes are sent.
    if (warrior.talentLevel === talentLevel && warrior.fosterLevel === fosterLevel) continue;
    changed.push(Object.assign(warrior, { talentLevel, fosterLevel }));
  }
  if (changed.length)
    player.push(
      LENT,
      changed.map((warrior) => recordOf(player, warrior)),
    );
}

export default remote({
  methods: {
    openResonateTrough(player) {
      if (troughsOf(player).list.length) player.refuse('共鳴臺已啟動');
      pay(player, OPEN_COST);
      player.profile.commonData.openResonateTrough = 1;
      unlockNext(player);
      player.push(ACTIVATED, troughsOf(player).list);
    },

    unlockTrough: takes([int], (player, id) => {
      // The first slot comes from openResonateTrough alone, which has its own price.
      if (!troughsOf(player).list.length) player.refuse('共鳴臺尚未啟動');
      if (unlockNext(player) !== id) player.refuse('請依序解鎖陣位');
      player.push(UNLOCKED, id);
    }),

    finishTroughCold: takes([int], (player, id) => {
      const trough = troughOf(player, id);
      // A slot that was never left has coldTime 0 and falls under this refusal too.
      if (trough.coldTime <= player.world.clock.now()) player.refuse('陣位不在冷卻中');
      pay(player, FINISH_COLD_COST);
      trough.coldTime = 0;
      player.push(COOLED, id);
    }),

    addTroughWarrior: takes([int, int], (player, id, warriorId) => {
      const trough = troughOf(player, id);
      const warrior = traineeOf(player, warriorId);
      if (trough.warriorId) player.refuse('陣位上已有夥伴');
      if (trough.coldTime > player.world.clock.now()) player.refuse('陣位冷卻中');
      // The five best lend their levels, so they cannot borrow; the protagonist is barred whatever
      // his levels.
      if (warriorId === PROTAGONIST || bestOf(player).includes(warrior)) player.refuse('該夥伴不能進入槽位');
      // Comes after all the checks, so a refused entry does not cost him his learning.
      const resetItemList = unlearn(player, warrior);
      trough.warriorId = warriorId;
      warrior.troughPosId = id;
      // The returned items go into a copy for the client and are not kept in the stored slot. The
      // field is left out when there are none.
      player.push(ENTERED, resetItemList.length ? { ...trough, resetItemList } : trough);
      pushWarrior(player, warriorId);
    }),

    downResonateTrough: takes([int], (player, id) => {
      const trough = troughOf(player, id);
      const warrior = warriorOf(player, trough.warriorId || player.refuse('陣位上沒有夥伴'));
      unlearn(player, warrior);
      // With 0 he counts again among those who may lend, and lend passes him over.
      warrior.troughPosId = 0;
      Object.assign(trough, { warriorId: 0, coldTime: player.world.clock.now() + WAIT });
      player.push(LEFT, trough);
      pushWarrior(player, warrior.templateId);
    }),
  },

  areas: (player) => ({ resonateTroughData: { troughList: troughsOf(player).list } }),
  warriorsChanged: lend,

  switches: {
    陣位冷卻剩十秒: (player) => {
      const now = player.world.clock.now();
      // Only slots still cooling are touched, and one with less than ten seconds left is set back
      // to ten.
      for (const trough of troughsOf(player).list.filter(({ coldTime }) => coldTime > now)) {
        trough.coldTime = now + 10_000;
        player.push(LEFT, trough);
      }
    },
  },
});
