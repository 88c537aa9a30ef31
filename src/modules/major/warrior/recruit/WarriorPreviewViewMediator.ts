import { CardPreviewMediator } from '@/component/path/CardPreviewMediator';
import type { WarriorPreviewView } from './WarriorPreviewView';

export class WarriorPreviewViewMediator extends CardPreviewMediator<WarriorPreviewView> {}
