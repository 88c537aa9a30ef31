import { fitToRows, ListCell, ListEntrance, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { FarmPlantLog } from '@/model/meta/career/FarmerInfo';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './FarmLogView.layout';
import { ageText, logText } from './farmNews';

const [WIDTH, HEIGHT, AGE] = [624, 72, 132];
const FULL_HEIGHT = 860;

class FarmLogRow extends ListCell<FarmPlantLog> {
  private readonly ageBox = this.addChild(new Sprite()).pos(18, 0).size(AGE, HEIGHT);
  private readonly textBox = this.addChild(new Sprite())
    .pos(AGE + 28, 0)
    .size(WIDTH - AGE - 46, HEIGHT);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    TextureUtil.drawSkin(this.graphics, 'row', 0, 0, WIDTH, HEIGHT);
  }

  protected draw(log: FarmPlantLog): void {
    writeIn(this.ageBox, `<#g>${ageText(DateUtil.now() - log.createTime)}<#n>前`, { size: 22, color: onPaper.soft });
    writeIn(this.textBox, logText(log), { size: 22 });
  }
}

export interface FarmLogView extends Named<typeof layout> {}

/** What has happened on the player's farm, the newest first. */
export class FarmLogView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.logList.itemRender = FarmLogRow;
    new ListEntrance(this.logList, 'rise');
    GameData.careerData.farmerInfo.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { farmPlantLogList } = GameData.careerData.farmerInfo;
    this.logList.array = [...farmPlantLogList];
    this.nothingView.visible = !farmPlantLogList.length;
    fitToRows(this, this.logList, FULL_HEIGHT);
  }
}
