/*
 * Lists the distinct backgrounds named by the fight types and marks the one that debugFightData
 * holds. A tap only dispatches the name; storing the choice is left to whoever listens.
 */
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { PointRow } from '../PickRow';
import type layout from './DebugFightBgView.layout';

export interface DebugFightBgView extends Named<typeof layout> {}

/** The grounds of all kinds of fights. A tap raises "SELECT_BG" with the name. */
export class DebugFightBgView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    // Fight types may share a background; the Set keeps each name once, in order of first
    // appearance.
    const names = new Set(GameConfig.getSheetList('fightType', 'id').map(({ bg }) => bg));
    this.imgList.itemRender = PointRow;
    this.imgList.array = [...names].map((name) => {
      // Worked out once as the list is built, so a tap does not move the mark.
      const isOn = name === GameData.debugFightData.fightBg;
      return { label: name, isOn, pick: () => Dispatcher.dispatch(this, 'SELECT_BG', name) };
    });
  }
}
