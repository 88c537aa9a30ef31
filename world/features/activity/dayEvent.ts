import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { takes } from '../../game/remote';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { sendRest } from '../mail/letters';
import { awardsReached, checkStandings, questsOf, renew, takeAway } from '../quests/quests';
import type { Season } from './blocks';

const LISTED = 3605;
const [OFFERED, TAKEN] = [3, 4];

interface Rules {
  season: Season;
  /** Under which it is saved. */
  name: string;
  title: string;
  questsType: number;
  /** The column of a quest that names its tab. */
  column: 'fiveDaysTab' | 'sevenDaysTab';
  sheets: {
    tab: 'mergeFiveDaysTab' | 'sevenDaysTab';
    gift: 'mergeFiveDaysGift' | 'sevenDaysGift';
    award: 'mergeFiveDaysAward' | 'sevenDaysAward';
  };
  /** The item that counts its points. */
  points: number;
  bought: 21812 | 44432;
  taken: 21813 | 44433;
  /** From 1. */
  today(player: Player): number;
  /** Whose packs and awards the player gets; 0: it is over. */
  group(player: Player): number;
}

/** Days with quests and packs, and awards for points: the five days after a merge, and a new player's seven. */
export function dayEvent({ season, sheets, ...rules }: Rules) {
  const of = season.area(rules.name, () => ({ gifts: [] as number[], awards: [] as number[] }));
  const quests = rowsOf('quests').filter(({ type }) => type === rules.questsType);
  const dayOf = (quest: (typeof quests)[number]) => row(sheets.tab, quest[rules.column] ?? 0)?.day ?? 0;
  const need = (player: Player) => rules.group(player) || player.refuse('活動已經結束！');

  /** What he has reached and not taken. Quests bring points, too. */
  function restOf(player: Player, group: number) {
    const reached = awardsReached(player, ({ type }) => type === rules.questsType);
    const isPoints = ({ id }: { id: number }) => id === rules.points;
    const points = reached.filter(isPoints).reduce((sum, { num }) => sum + num, player.bag.count(rules.points));
    const awards = rowsOf(sheets.award).filter(
      (award) => award.group === group && award.needNum! <= points && !of(player).awards.includes(award.id),
    );
    return [...reached.filter((one) => !isPoints(one)), ...awards.flatMap(({ awardItem }) => awardItem ?? [])];
  }

  return {
    of,

    /** The quests of all days up to today are under way; tomorrow's are told ahead. */
    beginDay(player: Player): void {
      const { held } = questsOf(player);
      const today = rules.today(player);
      const news = quests.flatMap((quest) => {
        const status = dayOf(quest) > today ? OFFERED : TAKEN;
        const old = held[quest.id];
        if (dayOf(quest) > today + 1 || (old && (old.status !== OFFERED || status === OFFERED))) return [];
        return { ...Object.assign(old ?? renew(player, quest.id), { status }) };
      });
      if (!news.length) return;
      player.push(LISTED, news);
      // Some ask how far he has come already.
      checkStandings(player);
    },

    /** Nothing of it stays; what he was promised comes by letter. */
    end(player: Player, group: number): void {
      sendRest(player, rules.title, restOf(player, group));
      const num = player.bag.count(rules.points);
      for (const { id } of quests) takeAway(player, id);
      if (num) player.bag.take([{ id: rules.points, num }]);
      Object.assign(of(player), { gifts: [], awards: [] });
    },

    today: [
      ...each(
        'buySevenDaysGift',
        rowsOf(sheets.gift).flatMap(({ id, consumeItem }) => (consumeItem ? [] : id)),
      ),
      ...each(
        'receivedSevenDaysAward',
        rowsOf(sheets.award).map(({ id }) => id),
      ),
    ],

    methods: {
      buySevenDaysGift: takes([int], (player, id) => {
        const group = need(player);
        const { gifts } = of(player);
        const gift = rowsOf(sheets.gift).find((one) => one.id === id && one.group === group);
        if (!gift || gift.day! > rules.today(player)) return player.refuse('商品不存在');
        if (gifts.includes(id)) player.refuse('購買次數不足');
        if (gift.consumeItem) player.bag.take([gift.consumeItem]);
        gifts.push(id);
        player.bag.give(gift.awardItem ?? [], true);
        player.push(rules.bought, id);
      }),

      receivedSevenDaysAward: takes([int], (player, id) => {
        const group = need(player);
        const { awards } = of(player);
        const award = rowsOf(sheets.award).find((one) => one.id === id && one.group === group);
        if (!award || player.bag.count(rules.points) < award.needNum!) return player.refuse('獎勵尚未達成');
        if (awards.includes(id)) player.refuse('獎勵已領取');
        awards.push(id);
        if (award.awardItem) player.bag.give([award.awardItem], true);
        player.push(rules.taken, id);
      }),
    },
  };
}
