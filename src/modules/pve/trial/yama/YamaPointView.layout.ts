import { node } from '@/component/layout';

/** A row of the tree: the guard's branch at one side of the trunk, and the owner's board at the other. */
export default node('View', { width: 720, height: 338 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/yama_branch.png', y: 44, width: 430, height: 250 }),
  node('Sprite', { var: 'guardBox', y: 178 }),
  node('Sprite', { var: 'nameView', y: 292 }),
  node('Box', { var: 'ownerBox', y: 118, width: 268, height: 96 }),
]);
