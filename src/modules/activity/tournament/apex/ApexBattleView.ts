import { Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { CounterId } from '@/conf/profile/CounterId';
import { middleOf, type Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import { lineUpEntries } from '../lineUpEntries';
import { writePreliminaryTime } from '../preliminaryTime';
import type layout from './ApexBattleView.layout';
import { ApexEnrollPlayerView } from './ApexEnrollPlayerView';

const FEATURES = [31020, 3102001, 3102002, 3102003, 3102005];
const [, STRENGTHEN, RECRUIT, , DAY_AWARDS] = FEATURES;
/** The days after which they begin and end. */
const PRELIMINARIES = [3, 16] as const;
const [ENROLMENT, TRAINING, FIGHTING, LAST_WORSHIP_STAGE] = [1, 3, 4, 5];
const DOT = { x: 74, y: 12 };
/** Over the clouds, from the upper edge of the terrace. */
const LIGHTS = { x: 40, y: -420, width: 640, height: 460, number: 20 };
const DESCRIPTION =
  '<#o>三人一隊<#n>，共用招募的夥伴，與各服隊伍一較高下。<br>培育期強化夥伴，戰鬥期累積積分，逐日交替！';
/** Of the three on the terrace: beside the middle, above the lower edge, and where they look. */
const STANDS = [
  [0, 0, 5],
  [-196, 34, 6],
  [196, 34, 4],
];

/** What the great button offers, and whether it calls for the player; or what stands there instead. */
export type HubAction = { label: string; isDue?: boolean } | { note: string };

export interface ApexBattleView extends Named<typeof layout> {}

/** The apex tournament: the player's team on the summit, the page of the stage, and the way to all that goes with it. */
export class ApexBattleView extends AbstractFullPopup implements IItemFlyPositionView {
  private readonly players = STANDS.map(([, , dir]) => new ApexEnrollPlayerView(dir));
  private shopGroup: ShopGroup | null = null;
  private isFinal = false;

  override createChildren(): void {
    super.createChildren();
    const { apexData, featureData, profile } = GameData;
    this.standBox.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 4 }));
    for (const [i, player] of this.players.entries()) {
      const [x, up] = STANDS[i];
      this.standBox.addChild(player).pos(360 + x, this.standBox.height - 30 - up);
    }
    for (const id of FEATURES) featureData.getFeature(id).onUpdate(this, this.onTip);
    profile.getCd(CounterId.APEX_WORSHIPS).onUpdate(this, this.onTip);
    follow(this, apexData, this.draw);
    this.timerLoop(1000, this, this.onTime);
    this.onTime();
  }

  setShopGroup(group: ShopGroup | null): void {
    this.shopGroup = group;
    follow(this, group, this.onTip);
  }

  /** `isFinal`: the bracket takes the whole stage. */
  drawInfo({ isFinal, action }: { isFinal: boolean; action: HubAction }): void {
    const { actBtn } = this;
    this.isFinal = isFinal;
    for (const part of [this.standBox, this.infoBg, this.ruleBtn]) part.visible = !isFinal;
    const isOffered = 'label' in action;
    actBtn.visible = isOffered;
    if (isOffered) actBtn.label = action.label;
    showRedDot(actBtn, isOffered && !!action.isDue);
    this.noteLabel.text = isOffered ? '' : action.note;
    this.draw();
  }

  onTip(): void {
    const { apexData, featureData, profile } = GameData;
    const isDue = (id: number) => featureData.getFeature(id).displayTipNum > 0;
    const applications = apexData.myTeam?.isLed ? apexData.myTeam.applyNum : 0;
    for (const [button, hasDot] of [
      [this.teamBtn, applications > 0],
      [this.recruitBtn, isDue(RECRUIT)],
      [this.strengBtn, isDue(STRENGTHEN)],
      [this.awardBtn, isDue(DAY_AWARDS)],
      [this.worshipBtn, profile.getCd(CounterId.APEX_WORSHIPS).getValue() > 0],
      [this.shopBtn, !!this.shopGroup?.selfTipNum],
    ] as const) {
      showRedDot(button, hasDot, DOT.x, DOT.y);
    }
  }

  /** The awards of a fight are kept there until the next day. */
  getFlyEndPosition(_itemId: number): Point | null {
    const { awardBtn } = this;
    return awardBtn.visible ? middleOf(awardBtn) : null;
  }

  private get stage(): number {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.APEX)?.stage ?? 0;
  }

  private onTime(): void {
    const launchTime = GameData.areaActivityData.getAreaActivity(AreaActivityId.APEX)?.launchTime ?? 0;
    writePreliminaryTime(this.timeBox, launchTime, PRELIMINARIES);
    writeIn(this.descBox, this.writeTip(launchTime + PRELIMINARIES[1] * DAY), { on: 'dark', size: 22 });
  }

  /** What the day is for, and what follows at midnight. */
  private writeTip(end: number): string {
    const { stage } = this;
    if (stage !== TRAINING && stage !== FIGHTING) return DESCRIPTION;
    const midnight = DateUtil.getDailyZero(DateUtil.now()) + DAY;
    const tip =
      stage === TRAINING ? '當前為培養階段，請培養夥伴' : '初賽段位<#ff9c27>越高<#n>，獲得<#ff9c27>獎勵越高<#n>';
    const next = midnight >= end ? '決賽' : stage === TRAINING ? '戰鬥期' : '培育期';
    const rest = GameResource.getFormatTimeDMS(midnight - DateUtil.now());
    return `${tip}，<br>${GameResource.fill('<#g>{0}後進入{1}<#n>', rest, next)}`;
  }

  private draw(): void {
    const { stage, isFinal } = this;
    const { myTeam, apexApply, worshipPlayer } = GameData.apexData;
    const isOpen = stage === ENROLMENT;
    const isPlaying = apexApply && stage >= TRAINING;
    const places = myTeam?.getPlayList() ?? [];
    for (const [i, player] of this.players.entries()) player.setData(places[i] ?? null, isOpen && !apexApply);
    this.teamBox.visible = !!myTeam && !isFinal;
    this.teamLabel.text = myTeam?.name ?? '';

    this.teamBtn.visible = isOpen;
    this.recruitBtn.visible = this.strengBtn.visible = isPlaying && stage <= FIGHTING;
    this.formationBtn.visible = this.awardBtn.visible = isPlaying;
    this.worshipBtn.visible = !!worshipPlayer && stage <= LAST_WORSHIP_STAGE;
    lineUpEntries(this.btnBox, this.width);
    this.onTip();
  }
}
