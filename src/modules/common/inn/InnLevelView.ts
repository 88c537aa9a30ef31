import { ItemContext } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { measureTextWidth, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Inn } from '@/model/meta/inn/Inn';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { InnInfoItemWithTex } from './InnInfoItemWithTex';

const HEIGHT = 44;
const EDGE = 8;
const PADDING = 18;
const GAP = 16;
const NAME_SIZE = 23;

/** The inn's name and level, and the copper that the player holds. It keeps to the right edge. */
export class InnLevelView extends Sprite {
  readonly moneyConsume = this.addChild(
    new InnInfoItemWithTex(
      new ItemContext({
        desc: '{0}：{1}',
        fontSize: 20,
        height: HEIGHT,
        nameColor: onDark.text,
        enoughColor: onDark.number,
      }),
    ),
  );
  private inn: Inn | null = null;

  setInn(inn: Inn | null): void {
    this.inn = inn;
    this.moneyConsume.dataSource = inn && ConsumeItem.createBy(INN_COPPER, 1);
    follow(this, inn, this.drawLevel);
    follow(this, inn && GameData.itemData.getDefaultItem(INN_COPPER), this.onMoney);
    this.drawLevel();
  }

  drawLevel(): void {
    const { inn, graphics, moneyConsume } = this;
    graphics.clear();
    if (!inn) return;
    const name = GameResource.fill('{0}{1}級', inn.getGradeName(), inn.level);
    const moneyX = PADDING + Math.ceil(measureTextWidth(name, NAME_SIZE, 'title')) + GAP;
    moneyConsume.size(moneyConsume.contentWidth, HEIGHT).x = moneyX;
    this.size(moneyX + moneyConsume.contentWidth + PADDING, HEIGHT).x = ClientConfig.width - this.width - EDGE;
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, this.width, HEIGHT);
    graphics.fillText(name, PADDING, HEIGHT / 2, {
      font: 'title',
      size: NAME_SIZE,
      color: gold[100],
      valign: 'middle',
    });
  }

  private onMoney(): void {
    this.callLater(this, this.drawLevel);
  }
}
