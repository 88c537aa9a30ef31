import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { activity } from './blocks';
import { dayEvent } from './dayEvent';

const BEGUN = 44431;

const season = activity(7003);

const event = dayEvent({
  season,
  name: 'mergeFiveDays',
  title: '五日目標',
  questsType: 26,
  column: 'fiveDaysTab',
  points: 10100171,
  bought: 44432,
  taken: 44433,
  sheets: { tab: 'mergeFiveDaysTab', gift: 'mergeFiveDaysGift', award: 'mergeFiveDaysAward' },
  today: ({ world }) => season.day(world),
  group: ({ world }) => (season.isOn(world) ? season.group(world) : 0),
});

season.on({
  login(player) {
    event.beginDay(player);
    player.push(BEGUN);
  },
  leave: (player) => event.end(player, season.group(player.world)),
});

export default remote({
  activities: [season],
  arrive(player: Player) {
    const { gifts, awards } = event.of(player);
    Object.assign(player.profile.activityData, {
      mergeFiveDaysGiftReceived: gifts,
      mergeFiveDaysAwardReceiveds: awards,
    });
  },
  today: event.today,
  methods: event.methods,
  playerOwns: { 10100171: 50 },
});
