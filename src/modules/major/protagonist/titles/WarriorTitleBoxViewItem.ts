import { CLAIM_TOOLTIP_DELAY, dressGround, ItemTooltip, ListCell, Tooltip } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, type PointerEvt } from '@/engine';
import { TitlePlate } from '../TitlePlate';
import type layout from './WarriorTitleBoxViewItem.layout';
import { WarriorTitleColorData } from './WarriorTitleColorData';

const SWATCH = 150;

export interface WarriorTitleBoxViewItem extends Named<typeof layout> {}

/** A colour. A tap raises "E_CLICK" with its id, its button "E_PATH". */
export class WarriorTitleBoxViewItem extends ListCell<WarriorTitleColorData> {
  private readonly swatch = new TitlePlate();

  constructor() {
    super();
    this.createView('WarriorTitleBoxViewItem');
    this.swatchBox.addChild(this.swatch).on('mousedown', this, this.onPress);
    this.on('click', this, this.onClick);
  }

  protected draw(color: WarriorTitleColorData): void {
    const { id } = color.template;
    const isInUse = id === WarriorTitleColorData.inUse();
    // Its item is called "稱號顏色：松綠".
    const name = GameConfig.getItemTemplate(id)?.name.replace(/^.*：/, '') ?? '';
    dressGround(this.bg, color.isSelected ? 'rowOwn' : 'row');
    this.swatch.show(name, id, SWATCH);
    this.tipView.visible = this.pays = color.isActivatable();
    this.pathBtn.visible = !color.isActivated() && !color.isActivatable();
    Object.assign(this.stateLabel, {
      text: isInUse ? '使用中' : color.isActivated() ? '已啟動' : color.isActivatable() ? '點擊啟動' : '',
      color: isInUse ? onPaper.good : color.isActivated() ? onPaper.soft : onPaper.warn,
    });
  }

  /** A tap chooses; a longer press tells what it is. */
  private onPress(): void {
    Tooltip.getInstance().press(this.swatch, {
      tooltipClass: ItemTooltip,
      tooltipData: this.dataSource && GameConfig.getItemTemplate(this.dataSource.template.id),
      tooltipDelay: CLAIM_TOOLTIP_DELAY,
    });
  }

  private onClick({ target }: PointerEvt): void {
    const event = this.pathBtn.contains(target) ? 'E_PATH' : 'E_CLICK';
    if (this.dataSource) Dispatcher.dispatch(this, event, this.dataSource.template.id);
  }
}
