import { bar, button, label, node, onPaper, posterFrame, title } from '@/component/layout';

const POSTER = { poster: 'clan/forest/den.png', posterHeight: 336 };

export default posterFrame({ title: '秘境妖獸', height: 760, ...POSTER }, [
  node('Sprite', { var: 'roleView', x: 336, y: 292 }),
  title({ var: 'nameLabel', fontSize: 32, centerX: 0, y: 360, height: 42 }),
  bar({ var: 'hpBar', color: 'Red', x: 116, y: 412, width: 440, height: 30 }),
  title({ text: '挑戰獎勵', fontSize: 24, centerX: 0, y: 458, height: 34 }),
  node('Box', { var: 'awardBox', x: 46, y: 500, width: 580, height: 88 }),
  button({ var: 'attackBtn', label: '挑戰', centerX: 0, y: 612 }),
  label({ var: 'cdLabel', color: onPaper.soft, centerX: 0, y: 704, height: 32 }),
]);
