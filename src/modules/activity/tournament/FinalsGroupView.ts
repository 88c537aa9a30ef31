import { ButtonSlideData, ButtonSlideTableView, dressButton, Rays, turnForever, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, ink, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { FinalsGroup } from '@/model/meta/tournament/FinalsGroup';
import type { FinalsNode } from '@/model/meta/tournament/FinalsNode';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { type Course, courseOf, type PlacedNode, placeNodes } from './bracketPlaces';
import type layout from './FinalsGroupView.layout';
import { FinalsNodeView } from './FinalsNodeView';

/** The upper edge of the tree, below the tabs or in their place, and the room at its foot. */
const TOP = { groups: 262, final: 200 };
const FOOT = 250;
const SWORD = { width: 180, height: 760 };
const LINES: Record<Course, { color: string; width: number }> = {
  open: { color: '#7E8790', width: 4 },
  won: { color: '#46C5FF', width: 5 },
  champion: { color: '#FFD65A', width: 6 },
};
/** So that the lines stand out from any ground. */
const OUTLINE = 4;
/** By the column in which a match stands. */
const SIZES = { groups: [1.2, 0.9, 0.9, 1], final: [1.8, 1.2, 1.1] };
/** Behind the champion. */
const SUN = { disc: 560, halo: 470, turnMs: 90_000, rays: 900, tint: seal[300] };
const ENDED = 6;

export interface FinalsGroupView extends Named<typeof layout> {}

/** The finals of a tournament: by groups with a tab for each, and from the semi-final on as one bracket. */
export abstract class FinalsGroupView extends AbstractFullPopup {
  readonly tableView = new ButtonSlideTableView();
  currentGroup: FinalsGroup | null = null;
  private readonly lineView = new Sprite();
  private nodeViews: FinalsNodeView[] = [];
  private readonly rays = new Rays(SUN.rays, gold[100]);

  protected abstract readonly data: TournamentData;
  protected readonly grounds = {
    groups: AssetsUtil.getUIBgUrl('area_battle_group.jpg'),
    final: AssetsUtil.getUIBgUrl('area_battle_finals.jpg'),
  };

  override createChildren(): void {
    super.createChildren();
    this.tableBox.addChild(this.tableView);
    this.treeInfoBg.addChild(this.lineView);
    this.sunBox.addChild(this.rays);
    const [, halo] = (['disc', 'halo'] as const).map((part) => {
      const picture = this.sunBox.addChild(new Sprite());
      const size = SUN[part];
      drawPicture(picture.graphics, `ui/bg/showcase_${part}.png`, -size / 2, -size / 2, size, size, { tint: SUN.tint });
      return picture;
    });
    turnForever(halo, SUN.turnMs);
    this.timerLoop(1000, this, this.onTimer);
  }

  override layout(): void {
    super.layout();
    this.drawTable();
    this.onUpdate();
  }

  onUpdate(): void {
    const { isFinal, type, round } = this.data.finalsTree;
    // Once nobody may guess any more, the list only tells who has guessed whom.
    const mayGuess = !round && !this.data.battleChampinId;
    dressButton(this.cheerBtn, mayGuess ? { label: '前往競猜' } : { label: '競猜榜', kind: 'secondary' });
    this.sunBox.visible = isFinal;
    this.inspireBtn.visible = type < ENDED;
    this.rays.visible = type >= ENDED;
    this.titleLabel.text = isFinal ? '決賽' : '小組賽';
    this.bg.skin = isFinal ? this.grounds.final : this.grounds.groups;
    this.tableBox.visible = this.sword.visible = !isFinal;
    this.treeInfoBg.top = isFinal ? TOP.final : TOP.groups;
    const hint = mayGuess ? '只能在<#g>小組賽開始前<#n>競猜冠軍，競猜後不可更改' : '';
    writeIn(this.content, hint, { on: 'picture', align: 'center' });
    if (isFinal) this.drawFinalsTree();
    else this.drawTree();
    this.onTimer();
  }

  selectGroup(group: FinalsGroup): void {
    this.currentGroup = group;
    this.onUpdate();
  }

  onTimer(): void {
    const { type, nextTime, root } = this.data.finalsTree;
    const champion = this.data.getFinalist(root?.winnerId ?? 0);
    const rest = GameResource.getRemainTime(Math.max(0, nextTime - DateUtil.now()));
    const now = this.data.finalsTree.round > 0 ? `${this.data.finals.getRoundName(type)}進行中` : '冠軍競猜中';
    const next = nextTime ? `，<#g>${rest}<#n>後開始${this.nextRound}` : '';
    const end = GameResource.fill('恭賀<#o>{0}<#n>奪得魁首', TextUtil.escape(champion?.name ?? ''));
    writeIn(this.timeView, type >= ENDED ? end : now + next, { on: 'dark', align: 'center' });
  }

  private get nextRound(): string {
    return this.data.finals.getRoundName(this.data.finalsTree.round + 1);
  }

  /** The tabs, with the one in front that the player would look for. */
  private drawTable(): void {
    const { tableView, tableBox, data } = this;
    const group = data.getShowGroup();
    tableView.setData(data.finalsGroupList.map(({ groupName, type }) => new ButtonSlideData(groupName, type)));
    tableBox.x = (ClientConfig.width - tableView.width) / 2;
    tableView.onGroupSelected(group.type);
    this.currentGroup = group;
  }

  private drawTree(): void {
    const { currentGroup, sword } = this;
    this.drawNodes(currentGroup?.node ?? null, false);
    const height = this.treeHeight;
    Object.assign(sword, { y: this.treeInfoBg.top, height, width: (SWORD.width * height) / SWORD.height });
    this.drawGroup(currentGroup);
  }

  /** Each group is named after a sword. */
  private drawGroup(group: FinalsGroup | null): void {
    this.sword.skin = AssetsUtil.getUIBgUrl(`area_sword_${group?.type ?? 1}.png`);
  }

  private drawFinalsTree(): void {
    this.drawNodes(this.data.finalsTree.root, true);
  }

  private get treeHeight(): number {
    return ClientConfig.height - this.treeInfoBg.top - FOOT;
  }

  private drawNodes(root: FinalsNode | null, isFinal: boolean): void {
    const { treeInfoBg, data } = this;
    const places = root ? placeNodes(root, isFinal, this.treeHeight) : [];
    const [x, y] = [treeInfoBg.width / 2, this.treeHeight / 2];
    this.sunBox.y = treeInfoBg.top + y;
    this.lineView.pos(x, y);
    this.drawLines(places);
    while (this.nodeViews.length < places.length) this.nodeViews.push(treeInfoBg.addChild(new FinalsNodeView()));
    const sizes = isFinal ? SIZES.final : SIZES.groups;
    for (const [i, view] of this.nodeViews.entries()) {
      const place = places[i];
      view.visible = !!place;
      if (!place) continue;
      view.pos(x + place.x, y + place.y);
      const { winnerId } = place.node;
      view.setData(place.node, data.getFinalist(winnerId), winnerId === data.ownId, sizes[place.column]);
    }
  }

  /** Those that mean most lie on top. */
  private drawLines(places: PlacedNode[]): void {
    const { graphics } = this.lineView;
    graphics.clear();
    const stroke = (place: PlacedNode, color: string, width: number) => {
      const { x, y, parent } = place;
      if (!parent) return;
      const end = Math.sign(parent.x - x) * (width / 2);
      graphics.drawLine(x, y, parent.x + end, y, color, width);
      if (parent.y !== y) graphics.drawLine(parent.x, y, parent.x, parent.y, color, width);
    };
    for (const place of places) stroke(place, ink[900], LINES.champion.width + OUTLINE);
    for (const course of ['open', 'won', 'champion'] as const) {
      const { color, width } = LINES[course];
      for (const place of places) if (courseOf(place.node) === course) stroke(place, color, width);
    }
  }
}
