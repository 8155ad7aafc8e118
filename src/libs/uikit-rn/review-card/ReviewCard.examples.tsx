import { ReviewCard } from './ReviewCard';

const photo = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="${color}" d="M0 0h9v9H0z"/></svg>`)}`;
const photos = ['#9db7a4', '#c9b48f', '#8fa6c9', '#c98f9b', '#b0b0b0'].map((color, index) => ({
  id: `${index}`,
  url: photo(color),
}));
const text =
  'Сергей приехал точно в назначенное время, посмотрел на кран и сразу понял, в чём дело. Старый смеситель снял за десять минут, новый поставил аккуратно, проверил все соединения и показал, как им пользоваться. После работы вытер воду и забрал мусор с собой. Цена осталась той, о которой договорились. Через неделю я позвонила ещё раз: под раковиной что-то капало. Он приехал вечером того же дня, подтянул гайку и денег не взял. Теперь по всем таким делам обращаюсь только к нему и советую его соседям.';

export const Whole = () => (
  <ReviewCard
    title="Ваша оценка"
    status="На проверке"
    starsValue="5+"
    text={text}
    images={photos}
    price="1 800 ₽"
    onEditPress={() => {}}
    onPhotoPress={() => {}}
  />
);

export const WithoutWords = () => (
  <ReviewCard
    title="Ваша оценка"
    starsValue="4"
    images={photos.slice(0, 1)}
    price="1 800 ₽"
    onWritePress={() => {}}
  />
);

export const OnlyAMark = () => <ReviewCard title="Ваша оценка" starsValue="2" images={[]} />;
