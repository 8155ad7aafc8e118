export const isScroller = ({ tagName }: Element): boolean => tagName.endsWith('ScrollView');
