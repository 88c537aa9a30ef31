import { PlainMediator, page, registerScreens } from '@/view';
import { ownClan } from '../members';
import { ClanBossAttAwardView } from './ClanBossAttAwardView';
import { ClanBossAttAwardViewMediator } from './ClanBossAttAwardViewMediator';
import { ClanBossKillMonsterView } from './ClanBossKillMonsterView';
import { ClanBossKillMonsterViewMediator } from './ClanBossKillMonsterViewMediator';
import { ClanBossPersonScoreRankView } from './ClanBossPersonScoreRankView';

import { ClanBossRankAwardView } from './ClanBossRankAwardView';

import { ClanBossScoreRankView } from './ClanBossScoreRankView';

registerScreens([
  page(70010304, () => new ClanBossKillMonsterViewMediator(new ClanBossKillMonsterView(ownClan()))),
  page(700106111, () => new ClanBossAttAwardViewMediator(new ClanBossAttAwardView())),
  page(700106113, () => new PlainMediator(new ClanBossPersonScoreRankView(ownClan()))),
  page(700106121, () => new PlainMediator(new ClanBossScoreRankView(ownClan()))),
  page(700106122, () => new PlainMediator(new ClanBossRankAwardView(ownClan()))),
]);
