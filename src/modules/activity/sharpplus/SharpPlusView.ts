import { AwardBoxBar, type BoxStop, CountDownView, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import type { SharpPlusAwardTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { SHARP_PLUS_ACTIVITY } from '@/model/meta/activity/SharpPlusData';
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

const LIGHTS = { x: 320, y: 60, width: 360, height: 380, number: 18 };
const WAN = 10_000;
const BOX_STATES = { unreached: 'closed', due: 'due', received: 'taken' } as const;

export interface SharpPlusView extends Named<typeof layout> {}

/** The entrance of the event: its screens, what the server has reached together, and the player's part of it. */
export class SharpPlusView extends AbstractFullPopup {
  private readonly bar = new AwardBoxBar<ScoreStop>({ length: 500, shows: 'scrolling' });

  override createChildren(): void {
    super.createChildren();
    const { sharpData, activityData } = GameData;
    const time = Object.assign(new CountDownView(), { anchorX: 0 });
    this.timeBox.addChild(time);
    time.setData(
      activityData.getActivity(SHARP_PLUS_ACTIVITY)?.stopTime ?? 0,
      '剩餘時間：<#qg>{0}<#n>',
      null,
      null,
      skinUrl('veil'),
      { color: onDark.text },
    );
    this.scoreBox.addChild(new SharpPlusScoreView());
    this.awardPanel.addChild(this.bar);
    this.buttonBox.addChild(Sparkles.lighten({ ...LIGHTS, y: -340 }, { ...LIGHTS, y: -340, seed: 1 }));
    const { typePosList = [] } = GameConfig.getSharpPlusTemplate(sharpData.templateId) ?? {};
    for (const entry of typePosList) this.buttonBox.addChild(new SharpPlusButtonView(entry));
    follow(this, sharpData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { sharpData, globalInfo } = GameData;
    const stops = sharpData.totalAwardList.map((record) => ({
      ...{ record, need: record.score, award: record.awards[0] },
      label: GameResource.getLongNumber(record.score, WAN),
      state: BOX_STATES[sharpData.getAwardState(record)],
    }));
    const next = sharpData.getNextSingleTemplate();
    const hint = next ? GameResource.getResource('還需<#o>{0}<#n>貢獻度', next.score - sharpData.singleScore) : '';
    this.bar.setData(globalInfo.sharpPlusTotalScore, stops);
    writeIn(this.nextBox, hint, { on: 'dark', size: 20, align: 'center' });
    const rule = '每參與活動獲得1點全民積分，即可累計1點貢獻度';
    writeIn(this.hintBox, rule, { on: 'dark', size: 22, color: onDark.soft, align: 'center' });
    showRedDot(this.boxBtn, sharpData.singleTipNum > 0);
  }
}
