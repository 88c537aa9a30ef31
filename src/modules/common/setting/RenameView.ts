import { ItemContext, ItemViewWithTex } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { drawRichText } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './RenameView.layout';

export const RENAME_CARD = 31800001;
const FREE_UP_TO = 1201;
const COST_BOTTOM = 142;
const CENTRED = { font: 'body', align: 'center', valign: 'middle' } as const;

export interface RenameView extends Named<typeof layout> {}

/** Another name for the role: once for nothing, later for a card. */
export class RenameView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.txtInput.editable = !ClientConfig.banInput;
    const { freeText, renameBtn, infoBg, width } = this;
    const old = GameResource.getResource('舊昵稱：<#c>{0}<#n>', TextUtil.escape(GameData.profile.name));
    const markup = TextUtil.parse(old, null, TextUtil.colorBrightMap);
    drawRichText(freeText.graphics, markup, width / 2, infoBg.y + 44, { ...CENTRED, size: 26, color: onPaper.number });
    renameBtn.label = this.isFree ? '免費改名' : '改名';
    this.drawPrice(renameBtn.x + renameBtn.width / 2, this.height - COST_BOTTOM);
  }

  /** At exactly that level it is still free. */
  get isFree(): boolean {
    const { level, simpleData } = GameData.profile;
    return !simpleData.renamed && level <= ConstantTemplate.getIntValue(FREE_UP_TO);
  }

  /** Leaves as much of the name as may be. */
  checkInput(): void {
    this.txtInput.text = DataUtil.fitString(this.txtInput.text, DataUtil.NAME_WIDTH);
  }

  private drawPrice(x: number, y: number): void {
    if (this.isFree) {
      const level = GameUtil.getShowLevel(ConstantTemplate.getIntValue(FREE_UP_TO));
      const text = GameResource.getResource('{0}前可免費改名1次', level);
      this.freeText.graphics.fillText(text, x, y, { ...CENTRED, size: 22, color: onPaper.good });
      return;
    }
    const context = new ItemContext({ colorMap: TextUtil.colorBrightMap, showNeed: true });
    const cost = this.addChild(new ItemViewWithTex(context));
    cost.dataSource = ConsumeItem.createBy(RENAME_CARD, 1);
    cost.pos(Math.round(x - cost.width / 2), Math.round(y - cost.height / 2));
  }
}
