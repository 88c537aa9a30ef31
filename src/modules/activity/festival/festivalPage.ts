import { activityPage, type Tree } from '@/component/layout';

/** What the lanterns of the hall's tabs cover. */
export const TABS = 138;

/** A page of the hall: an activity's, above the lanterns. */
export const festivalPage = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  activityPage({ height, foot: TABS }, children);
