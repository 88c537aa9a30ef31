/*
 * Moves a festival race on by one tick a second and lets players cast skills into it. A tick
 * closes lapsed skills, lets pets and residents cast, ranks whoever has arrived and sends the
 * onlookers all changes in one batch; with no runner left, it calls settleRace. No position is
 * stored: arrivals follow from the skills in a pet's two lists, so skills must start in cast and
 * end in endSkill. Bags dropped to bettors fill the stock in their bet, which castOwn spends.
 */
import { chance } from '@/engine/time/sources';
import type { PetSkill } from '@/model/meta/festival/race/RacePet';
import type { SkillChange } from '@/model/service/activity/festival/PetRaceService';
import { SECOND } from '@/utils/spans';
import { residents } from '../../../game/neighbours';
import type { Player } from '../../../game/Player';
import type { World } from '../../../game/World';
import { needRow, row } from '../../../sheets';
import { betOf, bettors, onlookers, settleRace } from './bets';
import { arrivalOf, between, FAST, hasArrived, isRacing, type Racer, raceOf, SHIELD, SLOW, skills } from './race';

const [OWN_CHANGE, BLOCKED, BAG, CHANGES] = [44651, 44654, 44655, 44663] as const;
/** In each second, one of the residents casts a skill. */
const CASTS = 0.08;
const BAG_LIFE = 45 * SECOND;
const BAG_GAP = Number(needRow('constant', 7440).value) * SECOND;

/**
 * Worlds whose chain of timers is alive. It keeps a repeated playRace from starting a second
 * chain, which would tick twice a second.
 */
const running = new WeakSet<World>();

/** Runs the race, second by second. One that nobody has bet on or watches stands still, and is made up for by the time. */
export function playRace(world: World) {
  if (running.has(world) || !isRacing(world) || raceOf(world).isOver) return;
  running.add(world);
  const next = () => {
    const now = world.clock.now();
    // Waits for the next whole second of the clock: at 12,340 ms that is 660 ms. The bags below
    // count on these even beats.
    world.after(SECOND - (now % SECOND), () => {
      const isWanted = bettors(world).length + onlookers(world).length > 0;
      if (isRacing(world) && !raceOf(world).isOver && isWanted) {
        tick(world);
        next();
      } else running.delete(world);
    });
  };
  next();
}

function tick(world: World) {
  const race = raceOf(world);
  const now = world.clock.now();
  const changes = race.pets.flatMap((pet) => endSkills(pet, now));
  // Fixed before this second's casts, so a pet that has arrived can neither cast nor be a target.
  const runners = race.pets.filter((pet) => !hasArrived(world, pet));

  for (const pet of runners) {
    if (!pet.ownAt || now < race.startTime + pet.ownAt) continue;
    pet.ownAt = 0;
    const { skillId } = row('racePet', pet.templateId)!;
    const rivals = runners.filter((one) => one !== pet);
    // A slowing goes to a random rival. With no rival left, between(0, -1) gives 0, the list has
    // nothing there, and the pet itself is taken.
    const target = skillId === SLOW ? (rivals[between(0, rivals.length - 1)] ?? pet) : pet;
    changes.push(cast(world, 0, skillId!, target).change);
  }
  if (runners.length && !race.favourite && chance() < CASTS) {
    const { profileId } = residents[between(0, residents.length - 1)];
    changes.push(cast(world, profileId, between(FAST, SHIELD), runners[between(0, runners.length - 1)]).change);
  }

  // Several may arrive between two ticks, above all after a pause, so they are sorted by arrival
  // before they get ranks.
  const placed = race.pets.filter((pet) => !pet.rank && !runners.includes(pet));
  placed.sort((a, b) => arrivalOf(world, a) - arrivalOf(world, b));
  // The highest rank is read anew for each pet: with two already placed, the next two become 3 and
  // 4.
  for (const pet of placed) pet.rank = Math.max(...race.pets.map(({ rank }) => rank)) + 1;
  const racePetMap = Object.fromEntries(placed.map(({ templateId, rank }) => [templateId, rank]));
  if (changes.length || placed.length) tell(world, { changVOList: changes, racePetMap });

  // Bags fall by the world's clock, not by the race's start: with a gap of 30 s, whenever its
  // seconds divide by 30.
  if (!runners.length) settleRace(world);
  else if (Math.floor(now / SECOND) % (BAG_GAP / SECOND) === 0) dropBags(world, now);
}

