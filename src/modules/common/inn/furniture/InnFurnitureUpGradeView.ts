import { type AttrLine, AttrRows, CostRow, CountDownView, ItemContext, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { INN_EXP } from '@/conf/inn/InnConstants';
import type { FurnitureLevelTemplate } from '@/conf/inn/inn';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher, Image, Point } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { InnInfoItemWithTex } from '../InnInfoItemWithTex';
import type layout from './InnFurnitureUpGradeView.layout';

const MOST_LINES = 3;

export interface InnFurnitureUpGradeView extends Named<typeof layout> {}

/** A piece of furniture as it is and as it will be. What it brings flies into its line of experience. */
export class InnFurnitureUpGradeView extends AbstractPopup {
  private readonly rows = new AttrRows({ width: 600, lineHeight: 46 });
  private readonly costs = new CostRow({ width: 600 });
  private readonly picture = new Image();
  private readonly clock = new CountDownView();
  private readonly exp = new InnInfoItemWithTex(
    new ItemContext({ desc: '{0}：{1}', fontSize: 24, height: 56, colorMap: TextUtil.colorBrightMap }),
  );

  constructor(readonly furniture: Furniture) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { furniture, pictureBox, picture, upgradeBtn } = this;
    const nook = pictureBox.addChild(new Image('ui/bg/inn_nook_bg.png'));
    nook.sizeGrid = '10,10,10,10';
    nook.size(600, 250);
    pictureBox.addChild(picture).pos(150, 14).size(300, 220);
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costs);
    this.clockBox.addChild(this.clock);
    this.expBox.addChild(this.exp).dataSource = ConsumeItem.createBy(INN_EXP, 1);
    upgradeBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_FURNITURE_UP', furniture);
    furniture.onUpdate(this, this.draw);
    furniture.onFlagChange(this, this.draw);
    this.draw();
  }

  getFlyEndPosition(): Point {
    return this.exp.localToGlobal(new Point(this.exp.contentHeight / 2, this.exp.height / 2));
  }

  private draw(): void {
    const { furniture, costs, clock, exp } = this;
    const { consumeItems = [] } = furniture.getLevelTemplate() ?? {};
    const { isUpgrading } = furniture;
    const canRise = consumeItems.length > 0 && !isUpgrading;
    this.picture.skin = AssetsUtil.getInnfurnitureSkinUrl(furniture.skin);
    this.nameLabel.text = `${furniture.getTemplate().name}　${GameResource.fill('{0}級', furniture.level)}`;
    this.rows.setData(linesOf(furniture));
    this.rows.y = (this.rowsBox.height - this.rows.height) / 2;
    exp.x = (560 - exp.contentWidth) / 2;
    costs.visible = this.upgradeBtn.visible = canRise;
    this.maxLabel.visible = !consumeItems.length;
    clock.visible = isUpgrading;
    if (canRise) costs.setData(consumeItems);
    if (isUpgrading) {
      const style = { color: onPaper.good, fontSize: 28 };
      clock.setData(furniture.upgradeFinishTime, '升級中 {0}', GameResource.getFormatTime, null, '', style);
    }
    showRedDot(this.upgradeBtn, furniture.hasFlag(Furniture.FLAG_CAN_UPGRADE));
  }
}

/** What a level brings, beside what the next one will. */
function linesOf(furniture: Furniture): AttrLine[] {
  const [now, next] = [furniture.getLevelTemplate(), furniture.getNextLevelTemplate()];
  const line = (name: string, write: (level: FurnitureLevelTemplate) => string): AttrLine => ({
    name,
    value: now ? write(now) : '',
    next: next && write(next),
  });
  const lines = [line('銅錢總收益提升', ({ level }) => `${furniture.getEatMoneyExtra(level)}%`)];
  if (now?.awardItem) lines.push(line(`靈玉${now.getTimeDesc()}`, ({ awardItem }) => String(awardItem?.num ?? 0)));
  if (now?.currencyLimit) {
    lines.push(line('銅錢存儲上限', ({ currencyLimit }) => GameResource.getLongNumber(currencyLimit)));
  }
  if (next && next.levelSkin !== now?.levelSkin) {
    const nameOf = (level: FurnitureLevelTemplate) => skinName(level.levelSkin);
    lines.push(line('外觀', nameOf));
  }
  if (next && lines.length < MOST_LINES) lines.push({ name: '升級可得評價值', value: `+${next.expAward}` });
  return lines;
}

const skinName = (id: number) => GameData.innData.furnitureSkinShowMap[id]?.getTemplate().name ?? '';
