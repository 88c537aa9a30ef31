import { FlyResView } from '@/component/message/flights';
import { INN_EXP } from '@/conf/inn/InnConstants';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import { Furniture } from '@/model/meta/inn/Furniture';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { AbstractPopupMediator } from '@/view';
import type { InnFurnitureUpGradeView } from './InnFurnitureUpGradeView';

/** Icons of experience burst out of the piece, and gather in its line. */
const FLIGHT = { count: 30, size: 22, height: 240 };

export class InnFurnitureUpGradeViewMediator extends AbstractPopupMediator<InnFurnitureUpGradeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_FURNITURE_UP', this, this.upgrade);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_FURNITURE_UPGRADE', this.onUpgraded);
    this.onNotify('INN_FURNITURE_UNLOCK_SUCCESS', () => this.removeMediator(this));
  }

  /** What flies is on its way to this popup. */
  override closeHandler(): void {
    if (!FlyResView.instance) super.closeHandler();
  }

  private upgrade(furniture: Furniture): void {
    const { consumeItems = [] } = furniture.getLevelTemplate() ?? {};
    const state = furniture.checkUpgrade();
    if (state === Furniture.UPGRADE_READY) this.getService(InnFurnitureService).upgradeFurniture(furniture.templateId);
    else if (state === Furniture.UPGRADE_LEVEL_LOW) TipsView.showAlert('客棧等級不足');
    else GameUtil.checkItemConsumeList(consumeItems, false, true);
  }

  /** A timed upgrade may have ended on another piece. */
  private onUpgraded({ data }: Notice<'INN_FURNITURE_UPGRADE'>): void {
    const { view } = this;
    if (data instanceof Furniture && data !== view.furniture) return;
    const gained = data instanceof Furniture ? (data.getLevelTemplate()?.expAward ?? 0) : data;
    const { pictureBox } = view;
    const from = pictureBox.localToGlobal(new Point(pictureBox.width / 2, pictureBox.height - 32));
    const tell = () => TipsView.showItemTip(INN_EXP, `+${gained}`);
    TipsView.showResFlyEffect(INN_EXP, from, tell, null, { ...FLIGHT, target: view });
    TipsView.showTextTweenEffect('upgrade_succ');
  }
}
