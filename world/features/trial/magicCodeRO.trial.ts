import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { passGuPoints } from './trialRO.gu';

export default remote({
  methods: {
    /** All points up to that one are passed. */
    guTowerList: magic(44634, [int], (player, pointId) => passGuPoints(player, pointId)),
  },
});
