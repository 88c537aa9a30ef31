import { DAY } from '@/utils/spans';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import { activity } from './blocks';

const BOUGHT = 21901;
const TAKEN = 21902;

const [CLASSIC, HONOUR] = [8101, 8102];

const bank = activity(3015);

/** It pays on after its activity has stopped, so nothing of it begins anew with a run. */
const recordOf = ({ profile }: Player) =>
  profile.activityData as { bankId?: number; bankTime?: number; bankReceiveIds?: number[] };

/** A run sells one tier. Whoever has joined the last one late can join this one once he has got everything. */
function sellAgain(player: Player) {
  const { bankTime = 0, bankReceiveIds = [] } = recordOf(player);
  const isPaidOut = bankReceiveIds.length === rowsOf('bank').length;
  if (!isPaidOut || !bank.isOn(player.world) || bankTime >= bank.run(player.world).launchTime) return;
  Object.assign(recordOf(player), { bankId: 0, bankTime: 0, bankReceiveIds: [] });
  player.push(BOUGHT, { bankId: 0, bankTime: 0 });
}

bank.on({ join: sellAgain });

const tier = (bankId: number) => ({
  isRight: true,
  isOnOffer: (player: Player) => bank.isOn(player.world) && !recordOf(player).bankId,
  sold(player: Player) {
    const bankTime = player.world.clock.now();
    Object.assign(recordOf(player), { bankId, bankTime, bankReceiveIds: [] });
    player.push(BOUGHT, { bankId, bankTime });
  },
});

export default remote({
  activities: [bank],
  paidGoods: { [CLASSIC]: tier(CLASSIC), [HONOUR]: tier(HONOUR) },
  methods: {
    bankReceiveAward: takes([int], (player, day) => {
      const { firstAwards = [], twoAwards = [] } = row('bank', day) ?? player.refuse('獎勵不存在');
      const { bankId, bankTime = 0, bankReceiveIds = [] } = recordOf(player);
      const { clock } = player.world;
      const isReached = !!bankId && (clock.dayStart() - clock.dayStart(bankTime)) / DAY >= day - 1;
      if (bankReceiveIds.includes(day)) player.refuse('獎勵已領取');
      if (!isReached) player.refuse('獎勵尚未達成');
      recordOf(player).bankReceiveIds = [...bankReceiveIds, day];
      player.bag.give(bankId === CLASSIC ? firstAwards : twoAwards, true);
      player.push(TAKEN, day);
      sellAgain(player);
    }),
  },
});
