/*
 * Answers the client's calls about the gu tower. The client first asks for a line-up, which is
 * only a proposal, then sends its own arrangement back to start the fight. Both ways pass
 * openPoint and roomAt, so they agree on what is allowed, and both build the field with arrange.
 * The result turns a victory into stars, which open the next point and count towards the floor's
 * awards. Best stars and received awards are kept for each player in the guTower area.
 */
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { area } from '../../game/area';
import { int, listOf, record } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { ATTACKER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import {
  armProtagonist,
  type Cells,
  fitInto,
  heroesOn,
  lineUp,
  OFF_FIELD,
  powerOf,
  roomOn,
} from '../fight/fightLineup';
import { ARRANGING, currentFight, enemiesOf, FIGHTING, openFight, roundOf } from '../fight/fights';
import { PROTAGONIST } from '../warrior/heroes';
import { type GuPoint, guFloors, guPointOf, guPoints, PROTECTED, starAwards } from './guFloors';
import { recordsOf } from './pointRecords';

const FORMATION = 44630;
const FIGHT_END = 44631;
const AWARDED = 44632;
const RECORDS = 44633;

const FEATURE = 1005010203;
const GU_FIGHT = 41;
const CHALLENGES = 2190;
/**
 * A victory in this many rounds or fewer earns the second star.
 */
const QUICK_ROUNDS = 5;
const NO_CHALLENGES = '今日挑戰次數已用盡';

/**
 * The types by which the client marks an entry in its arrangement.
 */
const [OWN, ALLY] = [1, 2];
/** Who must be protected, and is none of the player's heroes. */
const PROTECTED_FIGHTER = 4;
/**
 * Marks the protected fighter in the line-up, so that start can exempt him from the check on
 * heroes.
 */
const ALLY_ID = 20_001;

/**
 * A practised player begins with 3, 2 and 3 stars on the first three points, 8 in all, and with
 * award 11 already taken.
 */
const guOf = area('guTower', ({ practised }) => ({
  /** A point's conditions that were met at best, counted. */
  stars: (practised ? { 1: 3, 2: 2, 3: 3 } : {}) as Record<number, number>,
  awards: practised ? [11] : [],
}));

const isOf = (floor: number) => (point: GuPoint) => point.floor === floor;

/**
 * An award's id is its floor times ten plus a digit, so 11 belongs to floor 1; the filter relies
 * on this. Points not yet won appear with 0 stars, not left out.
 */
function floorRecord(player: Player, floor: number) {
  const { stars, awards } = guOf(player);
  return {
    templateId: floor,
    pointStarMap: Object.fromEntries(guPoints.filter(isOf(floor)).map(({ id }) => [id, stars[id] ?? 0])),
    pointAwardReceiveds: starAwards
      .filter(({ id }) => awards.includes(id) && Math.floor(id / 10) === floor)
      .map(({ id }) => id),
  };
}

/** The points are fought in their order, and a floor opens with its level. */
function openPoint(player: Player, id: number): GuPoint {
  // Floors are numbered from 1 without gaps, as the index below assumes.
  const point = guPointOf(id) ?? player.refuse('關卡不存在');
  const { stars } = guOf(player);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  if (guFloors[point.floor - 1].levelLimit > player.profile.level) player.refuse('等級不足');
  // One star on the point before is enough.
  if (id > 1 && !stars[id - 1]) player.refuse('前置關卡未通關');
  // A point already won can be fought again with no challenges left, because only a first victory
  // spends one.
  if (!stars[id] && player.counter(CHALLENGES).left <= 0) player.refuse(NO_CHALLENGES);
  return point;
}

/** The cells that the player may use there, and how many heroes he may bring. */
function roomAt(player: Player, { id, cells }: GuPoint) {
  // The line-up is looked up under point 0 whichever point is fought. A cell must be open to the
  // player, belong to this point and not be the protected fighter's.
  const room = roomOn(player, { type: GU_FIGHT, point: 0 });
  return { ...room, open: room.open.filter((cell) => cells.includes(cell) && cell !== PROTECTED[id]?.pos) };
}

/** His heroes on those cells, and whoever must be protected. */
function arrange(player: Player, point: GuPoint, attacker: FightFormationRecord, cells: Cells) {
  // Changes the attacker in place, which the prepare step of start relies on. Reserves are
  // included, so a hero from the bench can take a cell; a hero missing from cells goes off the
  // field.
  const heroes = [...(attacker.warriorList ?? []), ...(attacker.candidateList ?? [])];
  for (const hero of heroes) hero.pos = cells[hero.templateId] ?? OFF_FIELD;
  const field = heroes.filter(({ pos }) => pos !== OFF_FIELD);
  const ally = PROTECTED[point.id];
  if (ally) {
    const { warrior, pos } = ally;
    const { level = 1 } = point.guard;
    // At level 10 the protected fighter has 400 + 1200 = 1600 life.
    const life = { hp: 400 + 120 * level, maxHp: 400 + 120 * level };
    // He joins field but not heroes, and so can't turn up among the candidates below.
    field.push({ id: ALLY_ID, templateId: warrior, warriorId: warrior, type: PROTECTED_FIGHTER, pos, level, ...life });
  }
  // Comes before powerOf, so that the power counts the protagonist as armed.
  armProtagonist(player, field);
  const candidateList = heroes.filter(({ pos }) => pos === OFF_FIELD);
  return Object.assign(attacker, { warriorList: field, candidateList, fc: powerOf(field) });
}

/** The line-up as it would begin. Nothing of it is kept: the client arranges it, and sends it with its start. */
function sendFormation(player: Player, id: number) {
  // No fight is opened here and no challenge spent.
  const point = openPoint(player, id);
  const { profile } = player;
  const side = lineUp(player, { type: GU_FIGHT, point: 0 });
  const heroes = side.warriorList ?? [];
  // The player's usual places are wishes; fitInto settles them within the cells this point allows.
  const wished = Object.fromEntries(heroes.map(({ templateId, pos }) => [templateId, pos!]));
  const cells = fitInto(roomAt(player, point), heroes, wished);
  const warriorList = enemiesOf(GU_FIGHT, needRow('pvePoint', point.guard.point).warriors);
  const { name } = point.guard;
  player.push(FORMATION, {
    id: 0,
    type: GU_FIGHT,
    status: ARRANGING,
    name,
    attacker: arrange(player, point, { id: 1, playerId: profile.id, name: profile.name, ...side }, cells),
    defender: { id: 2, playerId: id, name, fc: powerOf(warriorList), warriorList },
  });
}

interface Wish {
  warriorId: number;
  type: number;
  position: number;
}

/**
 * Checks the client's arrangement in full before openFight; what needs the real heroes is checked
 * in prepare.
 */
function start(player: Player, id: number, wishes: Wish[]) {
  const point = openPoint(player, id);
  const own = wishes.filter(({ type }) => type === OWN);
  const allies = wishes.filter(({ type }) => type === ALLY);
  const ally = PROTECTED[id];
  // Where someone is protected, exactly one such entry must name him in his cell; elsewhere there
  // must be none.
  const isAllyInPlace = ally
    ? allies.length === 1 && allies[0].warriorId === ally.warrior && allies[0].position === ally.pos
    : !allies.length;
  if (!isAllyInPlace) player.refuse('被保護對象不能改變位置');
  const { open, most, mayJoin } = roomAt(player, point);
  const cells: Cells = Object.fromEntries(own.map(({ warriorId, position }) => [warriorId, position]));
  // Catches repeated cells and repeated heroes alike: three entries with two in one cell leave
  // two, and a hero named twice has a single key in cells.
  const taken = new Set(Object.values(cells));
  if (!(PROTAGONIST in cells)) player.refuse('主角不能下陣');
  if (taken.size !== own.length || own.some(({ position }) => !open.includes(position)))
    player.refuse('當前位置不可上陣');
  if (own.length > most) player.refuse('上陣人數已達上限！');
  openFight(player, GU_FIGHT, id, {
    name: point.guard.name,
    status: FIGHTING,
    prepare(attacker) {
      arrange(player, point, attacker, cells);
      const heroes = heroesOn(attacker.warriorList);
      // An id that the player has no hero for finds nobody in arrange, so the field comes out
      // shorter than the wishes.
      if (heroes.length !== own.length) player.refuse('夥伴不存在');
      if (!attacker.warriorList!.every((hero) => hero.id === ALLY_ID || mayJoin(hero))) player.refuse('夥伴等級不足');
    },
  });
}

/** The player has all stars of so many points, and no others. */
export function passGuPoints(player: Player, count: number) {
  // A negative count must become 0, as slice would count it from the end and pass nearly
  // everything.
  const passed = guPoints.slice(0, Math.max(0, count));
  guOf(player).stars = Object.fromEntries(passed.map(({ id, stars }) => [id, stars.length]));
  // Each floor is sent anew, with 0 for no current point.
  for (const { id } of guFloors) player.push(FIGHT_END, { ...floorRecord(player, id), currentPointId: 0 });
}

/**
 * Hands out at once every award of the floor that the stars reach and that hasn't been taken.
 * Eight stars meet a starNum of 8, as the bound is inclusive.
 */
function receiveAwards(player: Player, floor: number) {
  const { pointStarMap, pointAwardReceiveds } = floorRecord(player, floor);
  const total = Object.values(pointStarMap).reduce((sum, stars) => sum + stars, 0);
  const due = starAwards.filter(
    (award) => award.floor === floor && award.starNum <= total && !pointAwardReceiveds.includes(award.id),
  );
  if (!due.length) player.refuse('當前沒有可領取的獎勵');
  for (const { id, awards } of due) {
    guOf(player).awards.push(id);
    player.bag.give(awards);
  }
  // Read again, because the list taken above was filtered before the new ids were added.
  player.push(AWARDED, floorRecord(player, floor).pointAwardReceiveds);
}

export default remote({
  methods: {
    getGuTowerFormation: takes([int], sendFormation),
    initTowerFight: takes(
      [int, record({ warriorList: listOf(record({ warriorId: int, type: int, position: int })) })],
      (player, id, { warriorList }) => start(player, id, warriorList),
    ),
    receiveGuTowerProgressAward: takes([int], receiveAwards),
    getGuTowerPointRecords: takes([int], (player, id) => {
      const point = guPointOf(id) ?? player.refuse('關卡不存在');
      // Floors that ask for level 70 or more answer with an empty list.
      const isKnown = guFloors[point.floor - 1].levelLimit < 70;
      player.push(RECORDS, isKnown ? recordsOf(player.world, GU_FIGHT, id) : []);
    }),
  },
  areas: (player) => ({ guTowerData: { guTowerList: guFloors.map(({ id }) => floorRecord(player, id)) } }),
  fights: {
    [GU_FIGHT]: {
      // The fight's id is the point's; the guard's own point names the enemies.
      point: (id) => guPointOf(id)?.guard.point ?? id,
      result(player, { attacker, defender }, won) {
        const point = guPointOf(defender!.playerId!);
        const fight = currentFight(player);
        if (!point || !fight) return {};
        // Plays the fight through and compares the number on the attacker's side with the line-up,
        // in which the protected fighter counts too.
        const isWhole = playFight(fight).of(ATTACKER).length === attacker!.warriorList!.length;
        // Lists the conditions met, not their number: a whole team winning in 7 rounds gives 1 and
        // 3, which is kept as two stars.
        const stars = won ? [1, ...(roundOf(fight) <= QUICK_ROUNDS ? [2] : []), ...(isWhole ? [3] : [])] : [];
        if (!won) return { stars };
        const state = guOf(player);
        // Must be read before the stars are stored below; it decides both the spent challenge and
        // the awards.
        const isFirst = !state.stars[point.id];
        if (isFirst) player.counter(CHALLENGES).spend();
        // A weaker repeat never lowers the best result.
        state.stars[point.id] = Math.max(stars.length, state.stars[point.id] ?? 0);
        player.push(FIGHT_END, { ...floorRecord(player, point.floor), currentPointId: point.id });
        return { stars, reliableList: isFirst ? point.awards : [] };
      },
    },
  },
  switches: {
    '蠱塔 (通關到第幾關)': (player, value) => passGuPoints(player, Number(value) || 0),
  },
});
