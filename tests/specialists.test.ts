// A listing with hundreds of specialists.
import { expect } from 'vitest';
import { openProject } from './openProject';
import { onPhone, tap } from './phone';

const withSpecialists = onPhone.extend({ isSignedIn: true });

/** React's data about a rendered component. */
type Fiber = {
  flags: number;
  memoizedProps: { item?: { profileId?: string; itemIndex: number } } | null;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
const drawn = { furthest: 0, again: [] as string[] };

/** Records which cards React renders, and which of them had already shown the same specialist. */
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
  // React reports everything it does to its developer tools, even in a production build.
  const __REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => look(root.current),
    onPostCommitFiberRoot: () => {},
    onCommitFiberUnmount: () => {},
  };
  Object.assign(window, { drawn: notes, __REACT_DEVTOOLS_GLOBAL_HOOK__ });
}

withSpecialists(
  'are scrolled through without a card being drawn twice, and filtered',
  async ({ page, stand }) => {
    const { specialists } = stand.world;
    for (const specialist of specialists)
      Object.assign(specialist, { trade: 'teacher', cityId: 'msk', isBanned: false });
    await page.addInitScript(watchCards);
    await page.reload();
    await openProject(page, 'Репетиторы');
    const list = page.getByTestId('listing-list');
    await tap(page.getByTestId('serviceCard').first());
    await page.getByText(`${specialists.length} велто`).waitFor();
    const last = specialists.length - 1;
    await list.evaluate(async (scroller, end) => {
      const notes = (window as unknown as { drawn: typeof drawn }).drawn;
      // On a busy machine, the next page can take a while.
      for (let still = 0; still < 600 && notes.furthest < end;) {
        const before = scroller.scrollTop;
        scroller.scrollTop += 1000;
        await new Promise(requestAnimationFrame);
        still = scroller.scrollTop === before ? still + 1 : 0;
      }
    }, last);
    const { furthest, again } = await page.evaluate(
      () => (window as unknown as { drawn: typeof drawn }).drawn,
    );
    expect(furthest).toBe(last);
    expect(again).toEqual([]);

    await tap(page.getByRole('button', { name: 'Где удобно' }));
    await page.getByRole('checkbox', { name: 'У специалиста' }).click();
    await page.getByText('Театральная').click();
    const count = page.getByTestId('listing-filters-counter');
    await expect.poll(() => count.textContent()).not.toBe(`${specialists.length}`);
    await tap(page.getByTestId('listing-check-profiles-button'));
    await page.getByRole('button', { name: /^Где удобно ?1$/ }).waitFor();
  },
);
