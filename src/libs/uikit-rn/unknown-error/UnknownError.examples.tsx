import { Button } from '../button/Button';
import { UnknownError } from './UnknownError';

export const Usual = () => (
  <UnknownError>
    <Button color="error500">Попробовать еще раз</Button>
  </UnknownError>
);
export const BrokenVase = () => <UnknownError image="brokenVase" />;
export const Dog = () => <UnknownError image="dog" />;
export const SadMan = () => <UnknownError image="sadMan" title="Пока нет отзывов" hideHelpText />;
export const Tools = () => <UnknownError image="tools" />;
