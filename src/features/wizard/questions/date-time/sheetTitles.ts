type Titles = { date: string; time: string };

const titles: Readonly<Record<string, Titles>> = {
  dateStart: { date: 'Когда начать?', time: 'Во сколько начать?' },
  dateEnd: { date: 'Когда закончить?', time: 'Во сколько закончить?' },
};
const others: Titles = { date: 'Выберите дату', time: 'Выберите время' };

/** Default titles, for sheets without a title from the questionnaire. */
export const titlesOf = (dateType: string | null | undefined): Titles => titles[dateType ?? ''] ?? others;
