import { CommonRuleView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import { HunterService } from '@/model/service/common/career/HunterService';
import { AbstractPopupMediator } from '@/view';
import { HunterLevelAwardCmd } from '../../commands';
import { walkTo } from '../walkTo';
import type { HunterInfoView } from './HunterInfoView';
import { HUNTER } from './hunter';

/** Who trades with hunters. */
const TRADER = 10319514;

export class HunterInfoViewMediator extends AbstractPopupMediator<HunterInfoView> {
  override onRegister(): void {
    const { view } = this;
    const hunter = this.getService(HunterService);
    super.onRegister();
    view.saleBtn.on('click', this, () => walkTo(TRADER));
    view.levelAwardBtn.on('click', this, () => HunterLevelAwardCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(HUNTER.rule));
    view.on('BOW_PATH', this, () => walkTo(TRADER));
    view.on('BOW_ACTIVE', this, (bowId: number) => hunter.activeHunterBow(bowId));
    view.setData(GameData.careerData.getCareerByType(CareerType.HUNTER));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HUNTER_LEVEL_AWARD_REFRESH', () => this.view.onUpdate());
  }
}
