/*
 * Chooses the view and the mediator that show the end of a fight, both by the fight type of the
 * record. One table holds screens, with a side for winning and one for losing, the other holds
 * mediators. Where a type or a side is missing, the general victory or defeat screen or the
 * general mediator steps in. The two lookups know nothing of each other, so a caller has to make
 * both from the same record.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightResultContext } from '../commands';
import { FightResultApexFinalsView } from './FightResultApexFinalsView';
import { FightResultApexView } from './FightResultApexView';
import { FightResultAreaArenaLoseView } from './FightResultAreaArenaLoseView';
import { FightResultAreaBattleView } from './FightResultAreaBattleView';
import { FightResultArenaWinView } from './FightResultArenaWinView';
import { FightResultClanBossView } from './FightResultClanBossView';
import { FightResultClanForestView } from './FightResultClanForestView';
import { FightResultDemonAttackWinView } from './FightResultDemonAttackWinView';
import { FightResultDemonView } from './FightResultDemonView';
import { FightResultDragonFinalsView } from './FightResultDragonFinalsView';
import { FightResultDragonView } from './FightResultDragonView';
import { FightResultGuTowerLoseView } from './FightResultGuTowerLoseView';
import { FightResultLoseView } from './FightResultLoseView';
import { FightResultMazeWinView } from './FightResultMazeWinView';
import { FightResultPveWinView } from './FightResultPveWinView';
import { FightResultSharpPlusView } from './FightResultSharpPlusView';
import { FightResultSurpriseWinView } from './FightResultSurpriseWinView';
import { FightResultTeamPointLoseView } from './FightResultTeamPointLoseView';
import { FightResultTrialTowerViewMediator } from './FightResultTrialTowerViewMediator';
import { FightResultTrialTowerWinView } from './FightResultTrialTowerWinView';
import type { FightResultView } from './FightResultView';
import { FightResultViewMediator } from './FightResultViewMediator';
import { FightResultWarriorUpView } from './FightResultWarriorUpView';
import { FightResultWinView } from './FightResultWinView';
import { FightResultXuyuMirageWinView } from './FightResultXuyuMirageWinView';
import { FightResultYamaBossView } from './FightResultYamaBossView';
import { FightResultYamaTierViewMediator } from './FightResultYamaTierViewMediator';
import { FightResultYamaTierWinView } from './FightResultYamaTierWinView';

/**
 * Each screen is built from the context alone, so createResultView can construct whichever it has
 * picked in the same way.
 */
type Screen = new (context: FightResultContext) => FightResultView;

/**
 * For a screen that tells both outcomes itself. With both sides filled, such a type never falls
 * back to the general screens.
 */
const always = (screen: Screen) => ({ win: screen, lose: screen });

/** The screens of the kinds of fights that have one of their own, by fight type. */
const screens: Record<number, { win?: Screen; lose?: Screen } | undefined> = {
  1: { win: FightResultPveWinView },
  3: { win: FightResultArenaWinView },
  5: { win: FightResultPveWinView },
  6: { win: FightResultTrialTowerWinView },
  11: { win: FightResultMazeWinView },
  12: { win: FightResultXuyuMirageWinView },
  13: always(FightResultClanBossView),
  14: { win: FightResultPveWinView },
  15: always(FightResultAreaBattleView),
  16: always(FightResultAreaBattleView),
  17: { win: FightResultDemonView },
  18: { win: FightResultDemonAttackWinView },
  19: { win: FightResultArenaWinView, lose: FightResultAreaArenaLoseView },
  21: { lose: FightResultTeamPointLoseView },
  23: always(FightResultClanForestView),
  24: always(FightResultWarriorUpView),
  25: always(FightResultSharpPlusView),
  26: always(FightResultDragonView),
  27: always(FightResultDragonFinalsView),
  29: { win: FightResultSurpriseWinView },
  31: { win: FightResultPveWinView },
  32: { win: FightResultPveWinView },
  37: { win: FightResultYamaTierWinView },
  38: { win: FightResultYamaTierWinView },
  39: always(FightResultYamaBossView),
  41: { lose: FightResultGuTowerLoseView },
  42: always(FightResultApexView),
  43: always(FightResultApexFinalsView),
};

/** Fights that may follow one another by themselves. */
const mediators: Record<number, typeof FightResultViewMediator<FightResultView> | undefined> = {
  6: FightResultTrialTowerViewMediator,
  37: FightResultYamaTierViewMediator,
  38: FightResultYamaTierViewMediator,
};

/**
 * The outcome plays no part here: a lost fight of type 6 gets the general defeat view, but still
 * FightResultTrialTowerViewMediator. A mediator entered in the table therefore has to work with
 * that view too.
 */
export const mediatorOf = ({ type }: FightRecord) => mediators[type] ?? FightResultViewMediator<FightResultView>;

/**
 * Type 19 with score 0 gives FightResultAreaArenaLoseView. Type 21 with score 1 has an entry but
 * no winning side, and type 34 has no entry at all, so both give FightResultWinView when won.
 */
export function createResultView(context: FightResultContext): FightResultView {
  const { record, result } = context;
  // A score of 0 is a defeat, and how far it lies above 0 makes no difference here.
  const isWon = result.score > 0;
  const own = screens[record.type]?.[isWon ? 'win' : 'lose'];
  // The outer parentheses let `new` take the class that the whole choice yields; without them it
  // would take `own` alone.
  return new (own ?? (isWon ? FightResultWinView : FightResultLoseView))(context);
}
