import { FeatureId } from '@/conf/feature/FeatureId';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { ItemPathCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';
import { AbstractPopupMediator } from '@/view';
import { WarriorPreviewCmd } from '../../commands';
import type { PhotoInfoView } from './PhotoInfoView';

const WOMAN = 2;

/** Drives an entry's page, and tells the achievements how long the player looks at it and how often he taps the figure. */
export class PhotoInfoViewMediator extends AbstractPopupMediator<PhotoInfoView> {
  private openViewTime = 0;
  private warriorClickNum = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.upgradeBtn.on('click', this, () => this.getService(WarriorService).upgradeWarriorPhoto(view.photo.formId));
    view.pathBtn.on('click', this, this.openStars);
    view.getBtn.on('click', this, () => ItemPathCmd.start(view.photo.getCard()));
    view.nameLink.on('click', this, () => WarriorPreviewCmd.start(view.photo.getForm()));
    view.on('E_WARRIOR_CLICK', this, this.reportClick);
    view.on('SWITCH_WARRIOR', this, this.beginVisit);
    DateUtil.onMinute(this, this.reportStay);
    this.beginVisit();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_PHOTO_MAX_ORDER', () => this.view.playStamp());
  }

  private openStars(): void {
    this.getService(FeatureService).openFeature(
      FeatureId.WARRIOR_STAR,
      new WarriorInfoContext(this.view.photo.getWarrior()),
    );
  }

  private beginVisit(): void {
    this.openViewTime = DateUtil.now();
    this.warriorClickNum = 0;
    this.reportStay();
  }

  private reportStay(): void {
    const { photo } = this.view;
    const achieves = this.getService(AchieveService);
    const minutes = Math.max(0, DateUtil.now() - this.openViewTime) / MINUTE;
    if (photo.getWarrior().isMajor()) achieves.clientCheck('photoMajorStayTime', minutes);
    achieves.clientCheck('photoSelectSexStayTime', minutes, [photo.formId]);
  }

  private reportClick(): void {
    const { photo } = this.view;
    const achieves = this.getService(AchieveService);
    const clicks = ++this.warriorClickNum;
    if (photo.getWarrior().template.sex === WOMAN) achieves.clientCheck('photoPigHand', clicks);
    achieves.clientCheck('photoClickCount', clicks, [photo.formId]);
  }
}
