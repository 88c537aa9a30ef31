import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { FEAST_HOST, letIn, sendOff } from '../inn/visitors';
import { activity } from './blocks';
import { countFeast, FEAST, FEASTS, PORTION } from './feasts';

const TAKEN = 47901;

const [STAMINA, STAMINA_ITEM, MOST] = [2000, 10300001, 1502];

const day = activity(1001);
const mealsOf = day.area('feasts', () => ({ taken: [] as number[] }));
const constant = (id: number) => Number(row('constant', id)?.value);

const show = (player: Player) => {
  player.profile.activityData.feastReceiveds = mealsOf(player).taken;
};

export default remote({
  activities: [day],
  arrive: show,
  methods: {
    feast: takes([int, flag], (player, index) => {
      const { taken } = mealsOf(player);
      const { clock } = player.world;
      day.need(player);
      const begins = day.run(player.world).launchTime + index * constant(5911);
      if (index < 0 || index >= FEASTS || clock.now() < begins) player.refuse('宴席尚未開始');
      if (taken.includes(index)) player.refuse('這一席已經用過了');
      if (player.counter(STAMINA).left >= constant(MOST)) player.refuse('體力已達上限');
      taken.push(index);
      countFeast(player);
      player.bag.give([{ id: STAMINA_ITEM, num: PORTION }]);
      show(player);
      player.push(TAKEN, index);
    }),

    /** The client knows when a meal can be had, and calls the host to the inn or lets him go. */
    refreshNpc: takes([flag], (player, comes) => {
      if (!player.hasFeature(FEAST)) player.refuse('功能尚未開放');
      if (comes) letIn(player, FEAST_HOST);
      else sendOff(player, FEAST_HOST);
    }),
  },
});
