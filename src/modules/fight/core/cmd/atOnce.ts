import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { Dispatcher } from '@/engine';
import { FULL_MORALE } from '@/model/meta/fight/FightWarrior';

/** While a fight is skipped, bars change without moving; only who has them is told. */
export function showHpAtOnce(fighter: FightWarriorView): void {
  const { warrior, hpView } = fighter;
  if (warrior && hpView) fighter.hpPercent = warrior.hp / warrior.maxHp;
}

export function showMoraleAtOnce(fighter: FightWarriorView): void {
  const { warrior, hpView } = fighter;
  if (!warrior || !hpView) return;
  fighter.moralePercent = warrior.morale / FULL_MORALE;
  fighter.event('MORALE_UPDATE');
  if (warrior.getTemplate()?.major) Dispatcher.dispatch(fighter, 'WARRIOR_MORALE_UPDATE');
}
