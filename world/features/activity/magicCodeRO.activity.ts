import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { lacks } from '../../operator/magic';

export default remote({
  methods: {
    activityUpdate: lacks('活動', int, int),
    areaActivityUpdate: lacks('跨服活動', int, int),
    regionActivityUpdate: lacks('大區活動', int, int),
  },
});
