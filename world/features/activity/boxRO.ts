import { chance } from '@/engine/time/sources';
import type { BoxResult } from '@/model/meta/activity/TurntableBox';
import { area } from '../../game/area';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Found } from '../../game/sheet';
import { needRow, rowsOf } from '../../sheets';

const BOX_SENT = 21601;
const DRAWN = 21602;

/** The player opens one box, or ten. */
const COUNTS = [1, 10];
const [RANDOM_BOX, OPEN_WISH_BOX, MERGE_WISH_BOX] = [35000102, 35000006, 35000010];

/** Boxes that were sent, and wait to be opened. */
const sentOf = area('boxes', () => ({ next: 1, waiting: {} as Record<number, number> }));

const boxOf = (itemId: number) => rowsOf('box').find((box) => box.itemId === itemId);

function draw(player: Player, { groups = [] }: Found<'box'>, num: number): BoxResult[] {
  const places = groups.map((id) => needRow('boxGroup', id));
  const sum = places.reduce((total, { weight = 1 }) => total + weight, 0);
  const results = Array.from({ length: num }, () => {
    let left = chance() * sum;
    const place = places.find(({ weight = 1 }) => (left -= weight) < 0) ?? places[0];
    return { groupId: place.id!, awards: [place.award!] };
  });
  player.bag.give(
    results.flatMap(({ awards }) => awards),
    true,
  );
  return results;
}

/** Draws from a box that nobody holds. The turntable only shows it. */
export function drawBox(player: Player, itemId: number): void {
  player.push(DRAWN, { templateId: itemId, resultList: draw(player, boxOf(itemId)!, 1) });
}

export default remote({
  methods: {
    openBox: takes([int], (player, id) => {
      const { waiting } = sentOf(player);
      const itemId = waiting[id] ?? player.refuse('寶箱已經打開');
      delete waiting[id];
      player.push(DRAWN, { templateId: 0, resultList: draw(player, boxOf(itemId)!, 1) });
    }),

    openFixedBox: takes([int, count], (player, id, num) => {
      const { templateId } = player.bag.item(id);
      const box = boxOf(templateId) ?? player.refuse('該物品無法使用');
      if (!COUNTS.includes(num) || (num > 1 && box.randomAward)) player.refuse('超出單次使用上限');
      player.bag.takeItems([{ id, num }]);
      player.push(DRAWN, { templateId, resultList: draw(player, box, num) });
    }),
  },

  switches: {
    送來寶箱(player) {
      const sent = sentOf(player);
      const { type = 0, groups = [] } = boxOf(RANDOM_BOX)!;
      sent.waiting[sent.next] = RANDOM_BOX;
      player.push(BOX_SENT, { id: sent.next++, templateId: type, groupIds: groups });
    },
    重播開服心願匣: (player) => drawBox(player, OPEN_WISH_BOX),
    重播合服心願匣: (player) => drawBox(player, MERGE_WISH_BOX),
  },
});
