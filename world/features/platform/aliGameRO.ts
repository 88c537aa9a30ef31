/*
 * Keeps the state of the home page gift in the player's profile. The platform's own record changes
 * first, a consult copies it into the state, and only then can the award be claimed.
 */
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { needRow } from '../../sheets';

const STATE = 44471;
const AWARDED = 44472;

const [OPEN, DONE, RECEIVED] = [1, 2, 3];
const ADD_HOME_GIFT = 301002;

/** What the platform knows. The game learns of it when it asks. */
const platformOf = area('alipay', () => ({ onHomePage: false, talks: 0 }));

function addToHomePage(player: Player) {
  platformOf(player).onHomePage = true;
}

function consult(player: Player) {
  const { simpleData } = player.profile;
  // RECEIVED is final. Any other state is worked out anew on each consult, so it follows the
  // platform's record.
  if (simpleData.alipayAddHome !== RECEIVED) simpleData.alipayAddHome = platformOf(player).onHomePage ? DONE : OPEN;
  player.push(STATE, simpleData.alipayAddHome);
}

export default remote({
  methods: {
    addHomePageConsult: consult,

    addHomePageAward(player) {
      const { simpleData } = player.profile;
      if (simpleData.alipayAddHome === RECEIVED) player.refuse('獎勵已領取');
      // Adding the game to the home page is not enough: a consult must have turned the state to
      // DONE.
      if (simpleData.alipayAddHome !== DONE) player.refuse('獎勵尚未達成');
      // Marked before the gift is given, so a later request meets the check above.
      simpleData.alipayAddHome = RECEIVED;
      player.bag.give(needRow('gift', ADD_HOME_GIFT).awardItems!, true);
      player.push(AWARDED);
    },

    /** The platform rewards its players for talks. */
    npcTalk(player) {
      platformOf(player).talks++;
    },

    /** For developers, who have no platform around the game. */
    addHomePageDebug(player) {
      player.world.operator.needDebugPlatform();
      addToHomePage(player);
      consult(player);
    },
  },

  switches: { 加到首頁: addToHomePage },
});
