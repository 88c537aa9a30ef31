import { node, type Tree } from '@/component/layout';
import { paperBox } from '../../layoutParts';

/** A page of the raise frame: the piece over its altar, which takes the stage's spare height, and a paper panel. */
export function altarPage<const Paper extends readonly Tree[]>(height: number, paper: Paper) {
  return node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Box', { var: 'altarBox', width: 720, height: 760, centerX: 0, bottom: height + 90 }, [
      node('Image', { skin: 'ui/bg/soul_altar.jpg', width: 720, height: 760 }),
      node('Sprite', { var: 'glowView', x: 360, y: 530 }),
      node('Sprite', { var: 'itemBox', x: 360, y: 530 }),
      node('Box', { var: 'nameBox', x: 200, y: 622, width: 320, height: 48 }),
    ]),
    paperBox({ height }, [node('Box', { var: 'fcBox', x: 346, y: -26 }), ...paper]),
  ]);
}
