/*
 * Rewards payments made on separate days, with awards grouped in stages that are worked through
 * one after another. The state lies in the player's activityData: the stage, the days paid in it,
 * the awards taken and the time of the last counted payment. A payment raises the day count, a
 * claim compares that count with the award's need, and arriving or a new day moves a finished
 * stage on to the next.
 */
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';

const TAKEN = 46212;
const CHANGED = 46213;

interface Days {
  continuousStage?: number;
  continuousDay?: number;
  continuousAwards?: number[];
  continuousTime?: number;
}

const daysOf = ({ profile }: Player) => profile.activityData as Days;
const ofStage = (stage?: number) => rowsOf('continuousRecharge').filter((award) => award.stage === stage);

function tell(player: Player): void {
  const { continuousStage = 1, continuousDay = 0, continuousAwards = [] } = daysOf(player);
  player.push(CHANGED, { continuousStage, continuousDay, continuousAwards });
}

/** Who has taken everything goes on to the next set on another day. */
function renew(player: Player): void {
  const days = daysOf(player);
  const { continuousStage = 0, continuousAwards = [] } = days;
  // Stage 0 means none was begun and falls through to stage 1. A begun stage stays until as many
  // awards are taken as it has rows.
  if (continuousStage && continuousAwards.length < ofStage(continuousStage).length) return;
  // After the last stage there is nothing to move to, so the finished record stays as it is.
  if (!ofStage(continuousStage + 1).length) return;
  Object.assign(days, { continuousStage: continuousStage + 1, continuousDay: 0, continuousAwards: [] });
}

/** Awards for paying on several days. */
export default remote({
  arrive: renew,
  daily(player) {
    renew(player);
    tell(player);
  },
  deeds: {
    /** The first payment of a day counts. */
    paid(player) {
      const days = daysOf(player);
      const { clock } = player.world;
      // Compares the starts of the two days, not the times, so a second payment on the same day
      // stops here.
      if (clock.dayStart(days.continuousTime ?? 0) === clock.dayStart()) return;
      days.continuousTime = clock.now();
      days.continuousDay = (days.continuousDay ?? 0) + 1;
      tell(player);
    },
  },
  today: each('onConTinuOusRechargeReceive', [12, 13]),

  methods: {
    onConTinuOusRechargeReceive: takes([int], (player, id) => {
      const { continuousStage, continuousDay = 0, continuousAwards = [] } = daysOf(player);
      const award = row('continuousRecharge', id);
      if (!award || award.stage !== continuousStage) player.refuse('獎勵不存在');
      if (continuousAwards.includes(id)) player.refuse('獎勵已領取');
      if (continuousDay < award!.rechargeDay!) player.refuse('獎勵尚未達成');
      // Assigned as a new list because the default empty one is not part of the record, and a push
      // to it would be lost.
      daysOf(player).continuousAwards = [...continuousAwards, id];
      player.bag.give(
        award!.awardItems!.map(({ id: item, num }) => ({ id: item!, num: num! })),
        true,
      );
      player.push(TAKEN, id);
    }),
  },
  once: {
    continuousRecharge(player) {
      if (player.practised)
        Object.assign(daysOf(player), { continuousStage: 1, continuousDay: 3, continuousAwards: [11] });
    },
  },
  switches: {
    儲值多算一日: (player) => {
      daysOf(player).continuousDay = (daysOf(player).continuousDay ?? 0) + 1;
      tell(player);
    },
  },
});
