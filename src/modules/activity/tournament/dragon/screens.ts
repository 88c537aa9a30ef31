/*
 * Joins the tournament's main commands to their mediators and views, as a side effect of being
 * imported. Starting a command, as the hub's buttons do, is then enough to open its popup; callers
 * need to know neither the view nor the mediator.
 */
import { popup, registerScreens } from '@/view';
import {
  DragonBattleCmd,
  DragonQuestsCmd,
  DragonRecordCmd,
  DragonScoreRankCmd,
  DragonSupportCmd,
  DragonSupportRankCmd,
  DragonWorshipCmd,
} from '../../commands';
import { DragonBattleView } from './DragonBattleView';
import { DragonBattleViewMediator } from './DragonBattleViewMediator';
import { DragonQuestsView } from './DragonQuestsView';
import { DragonQuestsViewMediator } from './DragonQuestsViewMediator';
import { DragonRecordView } from './DragonRecordView';
import { DragonRecordViewMediator } from './DragonRecordViewMediator';
import { DragonScoreRankView } from './DragonScoreRankView';
import { DragonScoreRankViewMediator } from './DragonScoreRankViewMediator';
import { DragonSupportRankView } from './DragonSupportRankView';
import { DragonSupportRankViewMediator } from './DragonSupportRankViewMediator';
import { DragonSupportView } from './DragonSupportView';
import { DragonSupportViewMediator } from './DragonSupportViewMediator';
import { DragonWorshipView } from './DragonWorshipView';
import { DragonWorshipViewMediator } from './DragonWorshipViewMediator';

// Each factory makes a new view for its popup, so no view is shared between two openings. Only the
// support popup uses the argument of its command: the context says what is being supported, and
// the view cannot be built without it.
registerScreens([
  popup(DragonBattleCmd, DragonBattleViewMediator, () => new DragonBattleView()),
  popup(DragonQuestsCmd, DragonQuestsViewMediator, () => new DragonQuestsView(true)),
  popup(DragonRecordCmd, DragonRecordViewMediator, () => new DragonRecordView(true)),
  popup(DragonScoreRankCmd, DragonScoreRankViewMediator, () => new DragonScoreRankView(true)),
  popup(DragonSupportCmd, DragonSupportViewMediator, (context) => new DragonSupportView(context)),
  popup(DragonSupportRankCmd, DragonSupportRankViewMediator, () => new DragonSupportRankView(true)),
  popup(DragonWorshipCmd, DragonWorshipViewMediator, () => new DragonWorshipView()),
]);
