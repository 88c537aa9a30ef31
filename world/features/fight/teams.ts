import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightTeamRecord } from '@/model/meta/fight/FightTeam';
import type { Player } from '../../game/Player';
import { PROTAGONIST } from '../warrior/heroes';
import { attributesOf, fightingCapacity, ownWarriors } from '../warrior/warriors';
import { armProtagonist, type Cells, fitInto, lineUp, OFF_FIELD, powerOf, roomOf } from './fightLineup';

const CELLS = 9;

/** The protagonist leads the first team; the others take turns by their power, so that no team is much weaker. */
export function dealTeams(player: Player, formationType: number, count: number): Cells[] {
  const room = roomOf(player, formationType);
  const heroes = ownWarriors(player)
    .map((warrior) => ({ ...warrior, fc: fightingCapacity(attributesOf(player, warrior)) }))
    .sort((a, b) => Number(b.templateId === PROTAGONIST) - Number(a.templateId === PROTAGONIST) || b.fc - a.fc);
  return Array.from({ length: count }, (_, team) =>
    fitInto(
      room,
      heroes.filter((_, i) => i % count === team),
      {},
    ),
  );
}

/** Nine templates a team, 0 for a free cell, as in "1002,0,0,0,1001,0,0,0,0#…". Refuses what can't stand so. */
export function readTeams(player: Player, formationType: number, count: number, text: string): Cells[] {
  const teams = text.split('#').map((team) => team.split(',').map(Number));
  if (teams.length !== count || teams.some((team) => team.length !== CELLS)) player.refuse('編組有誤');
  const { open, most, mayJoin } = roomOf(player, formationType);
  const own = new Map(ownWarriors(player).map((warrior) => [warrior.templateId, warrior]));
  const placed = teams.flat().filter(Boolean);
  if (new Set(placed).size < placed.length) player.refuse('同一夥伴不能在兩隊上陣');
  return teams.map((team) => {
    const cells: Cells = {};
    for (const [pos, templateId] of team.entries()) {
      if (!templateId) continue;
      if (!open.includes(pos)) player.refuse('該位置尚未開放');
      if (!mayJoin(own.get(templateId) ?? player.refuse('夥伴不存在'))) player.refuse('夥伴等級不足');
      cells[templateId] = pos;
    }
    const { length } = Object.keys(cells);
    if (!length) player.refuse('陣上至少需要1個夥伴');
    if (length > most) player.refuse('上陣人數已達上限！');
    return cells;
  });
}

/** The teams as fights and screens of formations get them. `side`: who and what all of them have in common. */
export function teamRecord(player: Player, type: number, teams: Cells[], side: FightFormationRecord): FightTeamRecord {
  const { warriorList = [], candidateList = [], elfList } = lineUp(player, { type, point: 0 });
  const heroes = [...warriorList, ...candidateList];
  const formationList = teams.map((cells) => {
    const field = heroes.flatMap((hero) => (hero.templateId in cells ? { ...hero, pos: cells[hero.templateId] } : []));
    armProtagonist(player, field);
    return { ...side, fc: powerOf(field), warriorList: field, elfList };
  });
  const isFree = ({ templateId }: { templateId: number }) => teams.every((cells) => !(templateId in cells));
  return {
    name: player.profile.name,
    sid: Number(player.profile.sid),
    formationList,
    candidateList: heroes.filter(isFree).map((hero) => ({ ...hero, pos: OFF_FIELD })),
  };
}
