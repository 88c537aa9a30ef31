import { CareerFrameView, type TabGuide } from '../CareerFrameView';

/** All that a hunter has: his life and his bows, his grounds, his album and the records. */
export class HunterView extends CareerFrameView {
  protected readonly guides: readonly TabGuide[] = [[17304, 1003060202]];

  get featureId(): number {
    return 10030602;
  }
}
