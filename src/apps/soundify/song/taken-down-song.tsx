import { state } from '../../../core/state';
import { Cover } from '../../../ui/cover';
import css from './song.module.css';

/** Shown for links to a song that was taken down. */
export const TakenDownSong = ({ title, cover }: { title: string; cover: string | null | undefined }) => (
  <div class="text-center">
    <div class={css.cover}>
      <Cover src={cover} size="100%" radius={8} class="opacity-40 grayscale" />
    </div>
    <h1 dir="auto" class={css.title}>
      {title}
    </h1>
    <p dir="auto" class="text-[15px] text-white/75">
      {state.name}
    </p>
    <p class="mt-7 font-[700]">This song is no longer on Soundify.</p>
    <p class="mt-1 text-white/75">It was taken down by its rights holders.</p>
  </div>
);
