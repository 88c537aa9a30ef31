import { popup, registerScreens } from '@/view';
import {
  AreaBattleCmd,
  AreaBattlePreCmd,
  AreaBattleRecordCmd,
  AreaBattleScoreAwardCmd,
  AreaBattleScoreRankCmd,
  AreaBattleSupportCmd,
  AreaBattleSupportRankCmd,
  AreaBattleWorshipCmd,
} from '../../commands';
import { AreaBattlePreView } from './AreaBattlePreView';
import { AreaBattlePreViewMediator } from './AreaBattlePreViewMediator';
import { AreaBattleRecordView } from './AreaBattleRecordView';
import { AreaBattleRecordViewMediator } from './AreaBattleRecordViewMediator';
import { AreaBattleScoreAwardView } from './AreaBattleScoreAwardView';
import { AreaBattleScoreAwardViewMediator } from './AreaBattleScoreAwardViewMediator';
import { AreaBattleScoreRankView } from './AreaBattleScoreRankView';
import { AreaBattleScoreRankViewMediator } from './AreaBattleScoreRankViewMediator';
import { AreaBattleSupportRankView } from './AreaBattleSupportRankView';
import { AreaBattleSupportRankViewMediator } from './AreaBattleSupportRankViewMediator';
import { AreaBattleSupportView } from './AreaBattleSupportView';
import { AreaBattleSupportViewMediator } from './AreaBattleSupportViewMediator';
import { AreaBattleView } from './AreaBattleView';
import { AreaBattleViewMediator } from './AreaBattleViewMediator';
import { AreaBattleWorshipView } from './AreaBattleWorshipView';
import { AreaBattleWorshipViewMediator } from './AreaBattleWorshipViewMediator';

registerScreens([
  popup(AreaBattleCmd, AreaBattleViewMediator, () => new AreaBattleView()),
  popup(AreaBattlePreCmd, AreaBattlePreViewMediator, () => new AreaBattlePreView()),
  popup(AreaBattleRecordCmd, AreaBattleRecordViewMediator, () => new AreaBattleRecordView(true)),
  popup(AreaBattleScoreAwardCmd, AreaBattleScoreAwardViewMediator, () => new AreaBattleScoreAwardView(true)),
  popup(AreaBattleScoreRankCmd, AreaBattleScoreRankViewMediator, () => new AreaBattleScoreRankView(true)),
  popup(AreaBattleSupportCmd, AreaBattleSupportViewMediator, (context) => new AreaBattleSupportView(context)),
  popup(AreaBattleSupportRankCmd, AreaBattleSupportRankViewMediator, () => new AreaBattleSupportRankView(true)),
  popup(AreaBattleWorshipCmd, AreaBattleWorshipViewMediator, () => new AreaBattleWorshipView()),
]);
