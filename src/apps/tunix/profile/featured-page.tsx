import { state } from '../../../core/state';
import { LongList } from '../../../ui/long-list';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { projects } from '../catalogue';
import type { TunixFeatured } from '../record';
import { toProfile } from '../way';
import { CHOICES, ChoiceRow } from './choice-row';
import { feature } from './featured';
import { NewPlaylist } from './new-playlist';
import css from './profile.module.css';

/** Where the player chooses what stands at the top of their page. */
export const FeaturedPage = () => (
  <div class={css.choices}>
    <ScreenHeader title="Featured Selection" onBack={toProfile} />
    <p class="px-edge pb-3 text-ink-2">
      Choose what visitors see first. Nothing is featured until you select it.
    </p>
    <div class="px-edge">
      <Pill onClick={() => show(null)}>Leave featured slot empty</Pill>
    </div>
    <h2>Released Albums</h2>
    <Options type="album" line="Released album" works={projects()} none="No released albums yet." />
    <h2>Your Playlists</h2>
    <Options
      type="playlist"
      line="Your playlist"
      works={state.tunixUserPlaylists}
      none="Create your first playlist below."
    />
    <h2>Create a Playlist</h2>
    <NewPlaylist onCreated={({ id }) => show({ type: 'playlist', id })} />
  </div>
);

function show(choice: TunixFeatured | null): void {
  feature(choice);
  toProfile();
}

interface OptionsProps {
  type: TunixFeatured['type'];
  line: string;
  works: readonly { id: number | string; title: string; coverArt?: string | null }[];
  /** Said if there are none. */
  none: string;
}

const Options = ({ type, line, works, none }: OptionsProps) =>
  works.length === 0 ? (
    <p class="px-edge py-2 text-ink-2">{none}</p>
  ) : (
    <LongList
      {...CHOICES}
      items={works}
      above={50}
      keyOf={({ id }) => id}
      row={({ id, title, coverArt }) => (
        <ChoiceRow title={title} line={line} cover={coverArt} onClick={() => show({ type, id })} />
      )}
    />
  );
