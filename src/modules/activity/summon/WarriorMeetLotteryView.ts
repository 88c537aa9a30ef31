import type { Named } from '@/component/layout';
import type layout from './WarriorMeetLotteryView.layout';
import { WishPoolView } from './WishPoolView';

export interface WarriorMeetLotteryView extends Named<typeof layout> {}

/** The pool in which a partner whom the player has is met again. */
export class WarriorMeetLotteryView extends WishPoolView {
  constructor() {
    super('lotterymeet');
  }
}
