import { CareerFrameView, type TabGuide } from '../CareerFrameView';

/** All that a farmer has: his life and his store, his farm, his album and the records. */
export class FarmerView extends CareerFrameView {
  protected readonly guides: readonly TabGuide[] = [];

  get featureId(): number {
    return 10030603;
  }
}
