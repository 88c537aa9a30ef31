import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import type { MazeAltarContext } from '../../../commands';
import type layout from './MazeAltarView.layout';
import { type MazeAltarItem, MazeAltarViewItem } from './MazeAltarViewItem';

const [CARD, GAP] = [208, 10];

export interface MazeAltarView extends Named<typeof layout> {}

/** The blessings of an altar, side by side. Whoever has come has to take one. */
export class MazeAltarView extends AbstractPopup {
  override closeAnyWhere = false;

  constructor(readonly context: MazeAltarContext) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { altarList, context } = this;
    const { mazePointId, buffList } = context;
    altarList.itemRender = MazeAltarViewItem;
    new ListEntrance(altarList, 'rise');
    altarList.width = (CARD + GAP) * buffList.length - GAP;
    altarList.array = buffList.map((buffId, i): MazeAltarItem => ({ buffId, url: `maze_altar_${i}`, mazePointId }));
  }
}
