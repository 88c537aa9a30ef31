import { ActivityHead, CdContext, CdView, CurrencyView, hover, RoleView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { RuleId } from '@/conf/feature/RuleId';
import { GameConfig } from '@/conf/GameConfig';
import { RACE_GUESS } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { drawRichText, measureRichText, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { TICKET } from '@/model/service/activity/festival/PetRaceService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './PetRacePublicizeView.layout';
import { timeToRace } from './raceTimes';

/** So much of the track fills the head of the tallest stage, too: its lanes stay where they are. */
const TRACK_FOOT = 1090;
/** The pets come up to the head's foot, each in his lane. On the tallest stage they are larger. */
const RUNNERS = [
  { x: 190, y: -60 },
  { x: 360, y: -190 },
  { x: 530, y: -90 },
];
const [SIZE, GROWS] = [1.25, 0.4];

const day = (time: number) => DateUtil.format(time, '{M}月{D}日{h}點');

export interface PetRacePublicizeView extends Named<typeof layout> {}

/** The page of the pet race: when it runs, and the way to the track. */
export class PetRacePublicizeView extends AbstractFullPopup {
  private head!: ActivityHead;
  private readonly runners: RoleView[] = [];

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
    const look = {
      picture: 'ui/bg/festival/petrace.jpg',
      pictureFoot: TRACK_FOOT,
      title: '靈寵賽跑',
      mark: '賽',
      rule: RuleId.PET_RACE,
    };
    this.head = this.headBox.addChild(new ActivityHead(look));
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0, {
      pattern: '剩餘{0}',
      format: GameResource.getFormatTimeDMS,
    });
    if (activity) {
      this.dateLabel.text = GameResource.fill('時間：{0}－{1}', day(activity.launchTime), day(activity.stopTime));
    }
    for (const { assets } of GameData.petRaceData.getRacePetTemplateList()) {
      const runner = this.head.scene.addChild(new RoleView());
      runner.hasShadow = runner.showName = runner.mouseEnabled = false;
      runner.setData(Object.assign(new RoleData(), { bodyAssets: assets, action: 'run', dir: 4 }), true);
      this.runners.push(runner);
    }
    const guesses = new CdContext({
      cd: GameData.profile.getCd(CounterId.RACE_GUESSES),
      desc: '競猜次數：',
      showMax: false,
      fontColor: onPaper.text,
      itemTemplateId: RACE_GUESS,
      iconTex: AssetsUtil.getItemUrl(RACE_GUESS),
    });
    this.guessCount.addChild(new CdView(guesses));
    this.ticketCount.addChild(new CurrencyView(true)).itemId = TICKET;
    this.drawDesc();
    for (const id of [FeatureId.RACE_QUESTS, FeatureId.RACE_SHOP])
      GameData.featureData.getFeature(id).onUpdate(this, this.drawQuestsTip);
    this.drawQuestsTip();
    DateUtil.onTimer(this, this.drawNextTime);
    this.drawNextTime();
  }

  override layout(): void {
    super.layout();
    const scale = SIZE + GROWS * ClientConfig.heightShare;
    for (const [i, runner] of this.runners.entries()) {
      const { x, y } = RUNNERS[i];
      runner.pos(x, y * scale).scale(scale);
      hover(runner, { x: 3, y: 16, ms: 1500 + i * 300, phase: i / 3 });
    }
  }

  /** Null: it no longer follows any. */
  setFeature(feature: Feature | null): void {
    follow(this, feature, this.drawCount);
    this.drawCount();
  }

  drawCount(): void {
    const canBet =
      GameData.profile.getCd(CounterId.RACE_GUESSES).getValue() > 0 && GameData.petRaceData.betPetRaceId <= 0;
    showRedDot(this.goBtn, canBet);
  }

  drawNextTime(): void {
    this.nextLabel.text = GameResource.getFormatRemainTime(timeToRace());
  }

  drawQuestsTip(): void {
    const { featureData } = GameData;
    showRedDot(this.taskBtn, featureData.getFeature(FeatureId.RACE_QUESTS).displayTipNum > 0);
    showRedDot(this.shopBtn, featureData.getFeature(FeatureId.RACE_SHOP).displayTipNum > 0);
  }

  private drawDesc() {
    const { activityDesc } = this;
    const rules = GameConfig.getRuleTemplate(RuleId.PET_RACE)?.content ?? '';
    const text = TextUtil.parse(`<#o>介紹：<#n>${rules}`, null, TextUtil.colorBrightMap);
    const style = {
      font: 'body',
      size: 22,
      color: onPaper.text,
      width: activityDesc.width,
      wordWrap: true,
      leading: 8,
    };
    const page = activityDesc.addChild(new Sprite());
    drawRichText(page.graphics, text, 0, 0, style);
    page.size(activityDesc.width, measureRichText(text, style).height);
  }
}
