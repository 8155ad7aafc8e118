/**
 * An option for mutations about the same questionnaire session, which then wait for each other: the last title must stay,
 * and the order is published after it.
 */
export const inTurn = (sessionId: string) => ({ scope: { id: `summary/${sessionId}` } });
