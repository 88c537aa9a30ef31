import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { ElementPointFightFormationView } from './elementpoint/ElementPointFightFormationView';
import { FightFormationAndTitleView } from './FightFormationAndTitleView';
import { FightFormationView } from './FightFormationView';
import { PreFightFormationView } from './PreFightFormationView';
import { SharpPlusFightFormationView } from './sharpplus/SharpPlusFightFormationView';

type FormationView = new (record: FightRecord) => FightFormationView;

/** The formation screens by kind of fight. Kinds that aren't listed have the plain one. */
const views: Record<number, FormationView | undefined> = {
  // The arena
  3: FightFormationAndTitleView,
  // The mirage
  12: FightFormationAndTitleView,
  // The clan battle
  36: FightFormationAndTitleView,
  // The preliminaries of the dragon and the team tournament
  26: PreFightFormationView,
  42: PreFightFormationView,
  // The boss of the sharp-plus event
  25: SharpPlusFightFormationView,
  // The elements
  34: ElementPointFightFormationView,
};

export const createFormationView = (record: FightRecord): FightFormationView =>
  new (views[record.type] ?? FightFormationView)(record);
