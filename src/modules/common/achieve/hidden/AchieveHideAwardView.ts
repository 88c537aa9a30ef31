/*
 * Shows the top finders of hidden achievements above two kinds of award: the stages that the
 * player's own count opens, and the next award for the servers together. Children are built once
 * and then drawn from GameData; later changes of the data run draw() again for both awards. The
 * players are filled once from the ranking, and layout() only places them. Taps on the bar, the
 * cell and the buttons are left to the mediator.
 */
import { AwardBoxBar, AwardCell, type BoxStop, dressGround, Sparkles, showDue, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { AchieveHideAwardTemplate } from '@/conf/achieve/achieve';
import { GameConfig } from '@/conf/GameConfig';
import { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './AchieveHideAwardView.layout';
import { AchieveHidePlayerView } from './AchieveHidePlayerView';

/** Where the players float on the lowest stage, and which way they move apart on a taller one. */
const POINT_LIST = [
  { x: 262, y: 56, spread: -1 },
  { x: 40, y: 130, spread: -1 },
  { x: 484, y: 190, spread: 0 },
  { x: 100, y: 440, spread: 1 },
  { x: 390, y: 500, spread: 1 },
];
/**
 * The height of stage for which the points above are given as they stand.
 */
const LOWEST = 1280;
/** Of each pixel that the stage is taller. */
const SPREAD = 1 / 6;

/**
 * Carries the template along with the stop, so that whoever handles a tap on the stage knows the
 * award's id.
 */
export interface StageStop extends BoxStop {
  template: AchieveHideAwardTemplate;
}

export interface AchieveHideAwardView extends Named<typeof layout> {}

/** Those who have found the most hidden achievements, over what the player's own and those of all servers bring. */
export class AchieveHideAwardView extends AbstractFullPopup {
  readonly stageBar = new AwardBoxBar<StageStop>({ length: 632, shows: 'scrolling', badge: '已完成' });
  readonly areaItemView = new AwardCell(88);
  private readonly players = POINT_LIST.map(() => new AchieveHidePlayerView());
  /** A stage whose quest is finished meanwhile comes with the next opening. */
  private readonly stageList = GameConfig.getSheetList('achieveHideAward', 'id').filter(
    ({ majorQuest }) => !majorQuest || GameData.questsData.finished[majorQuest],
  );

  override createChildren(): void {
    super.createChildren();
    // The sparkles are added before the players and therefore lie behind them.
    this.playerBox.addChild(Sparkles.shop({ width: 720, height: 700, number: 24, seed: Achieve.TYPE_HIDE }));
    this.playerBox.addChildren(...this.players);
    this.stageBox.addChild(this.stageBar);
    this.areaBox.addChild(this.areaItemView).pos(524, 9).name = 'areaItemView';
    const { achieveData, profile } = GameData;
    // The single hidden achievements are followed as well as their container, and a type without
    // any gives an empty list. This only covers later changes, so the first drawing is called
    // below.
    follow(
      this,
      [achieveData, profile.commonData, ...(achieveData.achieveTypeMap[Achieve.TYPE_HIDE] ?? [])],
      this.draw,
    );
    this.draw();
    // With fewer than five in the ranking the remaining players get undefined and hide themselves.
    for (const [i, player] of this.players.entries()) player.setData(GameData.achieveData.rankList[i]);
  }

  override layout(): void {
    super.layout();
    // On a stage of 1580 this is (1580 - 1280) / 6 = 50, so the upper two players move up by 50,
    // the lower two move down by 50 and the middle one stays.
    const room = (this.height - LOWEST) * SPREAD;
    for (const [i, { x, y, spread }] of POINT_LIST.entries()) this.players[i].floatAt(x, y + spread * room);
  }

  private draw(): void {
    this.drawStages();
    this.drawAreaAward();
  }

  /**
   * A received stage is checked first, so it stays taken even if it would still count as due. The
   * button for all is marked by the stages alone, not by the award of the servers.
   */
  private drawStages(): void {
    const found = GameData.achieveData.getAchieveFinishNum(Achieve.TYPE_HIDE);
    const received = GameData.profile.commonData.achieveHideAwardReceiveds;
    const stopOf = (template: AchieveHideAwardTemplate): StageStop => ({
      template,
      need: template.achieveCount,
      award: template.awards[0],
      state: received.includes(template.id)
        ? 'taken'
        : GameData.achieveData.isHideAwardDue(template)
          ? 'due'
          : 'closed',
    });
    const stops = this.stageList.map(stopOf);
    this.stageBar.setData(found, stops);
    showDue(
      this.receiveAllBtn,
      stops.some(({ state }) => state === 'due'),
    );
  }

  private drawAreaAward(): void {
    const next = GameData.profile.commonData.getNextHideTotalAward();
    // When no award is left to receive, the last row of the sheet stays on show as received. Only
    // an empty sheet hides the whole box.
    const template = next ?? GameConfig.getSheetList('achieveHideTotalAward', 'achieveCount').at(-1);
    this.areaBox.visible = !!template;
    if (!template) return;
    // The tip counts only while there is a next award, so the finished last row can't appear as
    // due.
    const isDue = !!next && GameData.achieveData.hideAchieveTotalAwardTip;
    const { fill } = GameResource;
    writeIn(this.playerCountBox, fill('跨服組內累計<#g>{0}人<#n>', template.playerCount), { size: 24 });
    writeIn(this.achieveCountBox, fill('完成<#g>{0}個<#n>隱藏成就', template.achieveCount), { size: 24 });
    dressGround(this.areaGround, isDue ? 'rowOwn' : 'row');
    this.areaItemView.dataSource = template.awards[0];
    this.areaItemView.mark = isDue ? 'due' : next ? 'none' : 'received';
  }
}
