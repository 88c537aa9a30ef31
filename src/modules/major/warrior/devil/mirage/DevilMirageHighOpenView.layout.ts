import { button, node, posterFrame } from '@/component/layout';

export default posterFrame({ posterHeight: 440, height: 700 }, [
  node('Box', { var: 'newsBox', x: 24, y: 464, width: 624, height: 126 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, y: 604 }),
]);
