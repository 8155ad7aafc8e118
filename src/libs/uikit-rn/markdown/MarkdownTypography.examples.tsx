import { useState } from 'react';
import { Typography } from '../text/Typography';
import { MarkdownTypography } from './MarkdownTypography';

const picture =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAB4AAAAKAQMAAACZuXxsAAAAA1BMVEWdt6Qojkn3AAAADElEQVR42mNgIBUAAAAyAAF/wU+6AAAAAElFTkSuQmCC';

const help = `## Как оплатить работу

Платите **напрямую специалисту**, когда всё готово. Мы не берём [комиссию](https://example.com/fee) и не храним \`данные карт\`, поэтому:

- договоритесь о цене заранее;
- попросите [чек](tel:88000000000) или расписку;
- не платите вперёд.

---

### Если что-то пошло не так

1. Напишите специалисту
2. Напишите [нам](mailto:help@example.com)

> Отвечаем за час, ~~кроме~~ и в выходные тоже.`;

export const Help = () => <MarkdownTypography>{help}</MarkdownTypography>;

export const Pictures = () => (
  <MarkdownTypography>{`Наш офис: ![Вход](${picture}) Ждём вас!\n\n![Нет такой](https://localhost/none.png)`}</MarkdownTypography>
);

export function OwnLinks() {
  const [pressed, setPressed] = useState('');
  return (
    <>
      <MarkdownTypography onLinkPress={setPressed}>
        Откройте [правила](https://example.com).
      </MarkdownTypography>
      <Typography color="g400">{pressed}</Typography>
    </>
  );
}
