import { ChatTab } from '@/conf/ChannelConstants';
import { Facade } from '@/core/mvc';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ApexTeamService } from '@/model/service/activity/tournament/ApexTeamService';
import type { Game } from '../../../../../../test/play';
import type { Samples, Step } from '../../../../../../test/sample';
import { ApexBeInviteCmd } from '../../../commands';

const open = () => Facade.notify('OPEN_APEX_BATTLE');
const write = (text: string) => (game: Game) => {
  game.find('inputText').text = text;
};
const press =
  (name: string, value = ''): Step =>
  (game) =>
    game.press(name, value);
const found: Step[] = ['組建隊伍', '創建隊伍', write('霽月'), '創建', 600];

/** What an icon at the side of the scene leads to. */
const readNews = () => runCallback(GameData.promptData.getListByType(1).find(({ id }) => id === 1015)?.callBack);

export default {
  teams: { open, taps: ['組建隊伍'], heavy: true },
  asked: { open, taps: ['組建隊伍', '申請加入'] },
  create: { open, taps: ['組建隊伍', '創建隊伍'] },
  search: { open, taps: ['組建隊伍', '編號加入', write('300101')] },
  own: { open, taps: found },
  founded: { open, taps: [...found, 'closeBtn'] },
  applications: { open, taps: [...found, press('有人申請入隊'), press('有人申請入隊', '900030'), '申請列表'] },
  limit: { open, taps: [...found, press('有人申請入隊'), '申請列表', '修改'] },
  friends: { open, taps: [...found, 'closeBtn', '邀請好友'] },
  full: { open, taps: [...found, 'closeBtn', press('三才隊伍滿員'), 600] },
  enrolled: { open, taps: [...found, 'closeBtn', press('三才隊伍滿員'), 600, '報名', 800] },
  dissolving: { open, taps: [...found, '解散隊伍'] },
  firstGoods: {
    open,
    taps: [...found, 'closeBtn', press('三才隊伍滿員'), 600, '報名', press('賽事階段', '1014 3'), 800],
  },
  news: { from: 'scene', switches: [['賽事階段', '1014 3'], '被移出三才隊伍'], open: readNews },
  chat: {
    switches: [['賽事階段', '1014 3'], '三才隊友發言'],
    open: () => Facade.notify('CHAT_OPEN_CHAT_VIEW', ChatTab.APEX_TEAM),
  },
  seekers: { switches: ['有人招募隊友'], open: () => Facade.notify('CHAT_OPEN_CHAT_VIEW', ChatTab.APEX_RECRUIT) },
  accused: { open, taps: [...found, 'closeBtn', press('三才隊伍滿員'), press('有人申請隊長'), 600] },
  invited: { switches: ['有人邀請入隊'], open: ApexBeInviteCmd },
  member: {
    open,
    taps: [
      ...found,
      'closeBtn',
      press('三才隊伍滿員'),
      () => Facade.getService(ApexTeamService).apexAppoint(900_001),
      600,
      '隊伍',
    ],
  },
} satisfies Samples;
