import { button, list, node, onDark, title, veil } from '@/component/layout';

/** What a team has beside its water. Its foot is that of the stage. */
export default node('View', { width: 720, mouseThrough: true }, [
  node('Box', { var: 'timeBox', centerX: 0, top: 186, width: 400, height: 46, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'timeLabel', fontSize: 24, color: onDark.text, centerX: 0, y: 4, height: 38 }),
  ]),
  node('Box', { var: 'scoreBox', x: 366, top: 18, width: 228, height: 56, mouseEnabled: false }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'scoreLabel', fontSize: 25, color: onDark.number, x: 18, y: 8, height: 40 }),
  ]),
  list({ var: 'memberList', x: 8, top: 250, width: 256, height: 176, repeatX: 1, spaceY: 8, scroll: 'none' }),
  node('Image', { var: 'markImg', x: 256, centerY: -158, width: 110, height: 66 }),
  button({ var: 'openBtn', label: '開始', centerX: 0, bottom: 70 }),
  node('Sprite', { var: 'countView' }),
]);
