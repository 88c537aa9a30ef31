import { node, panel, type Tree } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 122];

/** A paper below the career's scene, for a `CareerPageView`. */
export const careerPage = <const Children extends readonly Tree[]>(children: Children) =>
  node('View', { width: 720 }, [
    node('Panel', { var: 'sceneBox', left: 0, right: 0, top: HEAD, bottom: FOOT }),
    node('Box', { var: 'paperBox', left: 14, right: 14, top: HEAD, bottom: FOOT }, [
      panel({ left: 0, right: 0, top: 0, bottom: 0, ridge: true }),
      ...children,
    ]),
  ]);
