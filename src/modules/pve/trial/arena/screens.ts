import { popup, registerScreens } from '@/view';
import { ArenaAwardPreviewCmd, ArenaBestRankAwardCmd, ArenaCmd, ArenaRecordCmd } from '../../commands';
import { ArenaAwardPreviewView } from './ArenaAwardPreviewView';
import { ArenaAwardPreviewViewMediator } from './ArenaAwardPreviewViewMediator';
import { ArenaBestRankAwardView } from './ArenaBestRankAwardView';
import { ArenaBestRankAwardViewMediator } from './ArenaBestRankAwardViewMediator';
import { ArenaRecordView } from './ArenaRecordView';
import { ArenaRecordViewMediator } from './ArenaRecordViewMediator';
import { ArenaView } from './ArenaView';
import { ArenaViewMediator } from './ArenaViewMediator';

registerScreens([
  popup(ArenaCmd, ArenaViewMediator, () => new ArenaView()),
  popup(ArenaAwardPreviewCmd, ArenaAwardPreviewViewMediator, () => new ArenaAwardPreviewView(true)),
  popup(ArenaBestRankAwardCmd, ArenaBestRankAwardViewMediator, (result) => new ArenaBestRankAwardView(result)),
  popup(ArenaRecordCmd, ArenaRecordViewMediator, () => new ArenaRecordView(true)),
]);
