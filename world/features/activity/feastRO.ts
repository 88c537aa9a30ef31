import { flag } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { FEAST_HOST, letIn, sendOff } from '../inn/visitors';

const FEAST = 100214;

export default remote({
  methods: {
    /** The client knows when a meal can be had, and calls the host to the inn or lets him go. */
    refreshNpc: takes([flag], (player, comes) => {
      if (!player.hasFeature(FEAST)) player.refuse('功能尚未開放');
      if (comes) letIn(player, FEAST_HOST);
      else sendOff(player, FEAST_HOST);
    }),
  },
});
