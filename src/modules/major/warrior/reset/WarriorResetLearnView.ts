import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './WarriorResetLearnView.layout';

export interface WarriorResetLearnView extends Named<typeof layout> {}

/** Tells the player, once, what a rebirth is good for. */
export class WarriorResetLearnView extends AbstractPopup {}
