import { DAY, HOUR } from '@/utils/spans';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';

const PAID_AT = 20 * HOUR;
const groups = { 每日: 1, 每週: 2 };

/** On a ladder, `type` of the sheet: each evening all who hold a rank then are paid by letter, and on Sundays for the week, too. */
export const paysRanks = (type: number, ladder: string, idsOf: (world: World) => readonly number[]) => (world: World) =>
  world.everyDay(PAID_AT, () => {
    const { clock } = world;
    const isSunday = clock.dayStart() - clock.weekStart() === 6 * DAY;
    for (const player of world.everybody) {
      const rank = idsOf(world).indexOf(player.profile.id) + 1;
      if (rank) pay(player, type, '每日', ladder, rank);
      if (rank && isSunday) pay(player, type, '每週', ladder, rank);
    }
  });

function pay(player: Player, type: number, span: keyof typeof groups, ladder: string, rank: number) {
  const band = rowsOf('arenaRankAward').find(
    (one) =>
      one.type === type &&
      one.group === groups[span] &&
      rank >= one.floorRank! &&
      (one.ceilRank! < 0 || rank <= one.ceilRank!),
  );
  const content = `你在${ladder}的排名是第${rank}名。\n這是你的${span}獎勵，請查收附件。`;
  sendLetter(player, { title: `${ladder}${span}獎勵`, content, attachment: band?.awards });
}
