import { CommonFormation } from '@/component/formation/CommonFormation';
import type { CommonFormationData } from '@/component/formation/CommonFormationData';
import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';
import type { FormationWarriorView } from '@/component/formation/FormationWarriorView';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { drawPicture, type Graphics } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DebugFightFormation, DebugFightWarrior } from '@/model/meta/debug/DebugFightFormation';
import { FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { DebugFightEditView } from './DebugFightEditView';
import { DebugFightWarriorView } from './DebugFightWarriorView';

const GROUND = { width: 720, height: 1580 };

const sideButton = (name: string) => TextureUtil.createButton(skinUrl('buttonSmallSecondary'), name, 20, 148, 50);

/** Two sides that a developer lines up against each other. Only his own heroes can join or leave. */
export class DebugFormationView extends CommonFormation {
  readonly editView = new DebugFightEditView();
  /** In the corners that the field leaves free. */
  readonly ruleBtn = sideButton('使用说明');
  readonly copyDefBtn = sideButton('复制防守方');
  readonly copyAttBtn = sideButton('复制进攻方');
  readonly fullHpBtn = sideButton('无限血量');
  protected override headroom = this.editView.height;

  get isOwn(): boolean {
    return GameData.debugFightData.attacker.playerId === GameData.profile.id;
  }

  override createChildren(): void {
    super.createChildren();
    this.showElf = GameData.featureData.isFeatureOpen(FeatureId.ELF_FORMATION);
    this.addChildren(this.editView, this.ruleBtn, this.copyDefBtn, this.copyAttBtn, this.fullHpBtn);
    this.warriorListView.itemRender = FormationWarriorCell;
    this.formationGroupBtn.label = '模拟100次';
    this.fcView.visible = false;
    GameData.debugFightData.onUpdate(this, this.refresh);
    GameData.elfData.onUpdate(this, () => this.drawElf(this.containerOffsetY));
  }

  override layout(): void {
    super.layout();
    const [top, bottom] = [this.editView.height + 12, this.containerOffsetY - 62];
    this.ruleBtn.pos(560, top);
    this.copyDefBtn.pos(560, top + 58);
    this.copyAttBtn.pos(12, bottom);
    this.fullHpBtn.pos(168, bottom);
  }

  refresh(): void {
    this.drawDefView();
    this.drawAttView();
    this.checkWarriorList(true);
    this.drawRefresh();
    this.editView.refresh();
  }

  sideOf({ side }: DebugFightWarrior): DebugFightFormation {
    const { attacker, defender } = GameData.debugFightData;
    return side === SIDE_ATTACKER ? attacker : defender;
  }

  override getUsablePosList(): number[] {
    return FormationPosTemplate.getUsablePosList(GameData.profile.level);
  }

  override checkWarriorList(update: boolean): void {
    const { warriorList, candidateList } = GameData.debugFightData.attacker;
    const all = this.isOwn ? [...warriorList, ...candidateList] : [];
    for (const warrior of all)
      this.markWarrior(warrior, warriorList.includes(warrior) ? Warrior.FLAG_FORMATION_POS : 0);
    this.warriorList = all.filter(({ elementType }) => this.filterRow.passes(elementType));
    this.filterBox.visible = this.isOwn;
    if (update) this.warriorListView.array = this.warriorList.sort((a, b) => this.sortShown(a, b));
  }

  override drawDefView(): void {
    super.drawDefView();
    this.drawSide(GameData.debugFightData.defender, this.defInfoList, this.defViewMap);
  }

  override drawAttView(init = false): void {
    super.drawAttView(init);
    this.drawSide(GameData.debugFightData.attacker, this.attInfoList, this.attViewMap);
  }

  override drawRefresh(): void {
    const placed = GameData.debugFightData.attacker.warriorList.filter((warrior) => !warrior.isNpc()).length;
    this.drawPlaces(placed, FormationNumTemplate.getCurrentLevelMax(GameData.profile.level));
    if (this.isOwn) return;
    const { graphics } = this.refreshView;
    const style = { font: 'body', size: 22, color: onPaper.soft, align: 'center', valign: 'middle' } as const;
    graphics.clear();
    graphics.fillText('只有选择玩家自己的阵型可以上下阵', this.width / 2, this.containerOffsetY + 42, style);
  }

  override drawFormationBg(graphics: Graphics, offsetY: number): void {
    const { width, height } = GROUND;
    const ground = AssetsUtil.getUIBgUrl('formation_keep_bg.jpg');
    this.coverWith(ground);
    drawPicture(graphics, ground, 0, offsetY + 330 - height, width, height);
  }

  protected override createFigure(): FormationWarriorView {
    return new DebugFightWarriorView();
  }

  private drawSide(
    { warriorList }: DebugFightFormation,
    cells: CommonFormationData[],
    figures: Map<number, FormationWarriorView>,
  ): void {
    FightFormation.giveTurns(warriorList);
    for (const cell of cells) {
      const warrior = warriorList.find(({ pos }) => pos === cell.pos) ?? null;
      cell.warrior = warrior;
      this.showOnCell(figures, cell, warrior, false);
    }
    for (const figure of figures.values()) figure.draggable = true;
    this.sortWarriorView(figures);
  }
}
