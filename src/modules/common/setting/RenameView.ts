import { ItemContext, ItemViewWithTex } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { ConsumeItem } from '@/model/meta/ConsumeItem';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { TextureUtil } from '@/utils/TextureUtil';
import { AbstractPopup } from '@/view';
import type layout from './RenameView.layout';

export const RENAME_CARD = 31800001;
export const NAME_WIDTH = 12;
const FREE_UP_TO = 1201;
const COST_BOTTOM = 142;

export interface RenameView extends Named<typeof layout> {}

/** Another name for the role: once for nothing, later for a card. */
export class RenameView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.txtInput.editable = !ClientConfig.banInput;
    const { freeText, renameBtn, height, infoBg, width } = this;
    const font = GameResource.FONT_NAME;
    const old = GameResource.getResource('舊昵稱：<#c>{0}<#n>', TextUtil.escape(GameData.profile.name));
    const bright = TextUtil.colorBrightMap;
    const g = freeText.graphics;
    TextureUtil.drawRichText(
      g,
      old,
      width / 2,
      infoBg.y + 44,
      font,
      26,
      '#884C17',
      null,
      0,
      'center',
      'middle',
      false,
      bright,
    );
    const x = renameBtn.x + renameBtn.width / 2;
    const y = height - COST_BOTTOM;
    renameBtn.label = this.isFree ? '免費改名' : '改名';
    if (this.isFree) {
      const level = GameUtil.getShowLevel(ConstantTemplate.getIntValue(FREE_UP_TO));
      const text = GameResource.getResource('{0}前可免費改名1次', level);
      TextureUtil.drawText(g, text, x, y, font, 22, '#0E9D14', null, 0, 'center', 'middle');
      return;
    }
    const context = Object.assign(new ItemContext(), {
      enoughColor: '#0E9D14',
      notEnoughColor: '#FF9C27',
      fontSize: 22,
      showNeed: true,
    });
    const cost = this.addChild(new ItemViewWithTex(context));
    cost.dataSource = ConsumeItem.createBy(RENAME_CARD, 1);
    cost.pos(Math.round(x - cost.width / 2), Math.round(y - cost.height / 2));
  }

  /** At exactly that level it is still free. */
  get isFree(): boolean {
    const { level, simpleData } = GameData.profile;
    return !simpleData.renamed && level <= ConstantTemplate.getIntValue(FREE_UP_TO);
  }

  /** Leaves as much of the name as may be. */
  checkInput(): void {
    this.txtInput.text = DataUtil.fitString(this.txtInput.text, NAME_WIDTH);
  }
}
