import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type layout from './CareerLogView.layout';
import { CareerLogViewItem } from './CareerLogViewItem';
import { CareerPageView } from './CareerPageView';
import type { CareerLook } from './careerLook';

export interface CareerLogView extends Named<typeof layout> {}

/** The paper's head and edges, and a record. */
const [FRAME, ROW] = [96, 136];
/** Fewer would leave no room for the note that there are none. */
const LEAST_ROWS = 5;

/** The records of the server in one career, the newest first. */
export class CareerLogView extends CareerPageView {
  /** What came later is new to the player, for as long as he reads. */
  private readonly readUntil: number;

  constructor(look: CareerLook<any, any>) {
    super(look);
    this.readUntil = GameData.getLocalNumber(look.log.key);
  }

  protected get wholeHeight(): number {
    return FRAME + Math.max(LEAST_ROWS, this.look.info().recordLogs.length) * ROW;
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
    this.layout();
  }
}
