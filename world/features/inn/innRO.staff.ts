import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { PROTAGONIST } from '../warrior/heroes';
import { warriorOf } from '../warrior/warriors';
import { innOf, WAITER } from './inn';

const STAFF_CHANGED = 4307;

export default remote({
  methods: {
    /** Hires a partner for a place, or with 0 frees it. */
    professionBattle: takes([int, int, int], (player, type, pos, warriorId) => {
      const waiters = innOf(player).staff.filter((place) => place.type === WAITER);
      const place = waiters.find((one) => type === WAITER && one.pos === pos && one.active);
      if (!place) return player.refuse('此位置尚未開放');
      if (warriorId) {
        if (place.warriorId) player.refuse('店員已經滿啦！');
        warriorOf(player, warriorId);
        const isBusy = warriorId === PROTAGONIST || waiters.some((one) => one.warriorId === warriorId);
        if (isBusy) player.refuse('這位夥伴已經在忙了');
      } else if (waiters.filter((one) => one.warriorId).length < 2) player.refuse('少俠！客棧不能沒有跑堂呀！');
      place.warriorId = warriorId;
      player.push(STAFF_CHANGED, place);
    }),
  },
});
