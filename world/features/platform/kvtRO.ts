/*
 * Pushes a report for an event of the sheet, once for each id that a player's record does not hold
 * yet.
 */
import { area } from '../../game/area';
import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';

const REPORT = 90300;

const eventsOf = area('kvt', () => ({ reported: [] as number[] }));

/** The publisher hears of each event once. */
const checkAddEvent = takes([int], (player, id) => {
  if (!row('kvtEvent', id)) player.refuse('事件不存在');
  const { reported } = eventsOf(player);
  // A repeat ends quietly; only an unknown id is refused.
  if (reported.includes(id)) return;
  reported.push(id);
  player.push(REPORT, id);
});

/**
 * The switch hands over its id as a number, as the method expects.
 */
export default remote({
  methods: { checkAddEvent },
  switches: { '上報事件 (id)': (player, id) => checkAddEvent(player, Number(id)) },
});
