// How component tests wait for content. Not in setup.ts, which runs again for each file.
import { act, configure, getConfig } from '@testing-library/react';
import { createRoot } from 'react-dom/client';
import { inject } from 'vitest';

const given = getConfig();
const elsewhere = createRoot(document.createElement('div'));

configure({
  asyncUtilTimeout: inject('patience'),
  /**
   * A search ends as soon as the content is drawn, when its effects may not have run yet. An event would be
   * missing, or a press would come too early. React runs the effects before it draws anything else.
   */
  async asyncWrapper(search) {
    const found = await given.asyncWrapper(search);
    act(() => elsewhere.render(null));
    return found;
  },
});
