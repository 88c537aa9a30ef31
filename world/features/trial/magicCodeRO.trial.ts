import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { lacks } from '../../operator/magic';

export default remote({
  methods: {
    guTowerList: lacks('蠱塔', int),
  },
});
