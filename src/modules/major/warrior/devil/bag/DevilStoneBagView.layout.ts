import { bagPage } from '@/component/resolve/layouts';

export default bagPage('devil_bag_bg');
