import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { clock, drawPicture, type PointerEvt, type ScrollBar, Sprite } from '@/engine';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { MazeMap } from '../panels/MazeMap';
import type layout from './MazeSceneNavigateView.layout';

/** A level is shown so small at the least, and a small level so large at the most. */
const [SMALLEST, LARGEST] = [0.12, 0.3];
/** Of the frame, around the rooms that show. */
const EDGE = 24;
const GROUND = '#232B38';
/** A press that is longer, or wanders further across or down, is no tap. */
const [TAP_MS, TAP_DISTANCE] = [500, 4];
/** Arrows bob so far, one round in so many ticks. */
const [BOB, ROUND] = [4, 40];
const ABOVE_EXIT = 46;
const RIM = 34;

/** The edge that the exit lies beyond → where the arrow points, in degrees. */
const [LEFT, RIGHT, UP, DOWN] = [180, 0, -90, 90];

export interface MazeSceneNavigateView extends Named<typeof layout> {}

/** The whole level. The player drags it to look around; a tap, "E_CLICK", sends the hero there. */
export class MazeSceneNavigateView extends AbstractPopup {
  readonly contentView = new MazeMap(SMALLEST);
  private readonly arrowsSp = arrow();
  private readonly guideSp = arrow();
  private mazeData: MazeData | null = null;
  private mouseDown = { time: 0, x: 0, y: 0 };

  override createChildren(): void {
    super.createChildren();
    const { container, contentView, guideBox, windowBox } = this;
    windowBox.graphics.drawRect(0, 0, windowBox.width, windowBox.height, GROUND);
    container.addChild(contentView);
    contentView.addChild(this.arrowsSp);
    guideBox.addChild(this.guideSp);
    container.on('mousedown', this, this.onNavigateMouseDown);
    container.on('click', this, this.onNavigateClick);
    clock.eachFrame(this, this, this.onFrame);
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData?.offAllCaller(this);
    this.mazeData = mazeData;
    this.contentView.setData(mazeData);
    if (!mazeData) return;
    for (const event of ['SCENE_CHANGE', 'ENTERED_ROOM_CHANGE']) mazeData.on(event, this, this.fit);
    mazeData.onUpdate(this, this.draw);
    this.fit();
    this.onFrame();
  }

  /** The rooms that show fill the frame. Where they are too many for that, the hero is in its middle. */
  private fit(): void {
    const { mazeData, contentView, container } = this;
    const rooms = mazeData!.sceneList.filter((room) => room.canShowInMap());
    const left = Math.min(...rooms.map(({ ox }) => ox));
    const top = Math.min(...rooms.map(({ oy }) => oy));
    const width = Math.max(...rooms.map((room) => room.ox + room.width)) - left;
    const height = Math.max(...rooms.map((room) => room.oy + room.height)) - top;
    const fits = Math.min((container.width - 2 * EDGE) / width, (container.height - 2 * EDGE) / height);
    contentView.share = Math.max(SMALLEST, Math.min(LARGEST, fits));
    contentView.setData(mazeData);
    this.draw();
    const { x, y } = (fits < SMALLEST && mazeData!.role) || { x: left + width / 2, y: top + height / 2 };
    this.lookAt(x * contentView.share, y * contentView.share);
  }

  private draw(): void {
    const { mazeData, container, contentView } = this;
    const maze = mazeData?.getOpenMaze();
    if (!mazeData || !maze) return;
    const { level, totalLevel, enteredRoomCount, roomList } = mazeData;
    const ratio = maze.getMazeRatioTemplateByType(maze.openType)?.name ?? '';
    const { name } = maze.getTemplate();
    writeIn(this.nameBox, GameResource.fill('{0}·{1}<#o>{2}/{3}<#n>層', ratio, name, level, totalLevel), {
      size: 24,
      bold: true,
    });
    const rooms = GameResource.fill('已探索區域<#g>{0}/{1}<#n>', enteredRoomCount, roomList.length);
    writeIn(this.roomBox, rooms, { size: 24, align: 'right' });
    contentView.pos(
      Math.max(0, Math.floor((container.width - contentView.width) / 2)),
      Math.max(0, Math.floor((container.height - contentView.height) / 2)),
    );
    container.refresh();
    this.drawAuto();
  }

