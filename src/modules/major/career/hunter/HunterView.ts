import { CareerFrameView, type TabGuide } from '../CareerFrameView';

/** All that a hunter has: his life and his bows, his grounds, his album and the records. */
export class HunterView extends CareerFrameView {
  override readonly ground = {
    1003060201: 'ui/bg/hunt_bg.jpg',
    1003060202: 'ui/bg/hunt_map_bg.jpg',
    1003060203: 'ui/bg/hunt_bg.jpg',
    1003060204: 'ui/bg/hunt_bg.jpg',
  };
  protected readonly guides: readonly TabGuide[] = [[17304, 1003060202]];

  get featureId(): number {
    return 10030602;
  }
}
