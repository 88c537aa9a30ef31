import { INN_COPPER } from '@/conf/inn/InnConstants';
import { chance } from '@/engine/time/sources';
import type { GuestRecord } from '@/model/meta/inn/InnGuestData';
import { pick } from '../../art/draw';
import { int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { PROTAGONIST } from '../warrior/heroes';
import { ownWarriors } from '../warrior/warriors';
import { assetsOf } from './art/figures';
import { addExp, chairsOf, fillTill, innOf, isOpen, mealExtras, pushTill, WAITER } from './inn';

const GUESTS_COME = 4301;
const GUEST_STATUS = 4302;
const PLACE_CHANGED = 4304;
const GUEST_MOOD = 4321;
const TIPS = 4328;
const TIPS_TAKEN = 4329;
const NOBODY_COMES = 4333;

const [COMING, QUEUED, TO_CHAIR, WAITING, ORDERING, HUNGRY, EATING, TO_COUNTER, LEAVING, PAYING] = [
  0, 1, 2, 3, 4, 5, 6, 7, 8, 9,
];
const ANGRY = 1;

const LONGEST_QUEUE = 9;
const PATIENCE = 120_000;
/** Those who come together come so long after each other. */
const APART = 900;
/** So often a guest orders what he likes best. */
const PREFERS = 0.6;
const TIP = { every: 4, lasts: 60_000, copper: 60 };

const nowOf = (player: Player) => player.world.clock.now();
const tipsOf = (player: Player) => innOf(player).tips.filter(({ finishTime }) => finishTime > nowOf(player));

function newGuest(player: Player, delay: number): GuestRecord {
  const state = innOf(player);
  const { level, recipeInfo } = state.inn;
  const guest = pick(
    chance,
    rowsOf('guest').filter(({ inneLevel = 0 }) => inneLevel <= level),
  );
  const known = rowsOf('recipes').filter((one) => recipeInfo[one.type!] === one.level);
  const preferred = known.filter(({ type }) => guest.recipes?.includes(type!));
  const dish = pick(chance, preferred.length && chance() < PREFERS ? preferred : known);
  const extras = mealExtras(player);
  return {
    id: state.nextGuest++,
    templateId: guest.id,
    status: COMING,
    statusUpdateTime: nowOf(player) + delay,
    pointId: 0,
    mood: 0,
    recipe: dish.type!,
    currency: Math.round((dish.currency! * (100 + extras.copper)) / 100),
    exp: Math.round((guest.expAward! * (100 + extras.exp)) / 100),
  };
}

function leaveTip(player: Player, table: number) {
  const state = innOf(player);
  const tip = {
    id: state.nextTip++,
    templateId: table,
    bodyAssets: assetsOf('tip'),
    finishTime: nowOf(player) + TIP.lasts,
  };
  state.tips = [...tipsOf(player), { ...tip, awardsMap: { [INN_COPPER]: TIP.copper } }];
  player.push(TIPS, state.tips);
}

/** Does what the end of a guest's present step brings, and gives his next one. */
function nextStep(player: Player, guest: GuestRecord): number {
  const state = innOf(player);
  const { status } = guest;
  if (status === QUEUED) {
    const free = chairsOf(player).filter(({ pointId }) => !state.guests.some((other) => other.pointId === pointId));
    guest.pointId = pick(chance, free)?.pointId ?? 0;
    return guest.pointId ? TO_CHAIR : QUEUED;
  }
  if ((status === WAITING || status === ORDERING) && nowOf(player) - guest.statusUpdateTime >= PATIENCE) {
    Object.assign(guest, { mood: ANGRY, pointId: 0 });
    player.push(GUEST_MOOD, { id: guest.id, mood: ANGRY });
    return TO_COUNTER;
  }
  if (status === EATING) {
    const chair = chairsOf(player).find(({ pointId }) => pointId === guest.pointId);
    if (++state.fed % TIP.every === 0 && chair) leaveTip(player, chair.table);
    guest.pointId = 0;
  }
  if (status === TO_COUNTER && guest.mood !== ANGRY) {
    guest.currency = fillTill(player, guest.currency);
    pushTill(player);
    addExp(player, guest.exp);
    progress(player, 'innGuest');
    return PAYING;
  }
  return [QUEUED, TO_CHAIR, WAITING, ORDERING, HUNGRY, EATING, TO_COUNTER][status] ?? LEAVING;
}

function goOn(player: Player, id: number) {
  const state = innOf(player);
  const guest = state.guests.find((one) => one.id === id);
  // The word that he may go can have been lost.
  if (!guest) return player.push(GUEST_STATUS, { id, status: LEAVING, pointId: 0 });
  guest.status = nextStep(player, guest);
  guest.statusUpdateTime = nowOf(player);
  if (guest.status === LEAVING) state.guests = state.guests.filter((other) => other.id !== id);
  player.push(GUEST_STATUS, guest);
}

/** An inn that was made before the player had a partner takes on the first one who joins him. */
function hireFirstWaiter(player: Player) {
  const state = innOf(player);
  const partner = !state.hasHired && ownWarriors(player).find(({ templateId }) => templateId !== PROTAGONIST);
  if (!partner) return;
  const place = state.staff.find(({ type }) => type === WAITER)!;
  place.warriorId ||= partner.templateId;
  state.hasHired = true;
  player.push(PLACE_CHANGED, place);
}

export default remote({
  methods: {
    refreshGuest: takes([], (player) => {
      const state = innOf(player);
      const room = LONGEST_QUEUE - state.guests.filter(({ status }) => status <= QUEUED).length;
      if (state.turnsNextAway || room <= 0 || !isOpen(player)) {
        state.turnsNextAway = false;
        return player.push(NOBODY_COMES, null);
      }
      hireFirstWaiter(player);
      const party = Math.min(room, state.inn.yaoheFinishTime > nowOf(player) ? 2 : 1);
      const guests = Array.from({ length: party }, (_, i) => newGuest(player, i * APART));
      state.guests.push(...guests);
      player.push(GUESTS_COME, guests);
    }),

    updateGuestStatus: takes([listOf(int)], (player, ids) => {
      for (const id of ids) goOn(player, id);
    }),

    receiveGratuity: takes([listOf(int)], (player, ids) => {
      const taken = tipsOf(player).filter(({ id }) => ids.includes(id));
      if (!taken.length) player.refuse('打賞已經不在桌上了');
      innOf(player).tips = tipsOf(player).filter(({ id }) => !ids.includes(id));
      const goods = taken.flatMap(({ awardsMap }) => Object.entries(awardsMap).map(([id, num]) => ({ id: +id, num })));
      player.bag.give(goods, true);
      player.push(TIPS_TAKEN, taken);
      for (const _ of taken) progress(player, 'innTip');
    }),
  },

  areas: (player) => ({ innData: { gratuityList: tipsOf(player) } }),

  enter(player) {
    innOf(player).guests = [];
  },

  switches: {
    客棧打賞: (player) => leaveTip(player, chairsOf(player)[0].table),
    客棧謝絕下一位客人: (player) => {
      innOf(player).turnsNextAway = true;
    },
  },
});
