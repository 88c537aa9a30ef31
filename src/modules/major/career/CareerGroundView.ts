import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './CareerGroundView.layout';

export interface CareerGroundView extends Named<typeof layout> {}

/** The places of a career on their map. */
export class CareerGroundView extends AbstractFullPopup {
  constructor(
    private readonly picture: string,
    private readonly hint: string,
    private readonly row: new () => Sprite,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.bg.skin = AssetsUtil.getUIBgUrl(this.picture);
    this.hintLabel.text = this.hint;
    this.groundList.itemRender = this.row;
    new ListEntrance(this.groundList, 'rise', { y: 84, ms: 300, limit: 6 });
  }

  setData(grounds: readonly unknown[]): void {
    this.groundList.array = [...grounds];
  }
}
