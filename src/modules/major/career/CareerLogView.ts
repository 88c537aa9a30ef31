import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './CareerLogView.layout';
import { CareerLogViewItem } from './CareerLogViewItem';
import type { CareerLook } from './careerLook';

export interface CareerLogView extends Named<typeof layout> {}

/** The records of the server in one career, the newest first. */
export class CareerLogView extends AbstractFullPopup {
  /** What came later is new to the player, for as long as he reads. */
  private readonly readUntil: number;

  constructor(readonly look: CareerLook<any, any>) {
    super();
    this.readUntil = GameData.getLocalNumber(look.log.key);
  }

  override createChildren(): void {
    super.createChildren();
    const { look, readUntil } = this;
    this.logList.itemRender = class extends CareerLogViewItem {
      constructor() {
        super(look, readUntil);
      }
    };
    new ListEntrance(this.logList, 'rise');
    this.drawLogs();
  }

  drawLogs(): void {
    const { recordLogs } = this.look.info();
    this.logList.array = [...recordLogs].reverse();
    this.nothingView.visible = !recordLogs.length;
  }
}
