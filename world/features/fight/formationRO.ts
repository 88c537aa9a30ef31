import { int, mapOf, text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { PROTAGONIST } from '../warrior/heroes';
import { warriorOf } from '../warrior/warriors';
import { takeField } from './fightFormation';
import { type Cells, GENERAL, roomOf, saveDefault } from './fightLineup';
import { defaultRecord, formationRecords, presetRecord, presetsOf, pushFormations } from './keptFormations';

declare module '../../game/remote' {
  interface Remote {
    /** By the type of formation: refuses while that can't be changed. */
    lineupLocks?: Record<number, (player: Player) => void>;
  }
}

const SAVED = 2302;
const RENAMED = 2304;
const EMPLOYED = 2305;

/** A letter counts 1, a Chinese character 2. */
const NAME_WIDTH = 8;

function openPreset(player: Player, id: number) {
  const { levelReq = 0 } = row('preinstallFormation', id) ?? player.refuse('編組不存在');
  if (player.profile.level < levelReq) player.refuse('編組尚未開啟');
  return (presetsOf(player)[id] ??= {});
}

/** Refuses heroes who can't stand so in a formation of that type. */
function checked(player: Player, type: number, cells: Cells): Cells {
  const { noMajor } = row('formationType', type) ?? player.refuse('陣型不存在');
  const { open, most, mayJoin } = roomOf(player, type);
  const taken = Object.values(cells);
  if (!noMajor && !(PROTAGONIST in cells)) player.refuse('主角必須上陣');
  if (!taken.length) player.refuse('陣上至少需要1個夥伴');
  if (taken.length > most) player.refuse('上陣人數已達上限！');
  if (new Set(taken).size < taken.length || !taken.every((pos) => open.includes(pos))) player.refuse('該位置尚未開放');
  if (!Object.keys(cells).every((id) => mayJoin(warriorOf(player, Number(id))))) player.refuse('夥伴等級不足');
  return cells;
}

/** The line-ups that the player keeps between his fights. */
export default remote({
  methods: {
    getFormationData: pushFormations,
    getFormationByType: takes([int], pushFormations),

    savePreinstallFormation: takes([int, mapOf(int)], (player, id, cells) => {
      openPreset(player, id).cells = checked(player, GENERAL, cells);
      player.push(SAVED, presetRecord(player, id));
    }),

    updateDefaultFormation: takes([int, mapOf(int)], (player, type, cells) => {
      player.world.remotes.find('lineupLocks', type)?.(player);
      saveDefault(player, type, checked(player, type, cells));
      player.push(SAVED, defaultRecord(player, type));
    }),

    changeFormationName: takes([int, text], (player, id, name) => {
      const width = [...name].reduce((sum, letter) => sum + (letter.codePointAt(0)! > 128 ? 2 : 1), 0);
      if (!name.trim() || width > NAME_WIDTH) player.refuse('陣型名稱不合規則');
      openPreset(player, id).name = name;
      player.push(RENAMED, presetRecord(player, id));
    }),

    /**
     * With the number of a fight that is being arranged, the preset takes the field of one of its teams, from 0, and leaves the
     * line-up alone.
     */
    employFormation: takes([int, int, int], (player, id, fightId, team) => {
      const cells = openPreset(player, id).cells ?? player.refuse('該編組還沒有夥伴');
      if (fightId) {
        takeField(player, fightId, cells, team);
        return;
      }
      saveDefault(player, GENERAL, cells);
      player.push(EMPLOYED, defaultRecord(player, GENERAL));
    }),
  },

  areas: (player) => ({ formationData: { formationList: formationRecords(player) } }),
});
