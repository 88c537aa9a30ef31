import { node } from '@/component/layout';

/** The round map with the buttons at its rim. */
export default node('View', { width: 166, height: 190 }, [
  node('Button', { var: 'miniMapBtn', skin: 'ui/main/mini_map_btn.png', x: 94, y: 118 }),
  node('Button', { var: 'mapBtn', skin: 'ui/main/world_map_btn.png', x: 0, y: 118 }),
]);
