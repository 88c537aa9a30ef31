import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { firstPlaces, rankList } from './ranks';

const LIST = 1901;
const FIRST_PLACES = 1902;

function sendList(player: Player, type: number, area: boolean) {
  const kind = row('rank', type);
  if (!kind || !!kind.area !== area) player.refuse('排行榜不存在');
  const list = rankList(player, type);
  const myRank = list.find(({ profileId }) => profileId === player.profile.id)?.rank ?? 0;
  player.push(LIST, { type, rankList: list, myRank });
}

export default remote({
  methods: {
    getRankInfo: (player) => player.push(FIRST_PLACES, firstPlaces(player)),
    getRankList: takes([int], (player, type) => sendList(player, type, false)),
    getAreaRankList: takes([int], (player, type) => sendList(player, type, true)),
  },
});