const tell = (
  world: World,
  batch: { changVOList: SkillChange[]; racePetMap?: Record<number, number> },
  but?: Player,
) => {
  for (const player of onlookers(world)) if (player !== but) player.push(CHANGES, batch);
};

function endSkills(pet: Racer, now: number): SkillChange[] {
  const ended = pet.buffList.filter(({ endTime }) => endTime <= now);
  return ended.map((skill) => endSkill(pet, skill));
}

/** It no longer acts, and still counts for how far the pet has come. */
function endSkill(pet: Racer, skill: PetSkill): SkillChange {
  // Matched by id, since cast hands in a copy of the shield with an earlier end.
  pet.buffList = pet.buffList.filter(({ id }) => id !== skill.id);
  pet.changeBuffList.push(skill);
  return { templateId: pet.templateId, remBuffList: [{ id: skill.id }], changeBuff: skill };
}

function cast(world: World, profileId: number, templateId: number, pet: Racer) {
  const [race, now] = [raceOf(world), world.clock.now()];
  const shield = pet.buffList.find((skill) => skill.templateId === SHIELD);
  // The slowing is not stored; it uses up the shield. One raised at 20 s and hit at 25 s ends at
  // 25 s instead of 40 s.
  if (templateId === SLOW && shield) {
    return { isBlocked: true, change: endSkill(pet, { ...shield, endTime: now }) };
  }
  const { rate, lasts } = skills[templateId];
  // prepareRace leaves lastSkill alone, so ids keep rising from one race to the next.
  const skill = { id: ++race.lastSkill, templateId, profileId, startTime: now, endTime: now + lasts, rate };
  pet.buffList.push(skill);
  return { isBlocked: false, change: { templateId: pet.templateId, addBuff: skill } };
}

/** The caster hears of it by codes of his own. */
export function castOwn(player: Player, skillId: number, petId: number) {
  const { world } = player;
  const { buffs } = betOf(player);
  const pet = raceOf(world).pets.find(({ templateId }) => templateId === petId);
  if (!pet || hasArrived(world, pet)) player.refuse('已到達終點');
  // Written as a negation so that a skill the player never had is refused too: undefined > 0 is
  // false.
  if (!(buffs[skillId] > 0)) player.refuse('技能次數不足');
  buffs[skillId]--;
  const { isBlocked, change } = cast(world, player.profile.id, skillId, pet);
  if (isBlocked) player.push(BLOCKED, skillId);
  player.push(OWN_CHANGE, change);
  tell(world, { changVOList: [change] }, player);
}

function dropBags(world: World, time: number) {
  for (const player of bettors(world)) {
    if (player.connection) dropBag(player, time);
  }
}

export function dropBag(player: Player, time: number) {
  const bet = betOf(player);
  const id = ++bet.lastBag;
  const skillId = between(FAST, SHIELD);
  // Lapsed bags are cleared with each new one. The limit must match openBag: a bag is good for
  // less than 45 s, and gone at exactly 45 s.
  bet.bags = [...bet.bags.filter((bag) => bag.time + BAG_LIFE > time), { id, skillId, time }];
  player.push(BAG, { id, type: skillId });
}

/** The skill within, or 0 when it has lain for too long. */
export function openBag(player: Player, id: number): number {
  const bet = betOf(player);
  const bag = bet.bags.find((one) => one.id === id);
  // Taken out before the checks, so a bag can be opened once at most, even when it yields nothing.
  bet.bags = bet.bags.filter((one) => one !== bag);
  if (!bag || !isRacing(player.world) || bag.time + BAG_LIFE <= player.world.clock.now()) return 0;
  bet.buffs[bag.skillId] = (bet.buffs[bag.skillId] ?? 0) + 1;
  return bag.skillId;
}
