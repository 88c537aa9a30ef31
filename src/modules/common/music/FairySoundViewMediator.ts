import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FairySound } from '@/model/meta/profile/FairySound';
import { INN_SOUND } from '@/model/meta/profile/ProfileSimpleData';
import { FairySoundService } from '@/model/service/common/profile/FairySoundService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { AbstractFullPopupMediator } from '@/view';
import { ItemPathCmd } from '../commands';
import type { FairySoundView } from './FairySoundView';

const RULE = 18010;

export class FairySoundViewMediator extends AbstractFullPopupMediator<FairySoundView> {
  override onRegister(): void {
    const { view } = this;
    const { simpleData } = GameData.profile;
    const service = this.getService(FairySoundService);
    super.onRegister();
    simpleData.checkFairySoundList();
    view.setData(simpleData);
    this.select(view.tabList.array[0]);
    view.on('E_FAIR_SELECTED', this, this.select);
    view.on('E_FAIRY_SOUND_FINISHED', this, ({ templateId }: FairySound) => service.finishFairySound(templateId));
    view.playBtn.clickHandler = () => view.onStart();
    view.activeBtn.clickHandler = () => service.activeFairySound(view.current!.templateId);
    view.useBtn.clickHandler = () => service.useFairySound(INN_SOUND, view.current!.templateId);
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
    view.pathBox.on('click', this, () => ItemPathCmd.start(view.current!.templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAIRY_SOUND_CLOSE', () => this.view.onStop());
    this.onNotify('FAIRY_SOUND_LISTENED', () => this.view.draw());
  }

  override onReconnected(): void {
    GameData.profile.simpleData.checkFairySoundList();
    this.view.draw();
  }

  override onRemove(): void {
    this.view.onStop();
    this.getService(FairySoundService).updateFairySoundTotalTime(this.view.totalTime);
    for (const sound of GameData.profile.simpleData.fairySoundList) sound.removeFlag(FairySound.FLAG_SELECTED);
    super.onRemove();
    this.getService(SettingService).playDefaultMusic();
  }

  private select(sound: FairySound): void {
    if (!sound || sound === this.view.current) return;
    for (const other of GameData.profile.simpleData.fairySoundList) {
      other.setFlag(FairySound.FLAG_SELECTED, other === sound);
    }
    this.view.selectedTab(sound);
  }
}
