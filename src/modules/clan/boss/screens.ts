import { page, registerScreens } from '@/view';
import { ownClan } from '../members';
import { ClanBossAttAwardView } from './ClanBossAttAwardView';
import { ClanBossAttAwardViewMediator } from './ClanBossAttAwardViewMediator';
import { ClanBossKillMonsterView } from './ClanBossKillMonsterView';
import { ClanBossKillMonsterViewMediator } from './ClanBossKillMonsterViewMediator';
import { ClanBossPersonScoreRankView } from './ClanBossPersonScoreRankView';
import { ClanBossPersonScoreRankViewMediator } from './ClanBossPersonScoreRankViewMediator';
import { ClanBossRankAwardView } from './ClanBossRankAwardView';
import { ClanBossRankAwardViewMediator } from './ClanBossRankAwardViewMediator';
import { ClanBossScoreRankView } from './ClanBossScoreRankView';
import { ClanBossScoreRankViewMediator } from './ClanBossScoreRankViewMediator';

registerScreens([
  page(70010304, () => new ClanBossKillMonsterViewMediator(new ClanBossKillMonsterView(ownClan()))),
  page(700106111, () => new ClanBossAttAwardViewMediator(new ClanBossAttAwardView())),
  page(700106113, () => new ClanBossPersonScoreRankViewMediator(new ClanBossPersonScoreRankView(ownClan()))),
  page(700106121, () => new ClanBossScoreRankViewMediator(new ClanBossScoreRankView(ownClan()))),
  page(700106122, () => new ClanBossRankAwardViewMediator(new ClanBossRankAwardView(ownClan()))),
]);
