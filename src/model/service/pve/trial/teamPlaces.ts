import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { Team } from '@/model/meta/trial/Team';

/** Where a hero of that player goes when he asks for a cell, or why he can't: a message of one or two lines. */
export function findPlace(
  team: Team,
  owner: number,
  templateId: number,
  position: number,
): { pos: number } | { refusal: [string, string?] } {
  const own = team.getWarriorsOf(owner);
  const column = team.getColumnOf(owner);
  const at = (pos: number): FightWarrior | undefined => team.warriorList.find((warrior) => warrior.pos === pos);

  if (team.getWarriorByTemplateId(templateId, owner)) {
    const leavesColumn = position >= 0 && position % 3 !== column;
    return leavesColumn ? { refusal: ['不能改變夥伴所在豎列', '將所有夥伴下陣可重新選列'] } : { pos: position };
  }
  const occupant = at(position);
  if (occupant) return occupant.profileId === owner ? { pos: position } : { refusal: ['不能替換其他隊友的夥伴'] };
  if (own.length >= Team.MOST_WARRIORS) return { refusal: ['每個隊員最多上陣兩個夥伴'] };
  // For a newcomer the first cell means any.
  if (position <= 0) {
    const cells = column < 0 ? [team.getFreeColumn()] : [column, column + 3, column + 6];
    return { pos: cells.find((pos) => pos >= 0 && !at(pos)) ?? position };
  }
  if (team.warriorList.some(({ col, profileId }) => col === position % 3 && profileId !== owner)) {
    return { refusal: ['不能與其他隊員的夥伴在同一列', '雙方所有夥伴下陣可重新選列'] };
  }
  if (column >= 0 && position % 3 !== column) return { refusal: ['自己的夥伴必須在同一列'] };
  return { pos: position };
}
