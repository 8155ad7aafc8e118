// All specialists of a city in one list.
import { expect } from 'vitest';
import { onPhone } from './phone';

const withSpecialists = onPhone.extend({
  web: 'dist/kit',
  path: '/?show=ListingOfAll.FromServer',
  isSignedIn: true,
});

/** What React knows of a component that it has drawn. */
type Fiber = {
  flags: number;
  memoizedProps: { item?: { profileId?: string; itemIndex: number } } | null;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
const drawn = { furthest: 0, again: [] as string[] };

/** Notes the cards that React draws, and those among them that showed the same specialist before. */
function watchCards() {
  const notes: typeof drawn = { furthest: 0, again: [] };
  const isDrawn = 1;
  function look(fiber: Fiber | null) {
    for (let each = fiber; each; each = each.sibling) {
      const { alternate: before, memoizedProps: props } = each;
      const id = props?.item?.profileId;
      if (id && each.flags & isDrawn) {
        notes.furthest = Math.max(notes.furthest, props.item!.itemIndex);
        if (before?.memoizedProps?.item?.profileId === id) notes.again.push(id);
      }
      if (each.child !== before?.child) look(each.child);
    }
  }
  // React tells its developer tools of all that it does, in a built app too.
  const __REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => look(root.current),
    onPostCommitFiberRoot: () => {},
    onCommitFiberUnmount: () => {},
  };
  Object.assign(window, { drawn: notes, __REACT_DEVTOOLS_GLOBAL_HOOK__ });
}

withSpecialists('hundreds are scrolled through, and a further page redraws no card', async ({ page }) => {
  await page.addInitScript(watchCards);
  await page.reload();
  await page.getByTestId('specialists').evaluate(async (list) => {
    while (!list.textContent.includes('Это все')) {
      list.scrollTop += 400;
      await new Promise(requestAnimationFrame);
    }
  });
  const { furthest, again } = await page.evaluate(() => (window as unknown as { drawn: typeof drawn }).drawn);
  expect(furthest).toBeGreaterThan(200);
  expect(again).toEqual([]);
});
