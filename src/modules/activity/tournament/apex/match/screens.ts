import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { ApexMatchCmd, ApexMatchResultCmd } from '../../../commands';
import { createMatchResult } from '../../match/createMatchResult';
import { MatchView } from '../../match/MatchView';
import { ApexMatchResultViewMediator } from './ApexMatchResultViewMediator';
import { ApexMatchViewMediator } from './ApexMatchViewMediator';

const { apexData } = GameData;

registerScreens([
  popup(ApexMatchCmd, ApexMatchViewMediator, () => new MatchView()),
  popup(ApexMatchResultCmd, ApexMatchResultViewMediator, () => {
    return createMatchResult(apexData, apexData.myTeam?.name ?? '');
  }),
]);
