import { tabFrame } from '@/component/layout';

export default tabFrame();
