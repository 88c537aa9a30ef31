import type { FormationRecord } from '@/model/meta/fight/PreinstallFormation';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { rowsOf } from '../../sheets';
import { type Cells, defaultCells } from './fightLineup';

const ALL_FORMATIONS = 2301;

interface Preset {
  name?: string;
  cells?: Cells;
}

/** By their rows of "preinstallFormation". */
export const presetsOf = area('presets', ({ practised }): Record<number, Preset> => {
  if (!practised) return {};
  return {
    1: { name: '速攻', cells: { 101: 1, 225: 0, 213: 2, 206: 3, 211: 7, 212: 8 } },
    2: { cells: { 223: 1, 205: 0, 101: 4, 216: 7 } },
  };
});

const listOf = (cells: Cells) => Object.entries(cells).map(([id, pos]) => ({ templateId: Number(id), pos }));

export function presetRecord(player: Player, templateId: number): FormationRecord {
  const { name, cells = {} } = presetsOf(player)[templateId] ?? {};
  return { templateId, type: 0, name, warriorList: listOf(cells) };
}

export const defaultRecord = (player: Player, type: number): FormationRecord => ({
  templateId: 0,
  type,
  warriorList: listOf(defaultCells(player, type)),
});

export const formationRecords = (player: Player): FormationRecord[] => [
  ...rowsOf('formationType').map(({ id = 0 }) => defaultRecord(player, id)),
  ...rowsOf('preinstallFormation').map(({ id = 0 }) => presetRecord(player, id)),
];

export function pushFormations(player: Player) {
  player.push(ALL_FORMATIONS, formationRecords(player));
}
