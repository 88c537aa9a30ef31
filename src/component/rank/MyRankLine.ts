import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import type layout from './MyRankLine.layout';
import { type Score, UNRANKED, writeScore } from './Ranked';

export interface MyRankLine extends Named<typeof layout> {}

/** Where the player stands himself, under a rank list. Without a score there is room for a small button at its right end. */
export class MyRankLine extends View {
  constructor(width = 624, caption = '我的排名') {
    super();
    this.createView('MyRankLine');
    this.width = width;
    this.captionLabel.text = caption;
  }

  /** `place`: 0 or below for none; a text such as "15.3%" stands as it is. */
  setData(place: number | string, score?: Score): void {
    if (typeof place === 'string') this.placeLabel.text = place;
    else this.placeLabel.text = place > 0 ? GameResource.fill('第{0}名', place) : UNRANKED;
    this.scoreLabel.text = writeScore(score);
  }
}
