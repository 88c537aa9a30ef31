/*
 * Turns minutes into milliseconds and lets awardTime lay the idle awards on the table: 25 minutes
 * bring three sets.
 */
import { MINUTE } from '@/utils/spans';
import { count } from '../../game/args';
import { remote } from '../../game/remote';
import { magic } from '../../operator/magic';
import { awardTime } from './idling';

export default remote({
  methods: {
    offlineAward: magic(90047, [count], (player, minutes) => awardTime(player, minutes * MINUTE)),
  },
});
