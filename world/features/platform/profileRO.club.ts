/*
 * Starts, advances and renews the quests of the game club. Syncing, entering and the two switches
 * all begin missing quests first. The daily turn drops the held ones and begins them afresh.
 */
import { text } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { progress, questsOf, renew } from '../quests/quests';

const QUEST_CHANGED = 3601;
const QUEST_DROPPED = 3604;
const NEWS = 44003;
const ENTERED = 44402;

const GAME_CLUB = 25;

const clubQuests = () => rowsOf('quests').flatMap(({ id, type }) => (type === GAME_CLUB ? id! : []));

/** The day's quests begin when the club is first heard of. */
function beginQuests(player: Player) {
  // Quests already held are skipped, so repeated calls keep their progress. The push gets a
  // shallow copy, not the held object itself.
  for (const id of clubQuests()) if (!questsOf(player).held[id]) player.push(QUEST_CHANGED, { ...renew(player, id) });
}

function doInClub(player: Player, needType: string) {
  // Must come first, so that the very first visit already counts towards a quest.
  beginQuests(player);
  progress(player, needType);
}

/** The platform's club of the game's players. */
export default remote({
  methods: {
    syncGameClubData: takes([text, text, text], (player) => {
      beginQuests(player);
      player.push(NEWS);
    }),

    entryGameClub(player) {
      doInClub(player, 'gameClubEntry');
      player.push(ENTERED);
    },
  },

  daily(player) {
    const { held } = questsOf(player);
    const begun = clubQuests().filter((id) => held[id]);
    for (const id of begun) {
      delete held[id];
      player.push(QUEST_DROPPED, id);
    }
    // Whoever held no club quest gets none here; his begin with his first contact.
    if (begun.length) beginQuests(player);
  },

  switches: {
    在遊戲圈按讚: (player) => doInClub(player, 'gameClubLike'),
    在遊戲圈發文: (player) => doInClub(player, 'gameClubPost'),
  },
});
