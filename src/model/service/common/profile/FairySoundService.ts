import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FairySound } from '@/model/meta/profile/FairySound';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

declare module '@/core/mvc' {
  interface Answers {
    22001: number[]; // the pieces of music that are activated
    22002: { place: number; templateId: number };
    22003: number; // the piece that was heard to its end
  }
  interface Notifications {
    /** Its template. */
    FAIRY_SOUND_LISTENED: number;
  }
}

/** The pieces of music that the player has unlocked, and the places where he lets them play. */
export class FairySoundService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(22001, this.setFairySounds);
    this.onRpc(22002, this.setFairySound);
    this.onRpc(22003, this.setFairySoundFinished);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkFairySound);
    DateUtil.onDaily(this, this.checkFairySound);
    this.checkFairySound();
  }

  activeFairySound(id: number): void {
    this.rpcOnce('profileRO', 'activeFairySound', [id]);
  }

  /** From now on it is the music of that place. */
  useFairySound(place: number, id: number): void {
    this.rpcLast('profileRO', 'useFairySound', [place, id]);
  }

  /** The player has heard a piece to its end. */
  finishFairySound(id: number): void {
    this.rpc('profileRO', 'finishFairySound', [id]);
  }

  /** How long the player has listened, in ms, told when he stops. */
  updateFairySoundTotalTime(totalPlayTime: number): void {
    this.rpc('profileRO', 'updateFairySoundTotalTime', [totalPlayTime]);
  }

  checkFairySound(): void {
    CallLater.add(this, this.doCheckFairySound);
  }

  private doCheckFairySound() {
    const { simpleData } = GameData.profile;
    simpleData.checkFairySoundList();
    const ready = simpleData.fairySoundList.filter((sound) => sound.hasFlag(FairySound.FLAG_READY));
    for (const sound of simpleData.fairySoundList) sound.update();
    GameData.featureData.getFeature(FeatureId.FAIRY_SOUNDS).setTipNum(ready.length);
  }

  private setFairySounds(activateds: number[] = []) {
    this.answered('activeFairySound');
    GameData.profile.simpleData.fairySoundActivateds = activateds;
    this.showFairySounds();
  }

  private setFairySound({ place, templateId }: Answers[22002]) {
    this.answeredWish('useFairySound', ([at, id]) => at === place && id === templateId, place);
    const { simpleData } = GameData.profile;
    simpleData.fairySound = { ...simpleData.fairySound, [place]: templateId };
    this.showFairySounds();
  }

  private showFairySounds() {
    this.doCheckFairySound();
    GameData.profile.simpleData.event('FAIRY_SOUND_UPDATE');
  }

  private setFairySoundFinished(templateId: number) {
    const { simpleData } = GameData.profile;
    const counts = simpleData.fairySoundListenedCountMap;
    simpleData.fairySoundListenedCountMap = { ...counts, [templateId]: (counts?.[templateId] ?? 0) + 1 };
    const sound = simpleData.fairySoundMap[templateId];
    if (!sound) return;
    sound.update();
    this.notify('FAIRY_SOUND_LISTENED', templateId);
  }
}
