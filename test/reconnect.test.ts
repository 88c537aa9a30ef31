// After a lost line the server's records meet what the client still knows. Whatever ended meanwhile may be missing in them.
import { expect, it, vi } from 'vitest';
import * as services from '@/model/service/services';
import { clanWith } from '../world/game/clans';
import { playGameIn } from '../world/playGame';
import { differences, values } from './state';

/** Saved areas that never go back to their beginning, or never whole. */
const LASTING = [
  ...['profile', 'bag', 'given', 'days', 'warriors', 'counters', 'talks', 'activityVisits', 'deliveryGifts', 'presets'],
  ...['artifacts', 'collection', 'favor', 'farmer', 'fisher', 'hunter', 'inn', 'training', 'relations', 'weaponStars'],
  ...['arena', 'resonateArena', 'teamPoints', 'trialTower', 'pve', 'quests', 'permits'],
];
it('leaves the player after a reconnect where a new login would', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const { world, player, ...game } = await playGameIn({ terse: true }, 'player', ...Object.values(services));
  const { states } = player;
  // He has played for long no more: whatever is gone begins as for anybody.
  Object.assign(player, { practised: false });
  for (const name of Object.keys(states)) if (!LASTING.includes(name)) delete states[name];
  Object.assign(states.inn.inn, { exp: 0, gradeStep: 0, currency: 0 });
  for (const room of states.training.rooms) Object.assign(room, { formId: 0, endTime: 0 });
  for (const tie of Object.values<object>(states.relations.ties)) Object.assign(tie, { friendPoint: 0, cameAt: 0 });
  for (const member of clanWith(world, player.profile.id)!.members) member.weekContribution = 0;

  await game.reconnect();
  const kept = values();
  await game.logInAnew();
  expect(differences(kept, values())).toEqual([]);
});
