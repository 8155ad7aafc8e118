// How component tests wait for what a screen shows. Not in setup.ts, which runs again for each file.
import { act, configure, getConfig } from '@testing-library/react';
import { createRoot } from 'react-dom/client';

const given = getConfig();
const elsewhere = createRoot(document.createElement('div'));

configure({
  asyncUtilTimeout: 20_000, // as long as `expect.poll` waits
  /**
   * A search ends as soon as something is drawn, when its effects may not have run yet: an event would be missing, or a
   * press come too early. React runs them before it draws anything else.
   */
  async asyncWrapper(search) {
    const found = await given.asyncWrapper(search);
    act(() => elsewhere.render(null));
    return found;
  },
});
