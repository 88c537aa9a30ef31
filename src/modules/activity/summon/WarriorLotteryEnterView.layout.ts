import { paintedTabFrame } from '@/component/layout';

export default paintedTabFrame();
