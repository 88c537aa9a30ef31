import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { lacks } from '../../operator/magic';

export default remote({
  methods: {
    recruiteAllElfs: lacks('禦靈的養成'),
    upgradeAllElfsStar: lacks('禦靈的養成', int),
  },
});
