import { Facade, Service } from '@/core/mvc';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';

const list = { switches: ['退出仙盟'], open: () => Facade.notify('OPEN_CLAN') } satisfies Sample;
const name = (game: Game) => {
  game.find('inputText').text = '雲水之間';
};

export default {
  list: { ...list, taps: ['申請'] },
  empty: { ...list, taps: ['checkBox', () => Service.receive(51601, { clanList: [], totalCount: 0 })] },
  approved: { ...list, taps: ['申請', (game) => game.press('通過申請')] },
  create: { ...list, taps: ['createBtn'] },
  badge: { ...list, taps: ['createBtn', 'changeBadgeBtn'] },
  price: { ...list, taps: ['createBtn', name, '創建'] },
} satisfies Samples;
