import type { Named } from '@/component/layout';
import { admitPicture } from '@/engine';
import { AbstractPopup } from '@/view';
import type layout from './PayCodeView.layout';

export interface PayCodeView extends Named<typeof layout> {}

/** A code to pay with. The player leaves the game to scan it, so nothing but its own button closes it. */
export abstract class PayCodeView extends AbstractPopup {
  override closeAnyWhere = false;

  constructor(public url: string) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.setUrl(this.url);
  }

  setUrl(url: string): void {
    this.url = url;
    this.code.skin = admitPicture(url);
  }

  override onEscape(): boolean {
    return true;
  }
}
