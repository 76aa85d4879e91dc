import type { Page } from '@playwright/test';

/** A component that was drawn again: the test ids around it, and all the text in it. */
export type Redraw = { within: string[]; text: string };

type Fiber = { flags: number; stateNode: unknown; child: Fiber | null; sibling: Fiber | null; alternate: Fiber | null };

/** Call it before the page opens: React looks for its developer tools only when it loads. */
export async function watchRedraws(page: Page) {
  await page.addInitScript(() => {
    const PERFORMED_WORK = 1;
    const redraws: Redraw[] = [];
    const elementOf = (fiber: Fiber | null): Element | null =>
      fiber && (fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child));

    function visit(fiber: Fiber, around: string[]) {
      const id = fiber.stateNode instanceof Element && fiber.stateNode.getAttribute('data-testid');
      const within = id ? [...around, id] : around;
      if (fiber.flags & PERFORMED_WORK) redraws.push({ within, text: elementOf(fiber)?.textContent ?? '' });
      // A subtree that React skipped keeps the flags of its last render.
      if (fiber.child === fiber.alternate?.child) return;
      for (let child = fiber.child; child; child = child.sibling) visit(child, within);
    }

    const onCommitFiberRoot = (_: number, root: { current: Fiber }) => visit(root.current, []);
    Object.assign(window, {
      redraws,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
    });
  });

  const take = () => page.evaluate(() => (window as unknown as { redraws: Redraw[] }).redraws.splice(0));
  return async (step: () => Promise<unknown>) => {
    await take();
    await step();
    return take();
  };
}
