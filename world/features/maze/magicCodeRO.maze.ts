import { int } from '../../game/args';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { row } from '../../sheets';
import { awardsOf, goTo, mazesOf, open, runOf, showLevel } from './runs';

const WHOLE = 100;

export default remote({
  methods: {
    /** The run that is open begins anew. */
    mazeRefresh: magic(90023, [], (player) => {
      const { templateId, type } = runOf(player);
      open(player, templateId, type);
    }),

    /** Opens a maze at the highest difficulty that the player can have, in place of any run. */
    refreshTheMaze: magic(90037, [int], (player, maze) => {
      const next = (mazesOf(player).passed[maze] ?? 0) + 1;
      open(player, maze, row('mazeRatio', maze, next) ? next : next - 1);
    }),

    enterTheMaze: magic(90040, [int], (player, level) => {
      const run = runOf(player);
      if (!row('mazeLevel', run.templateId, level)) player.refuse('迷宮層數有誤');
      goTo(run, level);
      showLevel(player, run);
    }),

    /** What the run would bring now if it were whole. */
    mazeLevelAward: magic(90045, [], (player) => {
      const { templateId, type } = runOf(player);
      return awardsOf(templateId, type, WHOLE);
    }),
  },
});
