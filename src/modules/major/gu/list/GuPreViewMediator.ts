/*
 * Binds CardPreviewMediator to GuPreView and adds nothing of its own.
 */
import { CardPreviewMediator } from '@/component/path/CardPreviewMediator';
import type { GuPreView } from './GuPreView';

export class GuPreViewMediator extends CardPreviewMediator<GuPreView> {}
