import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { clansOf } from '../../../../world/game/clans';
import { ClanHallCmd, ClanMemberChangeCmd } from '../commands';
import { ClanHallMemberViewItem } from './ClanHallMemberViewItem';

const open = ClanHallCmd;
const third = (game: Game) => game.tap(game.all(ClanHallMemberViewItem)[2]);
const newName = (game: Game) => {
  game.find('txtInput').text = '雲水之間';
};

export default {
  members: { open },
  member: { account: 'mate', switches: [['仙盟等級', '6']], open, taps: ['管理'] },
  ranks: { open, taps: ['仙盟排行'] },
  menu: { open, taps: ['管理'] },
  applications: { open, taps: ['管理', '申請列表'] },
  noApplications: { open, taps: ['管理', '申請列表', '全部拒絕'] },
  recruit: { open, taps: ['管理', '申請列表', '招募'] },
  badge: { open, taps: ['管理', '修改徽章'] },
  change: { open, taps: [third] },
  appoint: { open, taps: [third, '任命'] },
  announcement: { open, taps: ['修改公告', 'countLabel'] },
  rename: { open, taps: ['管理', '修改名稱', newName] },
  paidRename: {
    setUp: ({ world }) => Object.assign(clansOf(world).list[0], { changeNameCount: 0 }),
    open,
    taps: [(game) => game.press('盟友捐獻'), '管理', '修改名稱', newName],
  },
  log: { switches: ['盟友任命別人', '盟友退出'], open, taps: ['管理', '仙盟日誌'] },
  dismiss: { switches: Array(7).fill('盟友退出'), open, taps: ['管理', '退出仙盟'] },
  moved: {
    open,
    taps: [
      () => ClanMemberChangeCmd.start(GameData.clanData.clan!.memberList.at(-1)!),
      (game) => game.press('盟友任命別人'),
    ],
  },
  leave: { account: 'mate', open, taps: ['管理', '退出仙盟'] },
} satisfies Samples;
