import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './AlipayAddHomeView.layout';

export interface AlipayAddHomeView extends Named<typeof layout> {}

/** A picture of how the game is added to the home page. A tap on it leads there. */
export class AlipayAddHomeView extends AbstractPopup {}
