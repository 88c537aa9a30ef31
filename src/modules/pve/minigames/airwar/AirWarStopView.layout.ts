/*
 * Lays out the pause window: a panel with its title and picture, and three buttons below.
 * AirWarStopView and its mediator reach the parts by the names given as `var`, so a renamed one
 * must change there too.
 */
import { button, node, panel, titleBoard } from '@/component/layout';

const [WIDTH, HEIGHT] = [560, 500];

/** It has no way out beside its buttons. */
export default node('View', { width: WIDTH, height: HEIGHT }, [
  node('Box', { var: 'bg', centerX: 0, y: 0, width: WIDTH, height: HEIGHT }, [
    panel({ left: 0, right: 0, top: 0, bottom: 0, height: HEIGHT }),
    titleBoard({ title: '暫停', mark: '息' }),
    node('Image', { skin: 'ui/smallgame/airwar/rest.png', x: 28, y: 58, width: 504, height: 196 }),
    button({ var: 'backBtn', label: '繼續', centerX: 0, y: 280 }),
    button({ var: 'restartBtn', label: '重新開始', kind: 'secondary', centerX: -120, y: 384 }),
    button({ var: 'exitBtn', label: '退出', kind: 'secondary', centerX: 120, y: 384 }),
  ]),
]);
