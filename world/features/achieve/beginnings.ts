import { neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { rowsOf } from '../../sheets';
import { ownWarriors } from '../warrior/warriors';
import { achieve, achieveState, achievesOf, raiseLevel } from './achieves';

/** What he has done who has played for long. */
const DONE: Record<string, number> = {
  loginDays: 42,
  pvePoint: 5,
  questsFinish: 7,
  npcAttack: 8,
  innOpen: 37,
  huntCount: 14,
  farmReap: 14,
  elfEgg: 3,
  itemKinds: 250,
  elfTreasure: 9,
  arenaFight: 12,
  fishCatch: 22,
  maze: 6,
  takeoutDone: 7,
  demonFight: 4,
  clanBoss: 3,
  pveScene: 2,
  photoPigHand: 30,
  photoSelectSexStayTime: 5,
  photoMajorStayTime: 3,
};
/** Of what he has reached, these awards still wait. */
const WAITING = [18010201, 18010202, 18010901, 18011201, 18011202, 18020301, 18030301, 18040501, 18050201];
const HELPED_WITH = 18040601;

const kindsOf = ({ bag }: Player) => new Set(bag.items.map(({ templateId }) => templateId)).size;

/** Goals that ask how far the player is, instead of what he does. */
const standingsOf = (player: Player): Record<string, number> => ({
  level: player.profile.level,
  profileFc: player.profile.fc,
  vipLevel: player.profile.vip,
  warriorCount: ownWarriors(player).length,
  itemKinds: kindsOf(player),
});

export const countKinds = (player: Player) => achieve(player, 'itemKinds', kindsOf(player), true);

export function countStandings(player: Player) {
  for (const [needType, num] of Object.entries(standingsOf(player))) achieve(player, needType, num, true);
}

/** Everybody begins at the first level; who has played for long has achievements in every state. */
export function beginAchieves(player: Player) {
  if (!player.practised) return raiseLevel(player, 0);
  const done = { ...standingsOf(player), ...DONE };
  for (const { id, needType = '', needNum = 1 } of rowsOf('achieveQuest')) {
    const state = achieveState(player, id);
    if (!done[needType]) continue;
    state.num = done[needType];
    if (state.num >= needNum) Object.assign(state, { reached: true, received: !WAITING.includes(id), showTiped: true });
  }
  const { states, helpers } = achievesOf(player);
  helpers[HELPED_WITH] = neighbours[0].name;
  raiseLevel(player, Object.values(states).filter(({ received }) => received).length);
  const { commonData } = player.profile;
  commonData.achieveLevelReceiveds = [2];
  commonData.achieveHideAwardReceiveds = [1];
}