  /** What is left to open and to beat. */
  private drawAuto(): void {
    const { questsView, mazeData } = this;
    const { boxNum, openBoxNum, monsterNum, defeatedMonsterNum } = mazeData!.currentLevelPointTypeNum();
    const lines = [
      { mark: 'ui/maze/mark_box.png', text: '寶箱領取', done: openBoxNum, all: boxNum },
      { mark: 'ui/maze/mark_monster.png', text: '怪物挑戰', done: defeatedMonsterNum, all: monsterNum },
    ].filter(({ all }) => all > 0);
    for (const line of [...questsView.children]) line.destroy();
    lines.forEach(({ mark, text, done, all }, i) => {
      const line = questsView
        .addChild(new Sprite())
        .pos(0, i * 44)
        .size(questsView.width, 40);
      const words = line.addChild(new Sprite()).pos(48, 0).size(300, 40);
      drawPicture(line.graphics, mark, 4, 3, 34, 34);
      writeIn(words, `${text} <${done >= all ? onPaper.good : onPaper.bad}>(${done}/${all})<#n>`, { size: 24 });
    });
    const hint = questsView
      .addChild(new Sprite())
      .pos(300, lines.length > 1 ? 24 : 0)
      .size(308, 40);
    writeIn(hint, '輕點地圖前往該處', { size: 20, align: 'right', color: onPaper.soft });
  }

  private lookAt(x: number, y: number): void {
    const { container } = this;
    const look = (bar: ScrollBar | null, at: number) => {
      if (bar) bar.value = Math.max(0, Math.min(bar.max, at));
    };
    look(container.hScrollBar, x - container.width / 2);
    look(container.vScrollBar, y - container.height / 2);
  }

  private onFrame(): void {
    if (!this.isSeen || !this.mazeData) return;
    this.contentView.follow();
    const exit = this.mazeData.getExit();
    const isFound = !!exit?.hasFlag(MazePoint.FLAG_FOUND);
    this.arrowsSp.visible = this.guideSp.visible = isFound;
    if (isFound) this.pointAt(exit!.x * this.contentView.share, exit!.y * this.contentView.share);
  }

  /** An arrow over the exit, or at the edge beyond which it lies. */
  private pointAt(exitX: number, exitY: number): void {
    const { container, contentView, arrowsSp, guideSp } = this;
    const { width, height } = container;
    const bob = Math.sin((clock.now / 40 / ROUND) * 2 * Math.PI) * BOB;
    const x = exitX + contentView.x - (container.hScrollBar?.value ?? 0);
    const y = exitY + contentView.y - (container.vScrollBar?.value ?? 0);
    let side: number | null = null;
    if (x < 0) side = LEFT;
    else if (x > width) side = RIGHT;
    if (y < 0) side = UP;
    else if (y > height) side = DOWN;
    arrowsSp.visible = side === null;
    guideSp.visible = side !== null;
    arrowsSp.rotation = DOWN;
    arrowsSp.pos(exitX, exitY - ABOVE_EXIT + bob);
    if (side === null) return;
    const isAcross = side === LEFT || side === RIGHT;
    const [atX, atY] = [clamp(x, width), clamp(y, height)];
    guideSp.rotation = side;
    guideSp.pos(atX + (isAcross ? bob : 0), atY + (isAcross ? 0 : bob));
  }

  private onNavigateMouseDown({ stageX: x, stageY: y }: PointerEvt): void {
    this.mouseDown = { time: DateUtil.now(), x, y };
  }

  private onNavigateClick({ stageX, stageY }: PointerEvt): void {
    const { time, x, y } = this.mouseDown;
    const isStill = Math.max(Math.abs(stageX - x), Math.abs(stageY - y)) <= TAP_DISTANCE;
    if (DateUtil.now() - time <= TAP_MS && isStill) this.event('E_CLICK');
  }
}

const clamp = (at: number, size: number) => Math.max(RIM, Math.min(size - RIM, at));

/** It points to the right. */
function arrow(): Sprite {
  const view = new Sprite();
  const { width, height } = skins.arrow;
  view.mouseEnabled = false;
  drawPicture(view.graphics, skinUrl('arrow'), -width / 2, -height / 2, width, height);
  return view;
}
