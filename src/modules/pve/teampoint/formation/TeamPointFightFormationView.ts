import { writeIn } from '@/component';
import { drawFightGround } from '@/component/fight/drawFightGround';
import { CommonFormation } from '@/component/formation/CommonFormation';
import { CommonFormationData } from '@/component/formation/CommonFormationData';
import { CommonFormationGrid } from '@/component/formation/CommonFormationGrid';
import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';
import type { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import { skinUrl } from '@/component/layout/skins';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { CheckBox, type Graphics, List, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { Team } from '@/model/meta/trial/Team';
import { follow } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GameApp } from '@/view';
import { HEAD, TeamPointFormationMember } from './TeamPointFormationMember';

const VEIL = 0.45;
const HEADROOM = 92;
const GAP = 6;
const HEADS = { x: 8, above: 10 };
const CHECK = { x: 430, y: 24 };
/** So many helps are paid on a day. */
const MOST_HELPS = 6;
const WAIT_MS = 5000;
const AUTO_START = '滿員且準備自動開戰';

/** A cell that somebody else holds shows him, and no lock. */
class TeamPointFormationGrid extends CommonFormationGrid {
  override draw(): void {
    super.draw();
    if (this.formationData?.hasFlag(CommonFormationData.FLAG_TAKEN)) this.banSp.graphics.clear();
  }
}

/**
 * The team lines up: each player in a column of his own. Raises "E_START" every second once the full team has waited its
 * five seconds.
 */
export class TeamPointFightFormationView extends CommonFormation {
  declare warriorList: Warrior[];
  team: Team | null = null;

  readonly memberList = new List();
  /** The leader's: a full and ready team begins by itself. */
  readonly autoFightCheckBox = new CheckBox(skinUrl('check'), AUTO_START);
  /** The others': ready again after each fight. */
  readonly autoPrepareCheckBox = new CheckBox(skinUrl('check'), '戰鬥返回後自動準備');
  private readonly textView = new Sprite();
  private readonly descView = new Sprite();
  protected override headroom = HEADROOM;

  /** The count before an automatic start runs, and ends then. */
  checkBoxing = false;
  checkBoxOpenTime = 0;

  get changePosBtn() {
    return this.formationGroupBtn;
  }

  override createChildren(): void {
    super.createChildren();
    const { memberList, autoFightCheckBox, autoPrepareCheckBox, textView, descView } = this;
    this.warriorListView.itemRender = FormationWarriorCell;
    this.changePosBtn.label = '陣列調整';
    memberList.itemRender = TeamPointFormationMember;
    Object.assign(memberList, { repeatX: 1, spaceY: GAP });
    memberList.size(HEAD.width, Team.MOST * (HEAD.height + GAP));
    for (const box of [autoFightCheckBox, autoPrepareCheckBox]) {
      Object.assign(box, { selectedSkin: skinUrl('checkOn'), labelSize: 21, labelColors: onPaper.text });
      box.pos(CHECK.x, CHECK.y);
    }
    textView.size(400, 34);
    descView.size(this.width || 720, 40);
    this.contentView.addChildren(autoFightCheckBox, autoPrepareCheckBox);
    this.addChildren(textView, descView, memberList);
    for (const counter of [CounterId.TEAM_POINT, CounterId.TEAM_POINT_HELPS])
      GameData.profile.getCd(counter).onUpdate(this, this.refreshText);
    DateUtil.onTimer(this, this.onTime);
  }

  setData(team: Team): void {
    this.team = team;
    follow(this, team, this.onTeam);
  }

  override init(): void {
    super.init();
    this.onTeam();
  }

  /** Somebody has come, gone, or got ready. */
  private onTeam(): void {
    const { team, startBtn, autoFightCheckBox, autoPrepareCheckBox, changePosBtn, autoFormationBtn } = this;
    if (!team) return;
    const { isLed, self } = team;
    this.memberList.array = team.getPlayList(isLed);
    startBtn.label = isLed ? '開始戰鬥' : self?.ready ? '取消準備' : '準備';
    changePosBtn.visible = autoFightCheckBox.visible = isLed;
    autoPrepareCheckBox.visible = !isLed;
    autoFormationBtn.disabled = !!self?.ready;
    this.refreshText();
  }

  override createFormationData(): CommonFormationData {
    return Object.assign(new CommonFormationData(), { checkLock: false });
  }

  protected override createGrid(): CommonFormationGrid {
    return new TeamPointFormationGrid();
  }

  /** Only the player's own column is open; without one, the first that is free. */
  override getUsablePosList(): number[] {
    const { team } = this;
    if (!team) return [];
    const own = team.getColumnOf(GameData.profile.id);
    const column = own < 0 ? team.getFreeColumn() : own;
    return column < 0 ? [] : [column, column + 3, column + 6];
  }

  override drawAttView(init = false): void {
    super.drawAttView(init);
    const { team, attViewMap } = this;
    if (!team) return;
    const { id } = GameData.profile;
    const isOwn = (figure?: FormationWarriorView) => figure?.warrior?.profileId === id;
    // Who only moves to another cell doesn't fly.
    const changes = team.getWarriorsOf(id).length !== [...attViewMap.values()].filter(isOwn).length;
    const usable = this.getUsablePosList();
    for (const cell of this.attInfoList) {
      const warrior = team.attackFormation.getWarriorByPos(cell.pos);
      const flies = !init && changes && (warrior ? warrior.profileId === id : isOwn(attViewMap.get(cell.pos)));
      Object.assign(cell, { warrior, specialLock: !usable.includes(cell.pos) });
      this.showOnCell(attViewMap, cell, warrior, flies);
      this.attGridList[cell.pos].draw();
    }
    for (const figure of attViewMap.values()) figure.draggable = isOwn(figure);
    this.tempRemovePoint = null;
    this.sortWarriorView(attViewMap);
  }

  override drawDefView(): void {
    super.drawDefView();
    for (const cell of this.defInfoList) {
      cell.warrior = this.team?.defendFormation.getWarriorByPos(cell.pos) ?? null;
      this.showOnCell(this.defViewMap, cell, this.team?.defendFormation.getWarriorByPos(cell.pos) ?? null, false);
    }
    this.sortWarriorView(this.defViewMap);
  }

  override drawFormationBg(graphics: Graphics): void {
    const ground = AssetsUtil.getFormationUrl();
    this.coverWith(ground);
    drawFightGround(graphics, ground);
    graphics.drawRect(-50, -100, this.width + 100, this.height + 200, ink[900], null, 0, VEIL);
  }

  override drawContainer(offsetY: number): void {
    super.drawContainer(offsetY);
    const { memberList, textView, descView } = this;
    this.fcView.visible = false;
    memberList.pos(HEADS.x, offsetY - HEADS.above - memberList.height + GAP);
    descView.pos(0, 12);
    textView.pos(this.width - textView.width - 16, 54);
    writeIn(descView, '<#y>組隊<#n>挑戰額外掉落<#y>2<#n>個禦魂', {
      on: 'picture',
      align: 'center',
      font: 'title',
      size: 25,
    });
  }

  override checkWarriorList(update: boolean): void {
    const heroes = this.team?.battleList ?? [];
    for (const hero of heroes) {
      this.markWarrior(hero, this.checkWarriorInPos(hero.templateId) ? Warrior.FLAG_FORMATION_POS : 0);
    }
    this.warriorList = heroes.filter((hero) => this.filterRow.passes(hero.getElementType()));
    if (update) this.warriorListView.array = this.warriorList.sort((a, b) => this.sortShown(a, b));
  }

  override checkWarriorInPos(templateId: number): boolean {
    return !!this.team?.getWarriorByTemplateId(templateId, GameData.profile.id);
  }

  /** What the next victory takes. */
  refreshText(): void {
    const { team, textView } = this;
    if (!team) return;
    const { profile, teamPointData } = GameData;
    const style = { on: 'picture', align: 'right', size: 21 } as const;
    const challenges = profile.getCd(CounterId.TEAM_POINT).getValue();
    const helps = Math.max(0, MOST_HELPS - profile.getCd(CounterId.TEAM_POINT_HELPS).buyCount);
    const write = (text: string, count: number) =>
      writeIn(textView, GameResource.fill(text, count, count > 0 ? onDark.good : onDark.bad), style);
    if (!teamPointData.isTeamPointPass(team.teamTemplateId)) {
      writeIn(textView, '首次不消耗次數', { ...style, color: onDark.good });
    } else if (challenges > 0) write('挑戰獎勵次數：<{1}>{0}<#n>', challenges);
    else write('協助獎勵次數：<{1}>{0}<#n>', helps);
  }

  /** The count begins anew. */
  resetAutoStart(): void {
    this.checkBoxing = false;
    this.autoFightCheckBox.label = AUTO_START;
  }

  private onTime(): void {
    const { team, autoFightCheckBox } = this;
    const { fightData, teamPointData } = GameData;
    if (!team?.isLed || fightData.fight || team.playerNum < Team.MOST || teamPointData.activeViewIsOpen) return;
    if (!team.isReady || !autoFightCheckBox.selected || GameApp.getInstance().isCovered(this)) {
      this.resetAutoStart();
      return;
    }
    const now = DateUtil.now();
    if (!this.checkBoxing) Object.assign(this, { checkBoxing: true, checkBoxOpenTime: now + WAIT_MS });
    const rest = this.checkBoxOpenTime - now;
    autoFightCheckBox.label = GameResource.fill('{0}秒後自動開始', Math.max(0, Math.ceil(rest / 1000)));
    if (rest <= 0) this.event('E_START');
  }
}
