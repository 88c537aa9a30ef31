import { Facade } from '@/core/mvc';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { FightService } from '@/model/service/pve/fight/FightService';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';

const open = () => Facade.notify('OPEN_AREA_BATTLE');
const stage = (number: number): [string, string] => ['賽事階段', `1001 ${number}`];
const pass =
  (seconds: number) =>
  ({ world }: Game) =>
    world.advance(1000 * seconds);
/** The game that shows is over. */
const end = () => Facade.getService(FightService).fightEnd();
/** A match in which the player has no part. */
const watch = () => Facade.getService(BattleService).watchFinals(16);
/** The first match of the player is decided. */
const later = { switches: [stage(4), '下一輪'] as (string | [string, string])[], open };

export default {
  matches: { ...later, taps: ['戰績'] },
  match: { ...later, taps: ['戰績', '查看'] },
  replay: { ...later, taps: ['戰績', '查看', '觀看', 2500] },
  awards: { ...later, taps: ['排名獎'] },
  inspires: { switches: [stage(3)], open, taps: ['鼓舞'] },
  inspireCount: { switches: [stage(3)], open, taps: ['鼓舞', '鼓舞'] },
  inspired: { switches: [stage(3)], open, taps: ['鼓舞', '鼓舞', 'buyBtn'] },
  wait: { switches: [stage(4)], open, heavy: true },
  locked: { switches: [stage(4)], open, taps: [pass(245)] },
  game: { switches: [stage(4)], open, taps: [pass(251), 2500], heavy: true },
  left: { switches: [stage(4)], open, taps: [pass(251), 2500, 'quickEndBtn', 'confirmBtn', 9000] },
  arrange: { switches: [stage(4)], open, taps: ['attFormBtn'] },
  arrangeRecords: { switches: [stage(4)], open, taps: [pass(251), 1500, end, pass(125), 9000, 'attFormBtn', '戰績'] },
  apexArranges: {
    switches: [['賽事階段', '1014 6']],
    open: () => Facade.notify('OPEN_APEX_BATTLE'),
    taps: [pass(125), 'attFormBtn'],
  },
  dragonArranging: {
    switches: [['賽事階段', '1004 4']],
    open: () => Facade.notify('OPEN_DRAGON_BATTLE'),
    taps: ['attFormBtn'],
  },
  timeOver: { switches: [stage(4)], open, taps: ['attFormBtn', pass(125), 1500] },
  rule: { switches: [stage(3)], open, taps: ['規則'] },
  arranged: { switches: [stage(4)], open, taps: ['attFormBtn', 'backBtn'] },
  dragon: { switches: [['賽事階段', '1004 4']], open: () => Facade.notify('OPEN_DRAGON_BATTLE') },
  dragonArranges: {
    switches: [['賽事階段', '1004 4']],
    open: () => Facade.notify('OPEN_DRAGON_BATTLE'),
    taps: ['attFormBtn', 'autoFormationBtn', 'startBtn'],
  },
  apex: { switches: [['賽事階段', '1014 6']], open: () => Facade.notify('OPEN_APEX_BATTLE') },
  secondGame: { switches: [stage(4)], open, taps: [pass(251), 1500, end, pass(130), 9000] },
  decided: {
    switches: [stage(4)],
    open,
    taps: [pass(251), 1500, end, pass(220), 1500, end, pass(220), 1500, end, 6000],
  },
  watch: { switches: [stage(4)], open, taps: ['backBtn', watch] },
  cheer: { switches: [stage(4)], open, taps: ['backBtn', watch, 'leftCheerBtn'] },
  cheered: { switches: [stage(4)], open, taps: ['backBtn', watch, 'leftCheerBtn', 'freeBtn'] },
} satisfies Samples;
