import type { MonsterCmd } from '../../../commands';
import { CommonActivityViewMediator } from '../../../shared/CommonActivityViewMediator';
import type { MonsterView } from './MonsterView';

export class MonsterViewMediator extends CommonActivityViewMediator<MonsterView, MonsterCmd> {
  /** The pages show what they ask for themselves. */
  override hideRes = true;
}
