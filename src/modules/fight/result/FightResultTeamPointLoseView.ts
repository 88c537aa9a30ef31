import { GameData } from '@/model/meta/GameData';
import type { FightResultContext } from '../commands';
import { FightResultLoseView } from './FightResultLoseView';

const SHORT = 3;

/** A team that is ready again by itself doesn't wait long. */
export class FightResultTeamPointLoseView extends FightResultLoseView {
  constructor(context: FightResultContext) {
    super(GameData.teamPointData.autoPrepareCheck ? { ...context, countDown: SHORT } : context);
  }
}
