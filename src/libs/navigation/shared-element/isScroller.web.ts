export const isScroller = (view: Element): boolean => /auto|scroll/.test(getComputedStyle(view).overflow);
