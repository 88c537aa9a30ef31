import { ClientConfig } from '@/conf/ClientConfig';
import { guarded, popup } from '@/view';

/** A screen that opens in a debug edition alone. */
export const developers: typeof popup = (...screen) =>
  guarded(
    (_, open) => {
      if (ClientConfig.debug) open();
    },
    popup(...screen),
  );
