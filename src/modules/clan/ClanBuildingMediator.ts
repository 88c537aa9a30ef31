import { type AbstractFullTabPopup, AbstractFullTabPopupMediator } from '@/component';
import type { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import { closeWithClan } from './members';

/** Drives the tabs behind one of the clan's buildings. They stay under all that opens from them. */
export class ClanBuildingMediator extends AbstractFullTabPopupMediator<
  AbstractFullTabPopup,
  Command<Feature | undefined>
> {
  override closeWhenFullPopup = false;

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('CLAN_FEATURE_CLOSE');
  }
}
