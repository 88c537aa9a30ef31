import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './FavorLevelAwardView.layout';
import { FavorLevelAwardViewItem } from './FavorLevelAwardViewItem';

export interface FavorLevelAwardView extends Named<typeof layout> {}

/** What a partner's levels bring. */
export class FavorLevelAwardView extends AbstractPopup {
  constructor(readonly favorNpc: FavorNpc) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { favorNpc: npc, listView } = this;
    listView.itemRender = FavorLevelAwardViewItem;
    new ListEntrance(listView, 'rise');
    follow(this, npc, this.draw);
    this.draw();
    const due = npc.getLevelList().findIndex(({ level }) => npc.canReceive(level));
    listView.scrollTo(Math.max(0, due));
  }

  private draw(): void {
    const { favorNpc } = this;
    this.listView.array = favorNpc.getLevelList().map((template) => ({ favorNpc, template }));
  }
}
