import type { Command } from '@/core/mvc';
import { type AbstractPopup, AbstractPopupMediator } from '@/view';
import { goWithBattle } from './goWithBattle';

/** Drives a popup of the clan battle. It stays under the others, and under the fights and replays that begin there. */
export abstract class BattlePopupMediator<
  V extends AbstractPopup,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override staysUnderFight = true;

  override listNotify(): void {
    super.listNotify();
    goWithBattle(this);
  }
}
