import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { goBack } from '../../../shell/router/path';
import { LongList } from '../../../ui/long-list';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { projects } from '../catalogue';
import type { TunixFeatured } from '../record';
import { CHOICES, ChoiceRow } from './choice-row';
import { feature, isFeatured } from './featured';
import { NewPlaylist } from './new-playlist';
import css from './profile.module.css';

const KINDS = [
  ['albums', 'Released Albums'],
  ['playlists', 'Your Playlists'],
  ['new', 'Create a Playlist'],
] as const;

/** Where the player chooses what stands at the top of their page. */
export function FeaturedPage() {
  const [kind, choose] = useState<(typeof KINDS)[number][0]>(projects().length > 0 ? 'albums' : 'new');
  return (
    <div class={`flex min-h-full flex-col ${kind === 'new' ? '' : 'pb-8'}`}>
      <div class={css.head}>
        <ScreenHeader title="Featured Selection" />
        <div class="px-edge pb-3">
          <SegmentedTabs label="What to feature" tabs={KINDS} current={kind} onChange={choose} />
        </div>
      </div>
      {kind === 'new' ? (
        <NewPlaylist onCreated={({ id }) => show({ type: 'playlist', id })} />
      ) : (
        <>
          <p class="px-edge pb-3 text-ink-2">
            Choose what visitors see first. Nothing is featured until you select it.
          </p>
          {state.tunixFeatured && (
            <div class="px-edge pb-3">
              <Pill icon="xmark" onClick={() => show(null)}>
                Leave featured slot empty
              </Pill>
            </div>
          )}
          {kind === 'albums' ? <Albums /> : <Playlists />}
        </>
      )}
    </div>
  );
}

function show(choice: TunixFeatured | null): void {
  feature(choice);
  goBack();
}

const Albums = () => (
  <Options type="album" line="Released album" works={projects()} none="No released albums yet." />
);

const Playlists = () => (
  <Options
    type="playlist"
    line="Your playlist"
    works={state.tunixUserPlaylists}
    none="You haven’t made a playlist yet."
  />
);

interface OptionsProps {
  type: TunixFeatured['type'];
  line: string;
  works: readonly { id: number | string; title: string; coverArt?: string | null }[];
  /** Said if there are none. */
  none: string;
}

const Options = ({ type, line, works, none }: OptionsProps) =>
  works.length === 0 ? (
    <p class="px-edge py-6 text-ink-2">{none}</p>
  ) : (
    <LongList
      {...CHOICES}
      items={works}
      above={50}
      keyOf={({ id }) => id}
      row={({ id, title, coverArt }) => (
        <ChoiceRow
          title={title}
          line={line}
          cover={coverArt}
          isChosen={isFeatured(type, id)}
          onClick={() => show({ type, id })}
        />
      )}
    />
  );
