import { TryAgain } from './TryAgain';
import { UnknownError } from './UnknownError';

export const Usual = () => <TryAgain onPress={() => {}} />;
export const BrokenVase = () => <UnknownError image="brokenVase" />;
export const Dog = () => <UnknownError image="dog" />;
export const SadMan = () => <UnknownError image="sadMan" title="Пока нет отзывов" hideHelpText />;
export const Tools = () => <UnknownError image="tools" />;
