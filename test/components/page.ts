import type { Named, Tree } from '@/component/layout';
import { Stage, View } from '@/engine';

type Page<Layout> = View & Named<Layout>;

/** A view of a layout. One without a height of its own is as high as the stage. */
export function pageOf<Layout extends Tree>(layout: Layout): Page<Layout> {
  const page = new View();
  page.createView(layout);
  if (!layout.props.height) page.height = Stage.height;
  return page as Page<Layout>;
}
