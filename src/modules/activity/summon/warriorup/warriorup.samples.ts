import { ExchangeRow } from '@/component';
import { Facade } from '@/core/mvc';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
import { ItemPathCmd } from '@/modules/common/commands';
import type { Sample, Samples } from '../../../../../test/sample';

const [SUMMON, LOGIN, QUESTS, BOSS, SHOP, STARS] = [1, 2, 3, 4, 5, 6];
const TOKENS = 10100057;
const LEVELS = ['通行令經驗增加', '3000'] as [string, string];
const LAST_DAYS = '限時活動最後三天';

const at = (type: number, childType = 0, more: Sample = {}, templateId = 1): Sample => ({
  ...more,
  open: () => Facade.getService(WarriorUpService).getLotteryInfo(templateId, type, childType),
});

/** The lent heroes before the boss. */
export const lineUp = at(BOSS, 0, { taps: ['attackBtn', 900] });

export default {
  hub: { from: 'scene', taps: ['feature5012'] },
  snow: { from: 'scene', taps: ['feature5014'] },
  summon: at(SUMMON, 0, { taps: ['chooseBtn', 'confirmBtn', 600] }),
  noTarget: at(SUMMON),
  snowSummon: at(SUMMON, 0, {}, 2),
  choice: at(SUMMON, 0, { taps: ['chooseBtn', 900], heavy: true }),
  otherChoice: at(SUMMON, 0, {
    taps: ['chooseBtn', 900, (game) => game.tapAt(560, 600), 600],
  }),
  drawn: at(SUMMON, 0, { taps: ['chooseBtn', 'confirmBtn', 600, 'tenBtn', 2500] }),
  login: at(LOGIN),
  loginTaken: at(LOGIN, 0, { taps: ['receiveBtn', 600, (game) => game.tapAt(360, 60), 600, 'day5'] }),
  quests: at(QUESTS),
  ultimate: at(QUESTS, 0, { taps: ['終極'] }),
  pass: at(QUESTS, 0, { taps: ['通行令'], heavy: true }),
  passHigh: at(QUESTS, 0, { switches: [LEVELS], taps: ['通行令'] }),
  passBuy: at(QUESTS, 0, { taps: ['通行令', 'buyHighBtn'] }),
  passLevels: at(QUESTS, 0, { switches: [LAST_DAYS], taps: ['通行令', 'levelBuyBtn'] }),
  boss: at(BOSS),
  bossHurt: at(BOSS, 0, { switches: [['限時首領傷害', '65']] }),
  hurtAwards: at(BOSS, 0, { switches: [['限時首領傷害', '65']], taps: ['awardBtn'] }),
  ranks: at(BOSS, 0, { switches: [['限時首領傷害', '65']], taps: ['rankBtn'] }),
  rankAwards: at(BOSS, 0, { switches: [['限時首領傷害', '65']], taps: ['rankBtn', '獎勵'] }),
  exchange: at(SHOP),
  exchangeCount: at(SHOP, 0, { taps: [(game) => game.tap(game.all(ExchangeRow)[0].button)] }),
  gifts: at(SHOP, 1),
  stars: at(STARS),
  starPartner: at(STARS, 0, { taps: ['addBtn', 'confirmBtn', 600] }),
  starLocked: at(STARS, 0, { taps: ['addBtn', 'confirmBtn', 600, 'lockBtn', '確定', 600] }),
  source: { open: () => ItemPathCmd.start(TOKENS) },
  fromSource: { from: 'scene', open: () => ItemPathCmd.start(TOKENS), taps: ['前往', 900] },
  over: { from: 'scene', taps: ['feature5012', (game) => game.press('結束活動', '3006'), 600] },
} satisfies Samples;
