/*
 * Picks the view class and the mediator class for a fight from the type number in its record. Both
 * lookups read one table, so the pair that belongs together stands in one row. A row may fill just
 * one half: type 28 has its own mediator over the plain view, type 12 its own view under the plain
 * mediator.
 */
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { ClanBossFightView } from './boss/ClanBossFightView';
import { ClanBossFightViewMediator } from './boss/ClanBossFightViewMediator';
import { SharpPlusFightView } from './boss/SharpPlusFightView';
import { SharpPlusFightViewMediator } from './boss/SharpPlusFightViewMediator';
import { WarriorUpBossFightView } from './boss/WarriorUpBossFightView';
import { YamaBossFightView } from './boss/YamaBossFightView';
import { FightView } from './FightView';
import { FightViewMediator } from './FightViewMediator';
import { ArenaFightView } from './kinds/ArenaFightView';
import { ElementPointFightView } from './kinds/ElementPointFightView';
import { FinalsFightView } from './kinds/FinalsFightView';
import { FinalsFightViewMediator } from './kinds/FinalsFightViewMediator';
import { GuTowerFightView } from './kinds/GuTowerFightView';
import { TeamPointFightView } from './kinds/TeamPointFightView';
import { XuyuMirageFightView } from './kinds/XuyuMirageFightView';
import { SwordTrainFightViewMediator } from './swordtrain/SwordTrainFightViewMediator';

interface FightScreen {
  /**
   * Gets nothing but the record, so the view of a kind has to be constructible from that alone.
   */
  view?: new (record: FightRecord) => FightView;
  mediator?: typeof FightViewMediator<FightView>;
}

/** By fight type. What isn't listed is the plain one. */
const screens: Record<number, FightScreen | undefined> = {
  3: { view: ArenaFightView },
  12: { view: XuyuMirageFightView },
  13: { view: ClanBossFightView, mediator: ClanBossFightViewMediator },
  15: { view: ArenaFightView },
  16: { view: FinalsFightView, mediator: FinalsFightViewMediator },
  19: { view: ArenaFightView },
  21: { view: TeamPointFightView },
  24: { view: WarriorUpBossFightView },
  25: { view: SharpPlusFightView, mediator: SharpPlusFightViewMediator },
  26: { view: ArenaFightView },
  27: { view: FinalsFightView, mediator: FinalsFightViewMediator },
  28: { mediator: SwordTrainFightViewMediator },
  34: { view: ElementPointFightView },
  39: { view: YamaBossFightView },
  41: { view: GuTowerFightView },
  42: { view: ArenaFightView },
  43: { view: FinalsFightView, mediator: FinalsFightViewMediator },
};

/**
 * An unlisted type and a row without `view` both end at `FightView`: 13 gives `ClanBossFightView`,
 * 28 the plain view.
 */
export function createFightView(record: FightRecord): FightView {
  return new (screens[record.type]?.view ?? FightView)(record);
}

/**
 * Hands back the class and not an instance, with the same fallback for a missing row as for a
 * missing half.
 */
export const mediatorOf = ({ type }: FightRecord) => screens[type]?.mediator ?? FightViewMediator<FightView>;
