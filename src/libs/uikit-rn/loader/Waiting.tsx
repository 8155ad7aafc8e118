import { View, type ViewProps } from 'react-native';
import { useDeferredTrue } from '@core/hooks';
import { useAnnouncement } from '../announcement/useAnnouncement';

/** In milliseconds. Before that, hearing that something loads would only hold people up. */
const LONG = 1000;

/** Announces what is loading if it takes long. See `useAnnouncement`. */
export const useWaitingAnnouncement = (name: string, isWaiting = true) =>
  useAnnouncement(useDeferredTrue(isWaiting, { ms: LONG }) ? name : undefined);

type WaitingProps = ViewProps & {
  /** Makes this a plain view, whose content can be read. */
  isOver?: boolean;
};

/** Contains skeletons, or whatever else is shown while something loads. Screen readers read its name instead. */
export function Waiting({ isOver = false, 'aria-label': name = 'Загрузка', ...props }: WaitingProps) {
  const announcement = useWaitingAnnouncement(name, !isOver);
  return (
    <View
      {...(!isOver && ({ accessible: true, role: 'progressbar', 'aria-label': name } as const))}
      {...announcement}
      {...props}
    />
  );
}
