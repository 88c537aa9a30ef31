import { CommonFormationData } from '@/component/formation/CommonFormationData';
import type { FightWarrior } from '@/model/meta/FightWarrior';

/** A cell of a fight's formation, with whoever stands there. */
export class FightFormationData extends CommonFormationData {
  warrior: FightWarrior | null = null;
  /** The fight lets nobody new in here. */
  locked = false;

  override getWarriorTemplateId(): number {
    return this.warrior?.templateId ?? 0;
  }

  isNpc(): boolean {
    return this.warrior?.isNpc() ?? false;
  }
}
