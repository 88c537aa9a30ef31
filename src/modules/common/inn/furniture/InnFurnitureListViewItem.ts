import { ConsumeView, CountDownView, dressButton, ItemContext, RecordCell, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { JADE_TREE } from '@/conf/inn/InnConstants';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { InnInfoItemWithTex } from '../InnInfoItemWithTex';
import { InnFurnitureItemView } from './InnFurnitureItemView';
import type layout from './InnFurnitureListViewItem.layout';

const [MIDDLE, HALF] = [155, 19];

export interface InnFurnitureListViewItem extends Named<typeof layout> {}

/** One piece of furniture, with what the player can do about it. */
export class InnFurnitureListViewItem extends RecordCell<Furniture, Furniture, 'unlock' | 'upgrade' | 'skin'> {
  protected override readonly events = {
    unlock: 'E_FURNITURE_UNLOCK',
    upgrade: 'E_FURNITURE_UPGRADE',
    skin: 'E_CHANGE_SKIN',
  };
  private readonly picture = new InnFurnitureItemView();
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, onPaper.good, true);
  private readonly income = new InnInfoItemWithTex(new ItemContext({ inComeForm: true, fontSize: 22, height: 34 }));
  private readonly clock = new CountDownView();

  constructor() {
    super();
    this.createView('InnFurnitureListViewItem');
    this.pictureBox.addChild(this.picture);
    this.incomeBox.addChild(this.income).x = 14;
    this.costBox.addChildren(this.consumeView, this.clock);
    this.consumeView.centerX = this.consumeView.centerY = 0;
    this.clock.pos(MIDDLE, HALF);
    this.skinBtn.clickHandler = () => this.raise('skin');
    this.actBtn.clickHandler = () => this.raise(this.dataSource?.level ? 'upgrade' : 'unlock');
  }

  protected describe(furniture: Furniture): Furniture {
    return furniture;
  }

  protected override alsoFollows(): Updater[] {
    return [GameData.innData.inn];
  }

  protected draw(furniture: Furniture): void {
    const { name, innLevel, unlockConsume } = furniture.getTemplate();
    const { level } = furniture;
    const isLocked = !level && GameData.innData.inn.level < innLevel;
    const costs = level ? (furniture.getLevelTemplate()?.consumeItems ?? []) : unlockConsume;
    const isTop = level > 0 && !costs.length;
    const dot = furniture.hasFlag(level ? Furniture.FLAG_CAN_UPGRADE : Furniture.FLAG_CAN_UNLOCK);
    this.picture.setData(furniture);
    this.nameLabel.text = name;
    this.levelLabel.text = level ? GameResource.fill('{0}級', level) : '';
    this.drawIncome(furniture);
    this.drawCost(furniture, isLocked || isTop ? [] : costs);
    const note = isTop ? '已滿級' : isLocked ? GameResource.fill('客棧{0}級可添置', innLevel) : '';
    writeIn(this.costBox, note, { align: 'center', color: isTop ? onPaper.warn : onPaper.soft, font: 'title' });
    dressButton(
      this.actBtn,
      isTop || isLocked || furniture.isUpgrading ? null : { label: level ? '升 級' : '添 置', dot },
    );
    dressButton(this.skinBtn, level ? { label: '外 觀', kind: 'secondary' } : null);
    showRedDot(this.skinBtn, furniture.hasFlag(Furniture.FLAG_NEW_SKIN));
    this.skinBtn.x = this.actBtn.visible ? 18 : 95;
    this.actBtn.x = this.skinBtn.visible ? 172 : 95;
  }

  private drawIncome({ templateId, level }: Furniture): void {
    const { awardItem } = GameData.innData.furnitureShowMap[templateId].getLevelTemplate() ?? {};
    this.incomeBox.visible = templateId === JADE_TREE && level > 0 && !!awardItem;
    if (!this.incomeBox.visible) return;
    this.income.dataSource = ConsumeItem.createBy(awardItem!.id, awardItem!.num);
    this.incomeBox.width = this.income.contentWidth + 28;
  }

  private drawCost({ isUpgrading, upgradeFinishTime }: Furniture, costs: readonly ConsumeItem[]): void {
    const { consumeView, clock } = this;
    clock.visible = isUpgrading;
    consumeView.visible = !isUpgrading;
    if (isUpgrading) {
      const redraw = () => this.redraw();
      clock.setData(upgradeFinishTime, '升級中 {0}', GameResource.getFormatTime, redraw, '', { color: onPaper.good });
    }
    consumeView.setData(costs);
  }
}
