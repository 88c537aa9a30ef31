import { board, list, node } from '@/component/layout';

/** The round map with the buttons at its rim, and the scenes to choose from. */
export default node('View', { width: 166, height: 190 }, [
  node('Sprite', { var: 'mapLayer', x: 8, y: 4 }),
  node('Image', { skin: 'ui/main/mini_map_frame.png', x: 2, y: -2, width: 162, height: 162, mouseEnabled: false }),
  node('Image', { var: 'dayMode', skin: 'ui/main/mini_map_day.png', x: 0, y: 0, width: 36, height: 36 }),
  node('Button', { var: 'mapListBtn', skin: 'ui/main/mini_map_list.png', x: -2, y: 112, width: 54, height: 54 }),
  node('Button', { var: 'mapBtn', skin: 'ui/main/mini_map_world.png', x: 56, y: 136, width: 54, height: 54 }),
  node('Button', { var: 'miniMapBtn', skin: 'ui/main/mini_map_look.png', x: 114, y: 112, width: 54, height: 54 }),
  node('Box', { var: 'mapListBox', width: 216, height: 190 }, [
    board({ x: 0, y: 0, width: 216, height: 190 }),
    list({ var: 'mapList', x: 8, y: 10, width: 200, height: 170, repeatX: 1, spaceY: 10 }),
  ]),
]);
