import { popup, registerScreens } from '@/view';
import {
  ApexBattleCmd,
  ApexRankInfoCmd,
  ApexRecordAwardCmd,
  ApexRecordCmd,
  ApexSupportCmd,
  ApexSupportRankCmd,
  ApexWorshipCmd,
} from '../../commands';
import { ApexBattleView } from './ApexBattleView';
import { ApexBattleViewMediator } from './ApexBattleViewMediator';
import { ApexRankInfoView } from './ApexRankInfoView';
import { ApexRankInfoViewMediator } from './ApexRankInfoViewMediator';
import { ApexRecordAwardView } from './ApexRecordAwardView';
import { ApexRecordAwardViewMediator } from './ApexRecordAwardViewMediator';
import { ApexRecordView } from './ApexRecordView';
import { ApexRecordViewMediator } from './ApexRecordViewMediator';
import { ApexSupportRankView } from './ApexSupportRankView';
import { ApexSupportRankViewMediator } from './ApexSupportRankViewMediator';
import { ApexSupportView } from './ApexSupportView';
import { ApexSupportViewMediator } from './ApexSupportViewMediator';
import { ApexWorshipView } from './ApexWorshipView';
import { ApexWorshipViewMediator } from './ApexWorshipViewMediator';

registerScreens([
  popup(ApexBattleCmd, ApexBattleViewMediator, () => new ApexBattleView()),
  popup(ApexRankInfoCmd, ApexRankInfoViewMediator, () => new ApexRankInfoView(true)),
  popup(ApexRecordAwardCmd, ApexRecordAwardViewMediator, () => new ApexRecordAwardView(true)),
  popup(ApexRecordCmd, ApexRecordViewMediator, () => new ApexRecordView(true)),
  popup(ApexSupportCmd, ApexSupportViewMediator, (context) => new ApexSupportView(context)),
  popup(ApexSupportRankCmd, ApexSupportRankViewMediator, () => new ApexSupportRankView(true)),
  popup(ApexWorshipCmd, ApexWorshipViewMediator, () => new ApexWorshipView()),
]);
