import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { storedFight } from './fights';

const REPLAY = 1111;
const LINKED_REPLAY = 1121;

export default remote({
  methods: {
    loadFightReplay: takes([int], (player, id) => player.push(REPLAY, storedFight(player.world, id, player))),
  },
  entrance: {
    /** Whoever has a link may watch, without a role of his own. */
    loadFightReplayExternal(connection, _profileId, id) {
      connection.send([LINKED_REPLAY, storedFight(connection.world, int(id))]);
    },
  },
});
