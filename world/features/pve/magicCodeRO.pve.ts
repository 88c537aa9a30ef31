import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { lacks } from '../../operator/magic';

export default remote({
  methods: {
    offlineAward: lacks('掛機收益', int),
  },
});
