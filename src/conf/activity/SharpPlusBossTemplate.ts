import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { WarriorElementTemplate } from '@/conf/warrior/WarriorElementTemplate';
import { SharpPlusBossAwardTemplate } from './SharpPlusBossAwardTemplate';

/** Element → the one that overcomes it. */
const OVERCOME_BY: Record<number, number> = { 1: 4, 2: 1, 3: 5, 4: 3, 5: 2 };

/** An enemy of the server's score. Each day has another one, and his id is the point at which he is fought. */
export class SharpPlusBossTemplate extends Template {
  id = 0;
  /** What helps against him. */
  formation = '';
  assets = 0;
  elementType = 0;
  skills: number[] = [];

  /** The element that overcomes his. */
  getRecommendElement(): WarriorElementTemplate | null {
    return GameConfig.getWarriorElementTemplate(OVERCOME_BY[this.elementType] ?? -1);
  }

  getFirstAwardTemplate(): SharpPlusBossAwardTemplate | null {
    return SharpPlusBossAwardTemplate.getTier(this.id, 1);
  }
}
