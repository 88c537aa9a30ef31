import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type layout from './GiftCodeView.layout';

export interface GiftCodeView extends Named<typeof layout> {}

/** Codes that bring awards. */
export class GiftCodeView extends AbstractPopup {}
