import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { lacks } from '../../operator/magic';

export default remote({
  methods: {
    mazeRefresh: lacks('迷宮'),
    refreshTheMaze: lacks('迷宮', int),
    enterTheMaze: lacks('迷宮', int),
    mazeLevelAward: lacks('迷宮'),
  },
});
