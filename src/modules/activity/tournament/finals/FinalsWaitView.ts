import { CommonHeadView, drawLeaderTag, writeIn } from '@/component';
import { drawFightGround } from '@/component/fight/drawFightGround';
import { FightElfRow } from '@/component/fight/FightElfRow';
import { ApexFightTitleView } from '@/component/fight/finalsTitles';
import { CELL_PICTURE, CommonFormationGrid } from '@/component/formation/CommonFormationGrid';
import { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import type { Named } from '@/component/layout';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { fitName, shorten } from '@/component/list/lines';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import type { FinalsRound, FinalsSide } from '@/model/meta/tournament/FinalsRound';
import { BOTH_ARRANGE, DEFENDER_ARRANGES } from '@/model/meta/tournament/FinalsRound';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { follow } from '@/model/meta/Updater';
import { Quote } from '@/model/service/common/pay/Quote';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './FinalsWaitView.layout';
import { MatchScoreView } from './MatchScoreView';
import { outcomesOf } from './outcomes';

const FIGHT_TYPES: Record<number, number> = { 1001: 16, 1004: 27, 1014: 43 };
const CELLS = 9;
const VEIL = 0.35;
const MOST_INSPIRES = 3;
/** On each cell of a side that hides its line-up. */
const HIDDEN = { font: 'title', size: 64, color: gold[100], align: 'center', valign: 'middle' } as const;
const HIDDEN_ALPHA = 0.7;
/** `alone`: how far down the line stands without a button. */
const CHEER = { size: 20, name: 142, alone: 24 };
/** What the match has brought: the player himself, and somebody else with his name. */
const VERDICT = { own: 92, other: 44 };
const SCORE_WIDTH = 580;
const RIMMED = { font: 'title', stroke: ink[900], align: 'center', valign: 'middle' } as const;
/** In the order in which the match names them. */
const SIDES = [SIDE_ATTACKER, SIDE_DEFENDER];
const MEMBER = { size: 84, face: 62, step: 88, tagY: 74 };
/** Above the lower edge, and below the upper one. */
const [OWN_ELVES, OTHER_ELVES] = [284, 100];

const clockText = (ms: number) => {
  const seconds = Math.ceil(Math.max(0, ms) / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
};

function drawMarks({ graphics }: Sprite, side: number): void {
  graphics.clear();
  for (let pos = 0; pos < CELLS; pos++) {
    const { x, y } = FightLayout.getPosition(pos, side);
    graphics.fillText('？', x, y, HIDDEN);
  }
}

export interface FinalsWaitView extends Named<typeof layout> {}

/** A match of the finals before its next game: both line-ups, as far as the player may see them, and the clock. */
export class FinalsWaitView extends AbstractFullPopup {
  readonly inspiring = new Quote(() => ({ id: JADE, num: this.data.finals.inspirePrice(this.round.inspireCount) }));
  private readonly title = new ApexFightTitleView();
  private readonly score = new MatchScoreView(SCORE_WIDTH);
  private readonly marks = SIDES.map(() => Object.assign(new Sprite(), { alpha: HIDDEN_ALPHA }));
  private readonly elfRows = [new FightElfRow(), new FightElfRow()];
  private readonly figures = [new Map<number, FormationWarriorView>(), new Map<number, FormationWarriorView>()];

  constructor(
    private readonly activityId: number,
    private readonly data: TournamentData,
    readonly round: FinalsRound,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.titleBox.addChild(this.title);
    this.scoreBox.addChild(this.score);
    this.addChildren(...this.marks, ...this.elfRows);
    this.timerLoop(1000, this, this.drawTime);
  }

  override layout(): void {
    super.layout();
    const { graphics } = this.groundView;
    const { bg } = GameConfig.getFightTypeTemplate(FIGHT_TYPES[this.activityId])!;
    const ground = bg ? AssetsUtil.getBackGround(bg) : AssetsUtil.getFormationUrl();
    this.coverWith(ground);
    graphics.clear();
    drawFightGround(graphics, ground);
    graphics.drawRect(0, 0, this.width, this.height, ink[900], null, 0, VEIL);
    const { width, height } = CELL_PICTURE;
    for (const side of [SIDE_DEFENDER, SIDE_ATTACKER]) {
      const url = side === SIDE_ATTACKER ? CommonFormationGrid.formationGrid : 'ui/fight/formation/cell_foe.png';
      for (let pos = 0; pos < CELLS; pos++) {
        const { x, y } = FightLayout.getPosition(pos, side);
        drawPicture(graphics, url, x - width / 2, y - height / 2, width, height);
      }
    }
    for (const [i, marks] of this.marks.entries()) drawMarks(marks, SIDES[i]);
    this.elfRows[0].y = this.height - OWN_ELVES;
    this.elfRows[1].y = OTHER_ELVES;
    this.drawMembers();
    follow(this, this.round, this.draw);
    this.draw();
  }

  get isOwn(): boolean {
    const { left } = this.round;
    return !left.isEmpty && left.data.id === this.data.ownId;
  }

  /** In a team only the captain does. */
  get mayArrange(): boolean {
    return this.activityId !== AreaActivityId.APEX || !!GameData.apexData.myTeam?.isLed;
  }

  private draw(): void {
    const { round, isOwn } = this;
    const { left, right, data, isDecided } = round;
    this.title.setData({
      leftName: left.data.name,
      rightName: right.data.name,
      leftId: left.data.id,
      leftFc: left.formation.fc,
      rightFc: right.formation.fc,
      round: data.round,
      wait: true,
      leftIsSelf: () => isOwn,
    });
    this.drawSide(0, left, isOwn);
    this.drawSide(1, right, false);
    this.attFormBtn.visible = isOwn && !isDecided && round.isOpen(left);
    this.captainNote.visible = this.attFormBtn.visible && !this.mayArrange;
    const { finals } = this.data;
    const { inspireCount } = round;
    const [{ num: price }] = this.inspiring.read();
    this.spireBtn.visible = isOwn && !isDecided && inspireCount < MOST_INSPIRES;
    this.myRecordBtn.visible = isOwn;
    this.cheerBox.visible = !isOwn;
    this.noteBox.visible = isOwn && !isDecided;
    const bonus = inspireCount * finals.inspireStep;
    const note = bonus ? GameResource.fill('<#g>攻防 +{0}%<#n>', bonus) : '可鼓舞';
    const cost = this.spireBtn.visible ? `　${TextUtil.getSmallPriceText(price, JADE, onDark.number)}` : '';
    writeIn(this.noteBox, note + cost, { on: 'dark', align: 'center' });
    this.drawCheer(left, this.leftCheerBox, this.leftCheerBtn);
    this.drawCheer(right, this.rightCheerBox, this.rightCheerBtn);
    const { titleBox, timeNote, leftNote, rightNote, verdictView, scoreBox } = this;
    for (const box of [titleBox, timeNote, leftNote, rightNote]) box.visible = !isDecided;
    verdictView.visible = scoreBox.visible = isDecided;
    if (isDecided) this.drawVerdict();
    else this.drawTime();
  }

  /** The end of the match: what it has brought in large letters, and the score. */
  private drawVerdict(): void {
    const { round, isOwn, verdictView, data } = this;
    const { type, winnerId, index } = round.data;
    const sides = [round.left, round.right].filter(({ isEmpty }) => !isEmpty);
    const winner = sides.find((side) => side.data.id === winnerId);
    const [won, lost] = outcomesOf(type);
    const hasLost = isOwn && winner !== round.left;
    const { graphics, width, height } = verdictView;
    const { text, size } = isOwn
      ? { text: hasLost ? lost! : won!, size: VERDICT.own }
      : fitName(`${winner?.data.name ?? ''}　${won}`, width, VERDICT.other);
    graphics.clear();
    graphics.fillText(text, width / 2, height / 2, {
      ...RIMMED,
      size,
      color: hasLost ? onDark.soft : gold[100],
    });
    const node = data.finalsTree.search(index);
    const score = node?.data?.wins ?? [];
    this.score.setData({
      round: data.finals.getRoundName(type),
      // The player's own side stands at the left, wherever the bracket has it.
      score: node?.right?.holds(round.left.data.id) ? score.toReversed() : score,
      isDecided: true,
      sides: sides.map((side) => ({ name: side.data.name, player: side.data, hasWon: side === winner })),
    });
  }

  /** Of the player's team. */
  private drawMembers(): void {
    const { memberBox, isOwn, activityId } = this;
    memberBox.removeChildren();
    const team = activityId === AreaActivityId.APEX && isOwn ? GameData.apexData.myTeam : null;
    for (const [i, { member }] of (team?.getPlayList() ?? []).entries()) {
      if (!member) continue;
      const head = memberBox.addChild(new CommonHeadView(MEMBER.size, MEMBER.face)).pos(i * MEMBER.step, 0);
      head.setData(member.bodyAssets, member.avatar, member.avatarBox);
      if (team!.leads(member)) drawLeaderTag(head.graphics, MEMBER.size / 2, MEMBER.tagY);
    }
  }

  private drawCheer({ data, isEmpty }: FinalsSide, box: Sprite, button: { visible: boolean }): void {
    button.visible = false;
    if (isEmpty) return;
    const { supportPlayerId } = this.round.data;
    const text = supportPlayerId === data.id ? '<#g>已助威<#n> <#o>{0}<#n>　{1}人' : '<#o>{0}<#n>　{1}人助威';
    const name = TextUtil.escape(shorten(data.name, CHEER.name, CHEER.size, 'body'));
    writeIn(box, GameResource.fill(text, name, data.totalSupportNum), {
      on: 'dark',
      size: CHEER.size,
      align: 'center',
    });
    button.visible = !supportPlayerId && !this.round.isDecided;
    box.y = button.visible ? 0 : CHEER.alone;
  }

  private drawTime(): void {
    const { round } = this;
    if (round.isDecided) return;
    const rest = clockText(round.fightTime - DateUtil.now());
    const text = GameResource.fill('第{0}局　即將開戰<br><#o>{1}<#n>', round.data.round, rest);
    writeIn(this.timeBox, text, { on: 'dark', font: 'title', size: 28, align: 'center' });
    this.drawPhase(round.left, this.leftNote, this.leftBox);
    this.drawPhase(round.right, this.rightNote, this.rightBox);
  }

  private drawPhase(side: FinalsSide, note: Sprite, box: Sprite): void {
    const { round } = this;
    const { status } = round.data;
    // Without an opponent there is nobody to wait for.
    note.visible = !side.isEmpty && (round.isOpen(side) || !round.right.isEmpty);
    if (!note.visible) return;
    const phase = status === BOTH_ARRANGE ? '自由' : status === DEFENDER_ARRANGES ? '守陣方' : '破陣方';
    const rest = GameResource.fill('剩餘時間：{0}', clockText(round.phaseEnd - DateUtil.now()));
    const isWaiting = status <= BOTH_ARRANGE;
    const text = round.isOpen(side)
      ? `<#g>${phase}<#n>佈陣階段<br>${rest}`
      : `陣型鎖定${isWaiting ? '<br><#g>等待對方佈陣<#n>' : ''}`;
    writeIn(box, text, { on: 'dark', size: 22, align: 'center' });
  }

  private drawSide(index: number, side: FinalsSide, isSeen: boolean): void {
    const formation = isSeen || !this.round.isHidden(side) ? side.formation : null;
    this.marks[index].visible = !formation;
    // The score lies where they are, and without an opponent they have nothing to do.
    const { isDecided, right } = this.round;
    this.elfRows[index].setData(isDecided || right.isEmpty ? null : side.formation, !!formation);
    const figures = this.figures[index];
    for (let pos = 0; pos < CELLS; pos++) {
      const warrior = formation?.getWarriorByPos(pos);
      const { x, y } = FightLayout.getPosition(pos, SIDES[index]);
      const figure = figures.get(pos);
      if (!warrior) {
        figure?.destroy();
        figures.delete(pos);
        continue;
      }
      const next = figure ?? this.fieldView.addChild(new FormationWarriorView());
      // Also who was there may be another hero by now: the server numbers them by their place in its list.
      next.setWarrior(warrior, true, true);
      next.pos(x, y);
      figures.set(pos, next);
    }
    // Who stands lower is nearer.
    const all = this.figures.flatMap((one) => [...one.values()]).sort((a, b) => a.y - b.y);
    for (const [i, one] of all.entries()) this.fieldView.setChildIndex(one, i);
    FormationWarriorView.placeLines([...figures.values()]);
  }
}
