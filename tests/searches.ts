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

/**
 * A search looks at the page every 50 ms, and also after each change. Animations change styles all the time, and so many
 * looks would leave React no time to draw on a busy machine.
 */
const ChangeObserver = MutationObserver;
globalThis.MutationObserver = class extends ChangeObserver {
  override observe(target: Node, options?: MutationObserverInit) {
    super.observe(target, { ...options, attributes: false });
  }
};
