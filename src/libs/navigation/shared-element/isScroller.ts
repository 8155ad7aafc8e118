export const isScroller = ({ tagName }: Element): boolean => /ScrollView$/.test(tagName);
