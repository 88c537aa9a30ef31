import { ListEntrance, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextUtil } from '@/media/TextUtil';
import { CircleFavorWarrior } from '@/model/meta/circle/CircleFavorWarrior';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './CircleFavorSelectView.layout';
import { CircleFavorSelectViewItem } from './CircleFavorSelectViewItem';

const isOwned = (partner: CircleFavorWarrior) => +partner.hasFlag(CircleFavorWarrior.FLAG_OWNED);

/** Whom the player has, then whose fragments he holds most of. */
const sortWarrior = (a: CircleFavorWarrior, b: CircleFavorWarrior) =>
  isOwned(b) - isOwned(a) || b.fragments.num - a.fragments.num || b.formId - a.formId;

export interface CircleFavorSelectView extends Named<typeof layout> {}

/** The partners of this run. */
export class CircleFavorSelectView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const sun = TextUtil.createImageText('ui/favor/icon_sun.png', '', 30, 30);
    const hint = `選擇${sun}<#o>愉悅等級越高<#n>的夥伴，碎片進度獎勵<#g>越多<#n>`;
    writeIn(this.hintBox, hint, { size: 24, align: 'center' });
    this.listView.itemRender = CircleFavorSelectViewItem;
    new ListEntrance(this.listView, 'wave');
    const { circleActivityData: data } = GameData;
    follow(this, [data, ...data.circleFavorWarriorList.map(({ fragments }) => fragments)], this.draw);
    this.draw();
  }

  private draw(): void {
    this.listView.array = [...GameData.circleActivityData.circleFavorWarriorList].sort(sortWarrior);
  }
}
