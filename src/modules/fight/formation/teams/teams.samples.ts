/*
 * Samples of the screens in which several teams are lined up for a fight, reached by the taps that
 * a player would make. The heavy one keeps switching between two teams.
 */
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { ResonateTeamCmd } from '../../../major/commands';
import { AreaArenaCmd } from '../../../pve/commands';
import { TeamsStrip } from './TeamsStrip';

const NEXT_POINT = 206;
const TURN_MS = 600;

let strip: TeamsStrip | undefined;

/** The other team, again and again. */
function switchTeams(game: Game, ms: number) {
  // Searches again only if the strip kept from an earlier call is gone.
  if (!strip || strip.destroyed) [strip] = game.all(TeamsStrip);
  // From 0 to 599 ms this clicks the first cell, from 600 to 1199 the second, then the first
  // again.
  strip.groupList.getCell(Math.floor(ms / TURN_MS) % 2)?.event('click');
}

export default {
  three: { open: AreaArenaCmd, taps: ['挑戰', 1000] },
  order: { open: AreaArenaCmd, taps: ['挑戰', 1000, '場次調整', 'swap1'] },
  two: { open: () => ResonateTeamCmd.start(NEXT_POINT), taps: ['挑戰', 1000], heavy: switchTeams },
} satisfies Samples;
