/*
 * Registers the popups of the match and its result as a side effect of being imported. Both views
 * are built when their popup opens, so the result takes the player's name as it is then and not as
 * it was on loading.
 */
import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { DragonMatchCmd, DragonMatchResultCmd } from '../../../commands';
import { createMatchResult } from '../../match/createMatchResult';
import { MatchView } from '../../match/MatchView';
import { DragonMatchResultViewMediator } from '../DragonMatchResultViewMediator';
import { DragonMatchViewMediator } from '../DragonMatchViewMediator';

const { dragonData, profile } = GameData;

registerScreens([
  popup(DragonMatchCmd, DragonMatchViewMediator, () => new MatchView()),
  popup(DragonMatchResultCmd, DragonMatchResultViewMediator, () => createMatchResult(dragonData, profile.name)),
]);
