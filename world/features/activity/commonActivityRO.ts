import { JADE } from '@/conf/goods';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { activity } from './blocks';

const VIP_PASS = 46101;
const OFFICIAL_ACCOUNT = 46102;

const [vipPass, officialAccount] = [activity(4000), activity(4001)];

/** Notes how the player stands at the beginning of a day, a week and a month. The client does the same at midnight. */
function takeSnapshots({ profile, world }: Player) {
  const { activityData: record, level, vip } = profile;
  const { clock } = world;
  if (!clock.isToday(record.todayConsumeRefreshTime ?? 0)) {
    Object.assign(record, { todayConsume: 0, todayConsumeRefreshTime: clock.now() });
  }
  const starts = { today: clock.dayStart(), week: clock.weekStart(), month: clock.monthStart() };
  for (const [period, start] of Object.entries(starts)) {
    if (record[`${period}DataRefreshTime`] >= start) continue;
    record[`${period}DataRefreshTime`] = clock.now();
    record[`${period}OpenDay`] = world.openDay;
    record[`${period}LoginlLevel`] = level;
    record[`${period}VipLevel`] = vip;
  }
}

export default remote({
  methods: {
    getVipPassTemplate(player) {
      player.push(VIP_PASS, vipPass.isOn(player.world) ? { head: 'head.png', code: 'code.png' } : null);
    },

    getWeChatTemplate(player) {
      player.push(
        OFFICIAL_ACCOUNT,
        officialAccount.isOn(player.world) ? { account: '霽山錄渡口', code: 'code.png' } : null,
      );
    },
  },

  arrive: takeSnapshots,
  daily: takeSnapshots,

  deeds: {
    spent({ profile: { activityData: record } }, { id, num }) {
      if (id === JADE) record.todayConsume = (record.todayConsume ?? 0) + num;
    },
  },
});
