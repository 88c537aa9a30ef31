/*
 * Ties the notice to the handling it inherits, and adds nothing.
 */
import { AbstractHudMediator } from '@/view';
import type { FcmTipView } from './FcmTipView';

export class FcmTipViewMediator extends AbstractHudMediator<FcmTipView> {}
