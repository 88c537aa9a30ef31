import {
  AttrRows,
  attrLines,
  ConsumeView,
  CostCell,
  EffectView,
  hover,
  ItemView,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { gold, lacquer } from '@/component/layout/tokens';
import type { DevilStoneForgeTemplate } from '@/conf/devil/devil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import type layout from './DevilStoneForgeView.layout';

/** Currencies, props and stones: what the forge takes. */
const PACKS = [1, 2, 9, 10];
/** The lowest stage, and how far above its foot the altar's top lies. */
const [LOWEST, ALTAR] = [1280, 540];
const SOCKET = 132;
const BOB = { x: 0, y: 7, ms: 1600 };
const HALO = { key: 'editor_circle_gold', scale: 1.6 };

const levelOf = (item: Item) => item.getInstance(DevilStone)?.strengthenLevel ?? 1;

export interface DevilStoneForgeView extends Named<typeof layout> {}

/** An altar on which a devil stone becomes a better one, with what that takes beside it. */
export class DevilStoneForgeView extends View {
  /** On the altar. */
  selectItem: Item | null = null;
  private readonly feature = GameData.featureData.getFeature(FeatureId.DEVIL_STONE_FORGE);
  private readonly stone = new ItemView(SOCKET, SOCKET - 10);
  private readonly target = new ItemView(144, 134);
  private readonly materials = [0, 1].map(() => new CostCell(104, 96, { dark: true }));
  private readonly rows = new AttrRows({ width: 600, columns: 2, lineHeight: 34 });
  private readonly extraCost = new ConsumeView(TextUtil.colorBrightMap, '', true);
  private readonly halo = EffectView.create();

  override createChildren(): void {
    this.createView('DevilStoneForgeView');
    const { stone, target, materials, arrowImg } = this;
    this.stoneBox.addChild(stone);
    this.targetBox.addChild(target);
    this.glowView.addChild(this.halo).setData(HALO.key, true, true, { scale: HALO.scale });
    [this.leftBox, this.rightBox].forEach((box, i) => {
      box.addChild(materials[i]);
    });
    this.propBox.addChild(this.rows);
    this.extraBox.addChild(this.extraCost);
    this.extraCost.centerX = 0;
    stone.showNum = target.showNum = false;
    hover(arrowImg, BOB);
    this.feature.onUpdate(this, this.drawTips);
    for (const pack of GameData.itemData.getItemPacks(PACKS))
      pack.onUpdate(this, () => this.callLater(this, this.draw));
    this.draw();
    this.changeSize();
  }

  override changeSize(): void {
    super.changeSize();
    const { width, height } = this;
    this.hallView?.scale(height / LOWEST).pos(width / 2, height - ALTAR);
  }

  refreshSelect(item: Item | null): void {
    this.selectItem = item;
    this.draw();
  }

  /** The stone may have risen, moved or gone since. */
  private draw(): void {
    const item = this.selectItem && GameData.itemData.getItemById(this.selectItem.id);
    const forge = item && GameConfig.getDevilStoneForgeTemplate(item.templateId);
    this.selectItem = forge ? item : null;
    const { stone, materials, extraCost } = this;
    const beside = [this.leftBox, this.rightBox, this.targetBox, this.glowView, this.arrowImg];
    const below = [this.compareBox, this.propBox, this.extraBox, this.switchBtn, this.forgeBtn];
    for (const part of [...beside, ...below]) part.visible = !!forge;
    for (const part of [this.remindLabel, this.extraLabel, this.selectBtn]) part.visible = !forge;
    stone.dataSource = this.selectItem;
    this.drawSocket();
    const costs = forge && forge.consumes.length > 1 ? forge.consumes : [];
    materials.forEach((cell, i) => {
      cell.dataSource = costs[i] ?? null;
    });
    extraCost.setData(forge?.extraConsumes ?? null);
    writeIn(this.targetNameBox, '');
    if (item && forge) this.drawProp(item, forge);
    this.drawTips();
  }

  /** The new stone keeps the level. */
  private drawProp(item: Item, { forgeId }: DevilStoneForgeTemplate): void {
    const level = levelOf(item);
    // The player has none yet.
    const target = Item.createBy(forgeId, 0);
    target.needInstance(DevilStone).strengthenLevel = level;
    this.target.dataSource = target;
    const nameOf = ({ template }: Item, color: string) =>
      `<${color}>${GameResource.fill('{0} {1}級', template.name, level)}<#n>`;
    writeIn(this.targetNameBox, target.template.name, {
      on: 'picture',
      font: 'title',
      size: 30,
      align: 'center',
      color: target.template.getHexColor(),
    });
    writeIn(this.compareBox, `${nameOf(item, '#f16000')}　→　${nameOf(target, '#0e9d14')}`, {
      size: 24,
      align: 'center',
    });
    this.rows.setData(attrLines(item.getDevilStoneTemplate(), target.getDevilStoneTemplate()));
  }

  private drawSocket(): void {
    const { graphics } = this.stoneBox;
    graphics.clear();
    if (this.selectItem) return;
    graphics.drawCircle(SOCKET / 2, SOCKET / 2, SOCKET / 2 - 6, lacquer[700], gold[500], 4);
    drawPicture(graphics, skinUrl('plus'), SOCKET / 2 - 26, SOCKET / 2 - 26, 52, 52);
  }

  private drawTips(): void {
    const { selectItem, feature, stoneBox, selectBtn, forgeBtn } = this;
    const forge = selectItem && GameConfig.getDevilStoneForgeTemplate(selectItem.templateId);
    const waits = !selectItem && feature.displayTipNum > 0;
    showRedDot(stoneBox, waits, SOCKET - 6, 8);
    showRedDot(selectBtn, waits);
    showRedDot(forgeBtn, !!forge && GameUtil.checkItemConsumeList(forge.costs));
  }
}
