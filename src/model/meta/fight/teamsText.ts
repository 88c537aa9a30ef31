import type { Placed } from './PreinstallFormation';

const CELLS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** All teams, cell by cell: "1002,0,0,0,1001,0,0,0,0#…". */
export function teamsText(teams: readonly (readonly Placed[])[]): string {
  const cellsOf = (team: readonly Placed[]) =>
    CELLS.map((cell) => team.find(({ pos }) => pos === cell)?.templateId ?? 0).join(',');
  return teams.map(cellsOf).join('#');
}
