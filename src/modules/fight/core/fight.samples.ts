/*
 * Lists the fight scenes that can be opened as samples, most of them a named script shown at a
 * given frame or at its end.
 */
import { showChoice, showEnd, showFight } from '../../../../test/fight';
import type { Sample, Samples } from '../../../../test/sample';
import finals from '../../activity/tournament/finals/finals.samples';

/**
 * The same script may serve several samples: street is shown at frame 30, at 120 for a skill, and
 * at its end.
 */
const at = (script: string, frame: number): Sample => ({
  open: (game) => showFight(game, script, 1, frame),
  taps: [0],
});

const atTheEnd = (script: string): Sample => ({ open: (game) => showEnd(game, script, 1), taps: [3000] });

/**
 * The countdown has no opener of its own; it gets there by a switch and waits for a button. The
 * satisfies check keeps the sample names in the type.
 */
export default {
  arts: { open: (game) => showFight(game, 'arts', 3, 120), taps: [0] },
  choice: { open: (game) => showChoice(game, 'hand', 3) },
  arena: at('arena', 30),
  mirage: at('mirage', 30),
  element: at('element', 30),
  guTower: at('guTower', 30),
  teamPoint: at('teamPoint', 30),
  street: at('street', 30),
  streetSkill: at('street', 120),
  streetEnd: atTheEnd('street'),
  tower: at('tower', 30),
  towerSkill: at('tower', 120),
  towerEnd: atTheEnd('tower'),
  clanBoss: at('clanBoss', 200),
  warriorUp: at('warriorUp', 200),
  yama: at('yama', 200),
  finals: finals.game,
  sharpPlus: { ...at('sharpPlus', 30), heavy: true },
  sharpPlusTiers: at('sharpPlus', 130),
  countdown: { switches: [['演示戰鬥', 'sword']], taps: [(game) => game.waitFor('formBtn')], heavy: true },
} satisfies Samples;
