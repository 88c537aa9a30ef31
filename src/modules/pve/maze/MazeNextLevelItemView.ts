import { writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { Image, Sprite, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';

/** What there is to do on a level, and how much of it is done. */
export interface LevelTask {
  /** 1 the level's tasks, 2 its boxes, 3 its rooms. */
  type: number;
  needNum: number;
  finishNum: number;
}

const HEIGHT = 70;
const TEXTS: Record<number, string> = {
  1: '<#br>本層任務<#n>　<{0}>({1}/{2})<#n>',
  2: '<#br>開啟寶箱<#n>　<{0}>({1}/{2})<#n>',
  3: '<#br>區域探索<#n>　<{0}>({1}/{2})<#n>',
};

export class MazeNextLevelItemView extends View {
  static readonly HEIGHT = HEIGHT;

  constructor({ type, needNum, finishNum }: LevelTask) {
    super();
    const isDone = finishNum >= needNum;
    this.size(556, HEIGHT);
    this.addChild(new Image(`ui/maze/maze_type_${type}.png`))
      .size(46, 46)
      .pos(18, 12);
    const text = this.addChild(new Sprite()).pos(82, 0).size(360, HEIGHT);
    const color = isDone ? onPaper.good : onPaper.bad;
    writeIn(text, GameResource.fill(TEXTS[type], color, finishNum, needNum), { size: 24 });
    const mark = this.addChild(new Sprite()).pos(486, 18);
    TextureUtil.drawSkin(mark.graphics, isDone ? 'tick' : 'check', 0, 0, 42, 36);
  }
}
