import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import css from './forbs.module.css';

const RICH = 1_000_000;

interface Story {
  title: string;
  category: string;
  /** The word on its picture, if there is no photo. */
  word: string;
  photo?: string;
}

function stories(): Story[] {
  const { name, avatar, netWorth } = state;
  const cover: Story = {
    title: sentence`${name}: The new face of wealth in Pop?`,
    category: 'Cover Story',
    word: name,
    photo: avatar ?? undefined,
  };
  return [
    ...(netWorth > RICH ? [cover] : []),
    { title: 'How streaming is changing the wealth gap in music', category: 'Industry', word: 'Streaming' },
    { title: 'The highest paid tours of 2024 revealed', category: 'Live Music', word: 'Tours' },
    { title: 'Why artists are selling their catalogs for millions', category: 'Money', word: 'Catalog' },
  ];
}

/** The stories of the issue. The first one is about the player once they are rich. */
export const NewsView = () => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: without any button in it, keys could not scroll the page
  <div tabIndex={0} class="divide-y divide-line px-edge outline-none">
    {stories().map(({ title, category, word, photo }) => (
      <article key={category} class="py-5">
        <div class="relative">
          {photo ? (
            <img src={photo} alt="" class={css.photo} draggable={false} />
          ) : (
            <p aria-hidden="true" dir="auto" class={css.poster}>
              {word}
            </p>
          )}
          <span class={css.tag}>{category}</span>
        </div>
        <h2 dir="auto" class={`${css.serif} mt-3 text-[23px]`}>
          {title}
        </h2>
        <p class={`${css.spaced} mt-2 text-ink-2`}>By Staff • 2h ago</p>
      </article>
    ))}
  </div>
);
