import { Facade } from '@/core/mvc';
import { ApexService } from '@/model/service/activity/ApexService';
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
  accused: { open, taps: [...found, 'closeBtn', press('三才隊伍滿員'), press('有人申請隊長'), 600] },
  invited: { switches: ['有人邀請入隊'], open: ApexBeInviteCmd },
  member: {
    open,
    taps: [
      ...found,
      'closeBtn',
      press('三才隊伍滿員'),
      () => Facade.getService(ApexService).apexAppoint(900_001),
      600,
      '隊伍',
    ],
  },
} satisfies Samples;
