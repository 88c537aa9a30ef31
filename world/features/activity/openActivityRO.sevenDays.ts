import { DAY } from '@/utils/spans';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { needRow } from '../../sheets';
import { always } from './blocks';
import { dayEvent } from './dayEvent';

const TYPE = 21811;
/** Seven days for whoever is new; a practised role has later ones. */
const [NEW, LATER] = [1, 2];

const stateOf = area('sevenDaysType', ({ practised }) => ({ type: practised ? LATER : NEW }));

const today = ({ world: { clock }, profile }: Player) =>
  (clock.dayStart() - clock.dayStart(profile.createTime)) / DAY + 1;

const event = dayEvent({
  season: always,
  name: 'sevenDaysGoals',
  title: '七日目標',
  questsType: 8,
  column: 'sevenDaysTab',
  points: 10100034,
  bought: 21812,
  taken: 21813,
  today,
  sheets: { tab: 'sevenDaysTab', gift: 'sevenDaysGift', award: 'sevenDaysAward' },
  group: (player) => stateOf(player).type,
});

function end(player: Player): void {
  event.end(player, stateOf(player).type);
  stateOf(player).type = 0;
  player.push(TYPE, 0);
}

function keep(player: Player): void {
  const { type } = stateOf(player);
  if (!type) return;
  if (today(player) > needRow('sevenDaysType', type).limitDayEnd!) {
    end(player);
    return;
  }
  event.beginDay(player);
  player.push(TYPE, type);
}

/** A new player's seven days. The codes begin at 21811. */
export default remote({
  arrive(player) {
    keep(player);
    const { gifts, awards } = event.of(player);
    Object.assign(player.profile.activityData, {
      sevenDaysType: stateOf(player).type,
      sevenDaysGiftReceived: gifts,
      sevenDaysAwardReceiveds: awards,
    });
  },
  daily: keep,
  playerOwns: { 10100034: 40 },
  today: event.today,

  methods: event.methods,
  switches: {
    結束七日目標: end,
    '目標積分增加 (n)': (player, num) =>
      player.bag.give([10100034, 10100171].map((id) => ({ id, num: Number(num) || 30 }))),
  },
});
