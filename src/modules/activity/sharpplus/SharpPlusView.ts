import {
  AwardBoxBar,
  type BoxStop,
  CountDownView,
  EffectView,
  Sparkles,
  showRedDot,
  WeatherView,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { SharpPlusAwardTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { SharpPlusButtonView } from './SharpPlusButtonView';
import { SharpPlusScoreView } from './SharpPlusScoreView';
import type layout from './SharpPlusView.layout';

export interface ScoreStop extends BoxStop {
  record: SharpPlusAwardTemplate;
}

/** The point of the sword in its picture, how far its pommel lies above that, and where the point stands on a tall stage. */
const SWORD = { x: 420, y: 520, rises: 512, foot: 620 };
/** What stays free above the pommel, and between the point and the entries. */
const ROOM = { above: 28, below: 42 };
/** Petals fall over the entrance. */
const WEATHER = 702;
const LIGHTS = { x: 320, y: 60, width: 360, height: 380, number: 18 };
const WAN = 10_000;
const BOX_STATES = { unreached: 'closed', due: 'due', received: 'taken' } as const;

export interface SharpPlusView extends Named<typeof layout> {}

/** The entrance of the event: its screens, what the server has reached together, and the player's part of it. */
export class SharpPlusView extends AbstractFullPopup {
  private readonly bar = new AwardBoxBar<ScoreStop>({ length: 500, shows: 'scrolling', badge: '全民積分' });
  /** Around the box while the player's own points have brought something. */
  private readonly boxLight = new EffectView().setData('sharp_plus_box', true, true, { scale: 0.85 });

  override createChildren(): void {
    super.createChildren();
    const { sharpData, activityData } = GameData;
    const time = Object.assign(new CountDownView(), { anchorX: 0 });
    this.timeBox.addChild(time);
    time.setData(
      activityData.getActivity(ActivityId.SHARP_PLUS)?.stopTime ?? 0,
      '剩餘時間：<#qg>{0}<#n>',
      null,
      null,
      skinUrl('veil'),
      { color: onDark.text },
    );
    this.sword.pivot(SWORD.x, SWORD.y);
    this.addChildAt(new WeatherView(WEATHER), this.getChildIndex(this.sword) + 1);
    this.boxBtn.addChild(this.boxLight).pos(this.boxBtn.width / 2, this.boxBtn.height / 2);
    this.scoreBox.addChild(new SharpPlusScoreView());
    this.awardPanel.addChild(this.bar);
    this.buttonBox.addChild(Sparkles.lighten({ ...LIGHTS, y: -340 }, { ...LIGHTS, y: -340, seed: 1 }));
    const { typePosList = [] } = GameConfig.getSharpPlusTemplate(sharpData.templateId) ?? {};
    for (const entry of typePosList) this.buttonBox.addChild(new SharpPlusButtonView(entry));
    follow(this, sharpData, this.draw);
    this.draw();
  }

  /** The lower the stage, the smaller is the sword above the entries. */
  override layout(): void {
    super.layout();
    const foot = Math.min(SWORD.foot, this.buttonBox.y - ROOM.below);
    this.sword.y = foot;
    this.sword.scale(Math.min(1, (foot - ROOM.above) / SWORD.rises));
  }

  private draw(): void {
    const { sharpData, globalInfo } = GameData;
    const stops = sharpData.totalAwardList.map((record) => ({
      record,
      need: record.score,
      award: record.awards[0],
      label: GameResource.getLongNumber(record.score, WAN),
      state: BOX_STATES[sharpData.getAwardState(record)],
    }));
    const next = sharpData.getNextSingleTemplate();
    const hint = next ? GameResource.fill('還需<#o>{0}<#n>貢獻度', next.score - sharpData.singleScore) : '';
    this.bar.setData(globalInfo.sharpPlusTotalScore, stops);
    writeIn(this.nextBox, hint, { on: 'dark', size: 20, align: 'center' });
    const rule = '每參與活動獲得1點全民積分，即可累計1點貢獻度';
    writeIn(this.hintBox, rule, { on: 'dark', size: 22, color: onDark.soft, align: 'center' });
    this.boxLight.visible = sharpData.singleTipNum > 0;
    showRedDot(this.boxBtn, this.boxLight.visible);
  }
}
