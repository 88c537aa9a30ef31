/*
 * Leads a player up the points of a tower in strict order, with two teams fighting at each. The
 * highest point won is the whole measure of progress: it decides which point may be attacked next
 * and which floor awards are due. An attack opens the fight, and the result handler passes a
 * victory to win, which moves progress on. Floor awards are claimed separately and remembered by
 * floor, while the arranged teams are stored by syncFormation and read again when a fight needs
 * them.
 */
import { AWARD_AHEAD, AWARD_DUE, AWARD_TAKEN } from '@/model/meta/trial/ResonateArenaData';
import { area } from '../../game/area';
import { int, text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import type { Cells } from '../fight/fightLineup';
import { openFight } from '../fight/fights';
import { dealTeams, readTeams, teamRecord } from '../fight/teams';
import { ownWarriors } from '../warrior/warriors';
import { heroesIn, numbered } from './ladder';
import { FLOORS, guardsOf, pointIds } from './resonanceTower';

const STATE = 44801;
const TEAMS = 44802;
const SAVED = 44803;
const WON = 44804;
const AWARDED = 44805;

const RESONANCE = 35;
const FEATURE = 10030702;
const TEAM_TYPE = 15;
const TEAM_COUNT = 2;
const [AURA, COPPER] = [10100151, 10100011];
/** Who has played for long stands before the sixth point of the second floor. */
const FIRST_PASSED = 205;

const towerOf = area('resonateArena', ({ practised }) => ({
  /** The last point that was won. */
  passed: practised ? FIRST_PASSED : 0,
  awarded: [] as number[],
  /** As he has arranged them; null: nobody has. */
  teams: null as Cells[] | null,
}));

/**
 * The highest point of a floor, such as 208 for floor 2; winning it makes that floor's award due.
 */
const lastOf = (floor: number) => pointIds.findLast((id) => Math.floor(id / 100) === floor)!;
/**
 * Searching the ascending list skips the gap between floors, so 108 is followed by 201. After the
 * last point it yields undefined, and then no attack is accepted.
 */
const nextOf = (player: Player) => pointIds.find((id) => id > towerOf(player).passed);

function stateOf(player: Player) {
  const { passed: currentPointId, awarded } = towerOf(player);
  // With 205 passed, floor 1 is due because its last point is 108, while floors 2 and 3 are still
  // ahead. A claimed floor shows as taken.
  const resonateArenaAwardList = FLOORS.map((templateId) => ({
    templateId,
    received: awarded.includes(templateId)
      ? AWARD_TAKEN
      : currentPointId >= lastOf(templateId)
        ? AWARD_DUE
        : AWARD_AHEAD,
  }));
  return { currentPointId, resonateArenaAwardList };
}

/**
 * Dealt teams are not stored here, so teams stays null until the player saves an arrangement.
 */
const teamsOf = (player: Player) => towerOf(player).teams ?? dealTeams(player, TEAM_TYPE, TEAM_COUNT);

const teamsFor = (player: Player) =>
  teamRecord(player, RESONANCE, teamsOf(player), { playerId: player.profile.id, name: player.profile.name });

function attack(player: Player, id: number) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  // Fewer warriors than teams would leave a team with nobody in it.
  if (ownWarriors(player).length < TEAM_COUNT) player.refuse('招募更多夥伴可以參與登仙臺');
  if (id !== nextOf(player)) player.refuse(id <= towerOf(player).passed ? '該關卡已通過' : '請先通過前面的關卡');
  const { name, teams = [] } = needRow('resonatePoint', id);
  // Point 206 is the 14th from the bottom, so its guards have level 8 + 3 * 14 = 50.
  const { level, fc } = guardsOf(id);
  const enemyTeams = teams.map((forms, team) => numbered(heroesIn(forms, level, fc), id, team));
  openFight(player, RESONANCE, id, { name: `${name}守衛`, enemyTeams });
}

function win(player: Player, id: number) {
  // Checked again, since progress may have changed after the fight was opened; a repeated victory
  // must not count twice.
  if (id !== nextOf(player)) return;
  towerOf(player).passed = id;
  player.push(WON, stateOf(player));
}

function receiveFloorAward(player: Player, floor: number) {
  const { awards = [] } = row('resonatePointFloor', floor) ?? player.refuse('獎勵不存在');
  const { passed, awarded } = towerOf(player);
  if (passed < lastOf(floor)) player.refuse('尚未通過這一層');
  if (awarded.includes(floor)) player.refuse('獎勵已領取');
  // Noted before the push, so that the state sent along already shows the floor as taken.
  awarded.push(floor);
  player.bag.give(awards);
  player.push(AWARDED, { ...stateOf(player), templateId: floor });
}

export default remote({
  today: [['receiveFloorAward', 1]],

  methods: {
    getResonateArena: (player) => player.push(STATE, stateOf(player)),
    getFormation: (player) => player.push(TEAMS, teamsFor(player)),
    syncFormation: takes([text], (player, teams) => {
      // The text from the client goes through readTeams first, and the answer is built from what
      // was stored.
      towerOf(player).teams = readTeams(player, TEAM_TYPE, TEAM_COUNT, teams);
      player.push(SAVED, teamsFor(player));
    }),
    attackResonateArena: takes([int], attack),
    receiveFloorAward: takes([int], receiveFloorAward),
  },
  areas: (player) => ({ resonateArenaData: stateOf(player) }),
  fights: {
    [RESONANCE]: {
      teams: teamsOf,
      result(player, { defender }, won) {
        if (won) win(player, defender!.playerId!);
        const reliableList = [
          { id: AURA, num: 60 },
          { id: COPPER, num: 3000 },
        ];
        return { reliableList: won ? reliableList : [] };
      },
    },
  },
  switches: {
    '登仙臺通過 (關卡)': (player, value) => {
      // Rounds down to an existing point: 150 becomes 108. Text that is no number, or a value
      // below the first point, resets the tower to 0.
      towerOf(player).passed = pointIds.findLast((id) => id <= (Number(value) || 0)) ?? 0;
      player.push(STATE, stateOf(player));
    },
  },
});
