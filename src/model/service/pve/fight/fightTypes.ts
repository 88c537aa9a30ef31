import { CounterId } from '@/conf/profile/CounterId';
import type { NoticeOf } from '@/core/mvc';
import type { FightParams } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import {
  ApexPreFightFormationCmd,
  ArenaFightFormationCmd,
  ClanBattleFightFormationCmd,
  DragonPreFightFormationCmd,
  type FightFormationCmd,
  ResonateArenaFightFormationCmd,
  SharpPlusFightFormationCmd,
} from '@/modules/fight/commands';

type StartRequest = [remote: string, method: string, args: unknown[]];

interface FightType {
  /** Asks the server for the fight. Kinds without it are started by the service that owns them. */
  start?(params: FightParams): StartRequest;
  /** The scene that hears this notification shows the fight itself. */
  announce?: NoticeOf<FightRecord>;
  formation?: typeof FightFormationCmd;
  /** After a defeat its point says how to do better. */
  guides?: boolean;
  /** The counter of its tries: whoever has used them up is offered a gift. */
  tries?: number;
}

declare module '@/core/mvc' {
  interface Notifications {
    APEX_START_PRE_FIGHT: FightRecord;
    HANG_UP_SCENE_FIGHT: FightRecord;
    MAZE_FIGHT: FightRecord;
    PVE_SCENE_FIGHT: FightRecord;
  }
}

/** What is particular about a kind of fight. A kind that isn't listed is shown at once, with the usual formation. */
export const fightTypes: Record<number, FightType> = {
  // A point of a scene
  1: { start: ({ templateId }) => ['pveRO', 'attack', [templateId, 1]], announce: 'PVE_SCENE_FIGHT', guides: true },
  // The arena
  3: { start: ({ rank, name }) => ['arenaRO', 'attack', [rank, name]] },
  // A person in a scene
  5: { start: ({ templateId }) => ['pveRO', 'attackNpc', [templateId]], announce: 'PVE_SCENE_FIGHT', guides: true },
  // The trial tower
  6: { start: ({ templateId, autoFight }) => ['trialRO', 'attackTowerPoint', [templateId, !!autoFight]] },
  // A monster of the maze
  11: { start: ({ templateId }) => ['mazeRO', 'attackMonster', [templateId]], announce: 'MAZE_FIGHT' },
  // The mirage
  12: { start: ({ templateId }) => ['xuyuMirageRO', 'attackTarget', [templateId]] },
  // The clan's boss
  13: { start: ({ templateId }) => ['clanRO', 'attackClanBoss', [templateId]] },
  // A point of a branch quest
  14: { start: ({ templateId }) => ['pveRO', 'branchPointFight', [templateId]], guides: true },
  // The area tournament
  15: { start: ({ targetId }) => ['battleRO', 'initPreliminaryFight', [targetId]] },
  // A demon of the world, as usual and by force
  17: { start: ({ templateId }) => ['demonRO', 'attack', [templateId]] },
  18: { start: ({ templateId }) => ['demonRO', 'attackForce', [templateId]] },
  // The arena across servers
  19: {
    start: ({ rank, name }) => ['arenaRO', 'initAreaArenaFight', [rank, name]],
    formation: ArenaFightFormationCmd,
  },
  // Several players together
  21: { tries: CounterId.TEAM_POINT },
  // A monster of the clan's forest
  23: { start: ({ templateId }) => ['clanRO', 'forestAttack', [templateId]] },
  // The boss of the sharp-plus event
  25: { start: () => ['sharpPlusRO', 'attackBoss', []], formation: SharpPlusFightFormationCmd },
  // The dragon tournament
  26: { start: () => ['dragonRO', 'initPreFight', []], formation: DragonPreFightFormationCmd },
  // Sword training
  28: { start: ({ templateId }) => ['pveRO', 'attackSwordTrain', [templateId]] },
  // A surprise in a scene
  29: { start: ({ targetId }) => ['pveRO', 'initSurpriseFight', [targetId]] },
  // A box that has turned into a monster
  31: { start: ({ templateId }) => ['pveRO', 'attackSceneBox', [templateId]] },
  // An order that the inn delivers
  32: { start: ({ targetId }) => ['innRO', 'initInnTakeoutFight', [targetId]] },
  // The idle scene
  33: { announce: 'HANG_UP_SCENE_FIGHT' },
  // The elements
  34: { start: ({ templateId }) => ['pveRO', 'attackElementPoint', [templateId]] },
  // The resonance arena
  35: {
    start: ({ templateId }) => ['resonateArenaRO', 'attackResonateArena', [templateId]],
    formation: ResonateArenaFightFormationCmd,
  },
  // The boss of a limited hero event
  24: { start: ({ templateId }) => ['warriorUpRO', 'attackBoss', [templateId]] },
  // The sacred tree: a guard, the owner of a tier, and the boss
  37: { start: ({ autoFight, first }) => ['yamaRO', 'attackPoint', [!!autoFight, !!first]] },
  38: { start: ({ templateId }) => ['yamaRO', 'attackOwner', [templateId]] },
  39: { start: () => ['yamaRO', 'attackBoss', []] },
  // The gu tower
  41: { start: ({ templateId, warriorList }) => ['trialRO', 'initTowerFight', [templateId, { warriorList }]] },
  // The clan battle
  36: {
    start: ({ templateId, mode }) => ['clanBattleRO', 'attackPoint', [templateId, mode]],
    formation: ClanBattleFightFormationCmd,
  },
  // The team tournament
  42: {
    start: () => ['apexRO', 'initPreFight', []],
    announce: 'APEX_START_PRE_FIGHT',
    formation: ApexPreFightFormationCmd,
  },
};
