import { TOKENS } from '@libs/uikit-rn';

const { spaces } = TOKENS;
const HOLD_ITEM_HEIGHT = spaces[12];
const SEPARATOR_HEIGHT_NORMAL = 1;
/** The gap between actions that can be undone and those that can't. */
const SEPARATOR_HEIGHT_LARGE = 4;
const MENU_TOP_SPACING = spaces[1];
const MENU_BOTTOM_SPACING = spaces[16];
export const MENU_VERTICAL_GAP = spaces[2];
export const MENU_WIDTH = 296;

type Row = { isDestructive: boolean };

/** The height of the line below a row. */
export function getSeparatorHeight(row: Row, next: Row | undefined): number {
  if (!next) return 0;
  return row.isDestructive === next.isDestructive ? SEPARATOR_HEIGHT_NORMAL : SEPARATOR_HEIGHT_LARGE;
}

export const calculateMenuHeight = (rows: readonly Row[]): number =>
  rows.reduce(
    (height, row, index) => height + HOLD_ITEM_HEIGHT + getSeparatorHeight(row, rows[index + 1]),
    0,
  );

type Held = {
  /** The space that the chat keeps free at the edges of the window. */
  safeAreaTop: number;
  safeAreaBottom: number;
  windowHeight: number;
  messageY: number;
  messageHeight: number;
  menuHeight: number;
};

/** How far to move a held message so that it and its menu are visible. Positive is down, negative is up. */
export function calculateTransformValue({
  safeAreaTop,
  safeAreaBottom,
  windowHeight,
  messageY,
  messageHeight,
  menuHeight,
}: Held): number {
  const height = messageHeight + MENU_TOP_SPACING + menuHeight + MENU_BOTTOM_SPACING;
  const overflow = messageY + height - (windowHeight - safeAreaBottom);
  if (overflow > 0) return -overflow;
  const fits = safeAreaTop + height + safeAreaBottom < windowHeight;
  const isCut = messageY < safeAreaTop && messageHeight - messageY > safeAreaTop;
  return fits && isCut ? safeAreaTop - messageY : 0;
}

type Place = { x: number; width: number };

/** Aligned with the message's edge. */
export function getMenuSide($type: string, { x, width }: Place, windowWidth: number) {
  if ($type === 'outbound') return { right: windowWidth - x - width };
  return { left: $type === 'inbound' ? x : (windowWidth - MENU_WIDTH) / 2 };
}
