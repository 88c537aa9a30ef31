import { ActivityHead, RecordLines, type RichLine, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TextUtil } from '@/media/TextUtil';
import type { CircleTreasureData, CircleTreasureRecord } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { FloatingPrizes } from '../../shared/FloatingPrizes';
import { CircleTreasureSceneRenderer } from './CircleTreasureSceneRenderer';
import type layout from './CircleTreasureView.layout';

const LINES = 8;
const SHOWCASE = { x: 290, heights: [372, 540] } as const;

/** When, where and what. */
function lineOf(record: CircleTreasureRecord): RichLine[] {
  const treasure = record.getTreasure();
  if (!treasure) return [];
  const { name, awardItems } = treasure.getTypeTemplate();
  const time = DateUtil.format(record.pickTime, '{hh}:{mm}:{ss}');
  const place = GameConfig.getPveSceneTemplate(treasure.scene)?.name ?? '';
  const [{ id, num }] = awardItems;
  return [[`{0}在{1}發現了{2}，獲得${TextUtil.createItemImageText(id)}<#g>x{3}<#n>`, time, place, name, num]];
}

export interface CircleTreasureView extends Named<typeof layout> {}

/** The treasure hunt: the scenes where something is left, and what was found. Raises "E_CIRCLE_TREASURE_PATH" with a scene. */
export class CircleTreasureView extends AbstractFullPopup {
  private readonly head = new ActivityHead({
    picture: 'ui/bg/circle/treasure.jpg',
    focus: 1,
    title: '四時尋寶',
    mark: '時',
    rule: 8004,
  });
  /** What the mounds may hold. */
  private readonly showcase = new FloatingPrizes(
    GameConfig.getSheetList('circleTreasureType', 'type').map(({ awardItems }) => awardItems[0]),
    SHOWCASE.x,
    SHOWCASE.heights,
  );
  private readonly records = new RecordLines({
    empty: '還沒有發現寶藏，帶上羅盤出發吧',
    width: 662,
    count: LINES,
    kept: GameData.circleTreasureData.treasureList.length,
    dark: false,
  });

  override createChildren(): void {
    super.createChildren();
    this.headBox
      .addChild(this.head)
      .setTime(GameData.activityData.getActivity(ActivityId.CIRCLE_TREASURE)?.stopTime ?? 0);
    this.head.scene.addChild(this.showcase);
    this.recordBox.addChild(this.records);
    this.sceneList.itemRender = CircleTreasureSceneRenderer;
    GameData.profile.getCd(CounterId.TREASURE_DIGS).onUpdate(this, this.drawCount);
    this.drawCount();
  }

  override layout(): void {
    super.layout();
    this.showcase.place();
  }

  setData(data: CircleTreasureData): void {
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    const { circleTreasureData: hunt } = GameData;
    const scenes = [...new Set(hunt.treasureList.map(({ scene }) => scene))];
    this.sceneList.array = scenes
      .filter((scene) => hunt.getAvailableTreasures(scene).length)
      .map((scene) => GameConfig.getPveSceneTemplate(scene));
    this.records.setData(hunt.recordList.flatMap(lineOf));
  }

  private drawCount(): void {
    const cd = GameData.profile.getCd(CounterId.TREASURE_DIGS);
    const text = GameResource.fill('今日尋寶次數：<#g>{0}/{1}<#n>', cd.getValue(), cd.getMax());
    writeIn(this.countBox, text, { size: 26, bold: true });
  }
}
