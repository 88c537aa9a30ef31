import { popup, registerScreens } from '@/view';
import { ClanBattlePointRecordCmd, ClanBattleRecordCmd } from '../../commands';
import { ClanBattlePointRecordView } from './ClanBattlePointRecordView';
import { ClanBattlePointRecordViewMediator } from './ClanBattlePointRecordViewMediator';
import { ClanBattleRecordView } from './ClanBattleRecordView';
import { ClanBattleRecordViewMediator } from './ClanBattleRecordViewMediator';

registerScreens([
  popup(ClanBattleRecordCmd, ClanBattleRecordViewMediator, () => new ClanBattleRecordView(true)),
  popup(ClanBattlePointRecordCmd, ClanBattlePointRecordViewMediator, (point) => new ClanBattlePointRecordView(point)),
]);
