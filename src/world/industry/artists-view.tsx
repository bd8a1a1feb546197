import { useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { openSheet } from '../../shell/overlays/sheet';
import { goBack } from '../../shell/router/path';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { PlainButton } from '../../ui/plain-button';
import { RowText } from '../../ui/row-text';
import { ScreenHeader } from '../../ui/screen-header';
import { SearchField } from '../../ui/search-field';
import { SheetRow } from '../../ui/sheet-row';
import { nameCorrection } from './correct-names';
import { industryArtists } from './edit-artist';
import { NewArtistSheet } from './new-artist-sheet';
import { undertake } from './working-cover';

/** The list of all invented artists. The player can edit them. */
export function ArtistsView() {
  const [query, search] = useState('');
  const artists = industryArtists();
  const wanted = query.trim().toLowerCase();
  const found = artists.filter(({ name }) => name.toLowerCase().includes(wanted));
  const packs = state.installedPacks.length;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Industry Artists" />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-[max(env(safe-area-inset-bottom),16px)]">
        <div class="card my-2 py-1">
          <SheetRow
            icon="user-plus"
            value="Add New Industry Star"
            tone="action"
            onClick={() => openSheet('Add New Industry Star', NewArtistSheet)}
          />
          <SheetRow
            icon="spell-check"
            value="Auto Correct Artist Names"
            line="Corrects misspelled names, including ones you changed yourself"
            onClick={() => undertake(nameCorrection())}
          />
          <SheetRow
            icon="layer-group"
            value="Artist Packs"
            line={`${packs} installed`}
            chevron
            onClick={() => open('openArtistPacks')}
          />
        </div>
        <div class="sticky top-0 z-10 flex items-center gap-3 bg-night py-2 large-text:flex-wrap">
          <SearchField
            id="npc-search-box"
            label="Search Database..."
            class="min-w-0 flex-1 large-text:basis-full"
            value={query}
            onInput={search}
          />
          <span class="small whitespace-nowrap">{artists.length} Total</span>
        </div>
        {found.length === 0 ? (
          <EmptyState icon="user-slash" title="No artist by that name." />
        ) : (
          <LongList
            label="Industry artists"
            items={found}
            rowHeight={64}
            above={240}
            keyOf={({ id, name }) => `${id} ${name}`}
            row={(artist) => <ArtistRow artist={artist} />}
          />
        )}
        <div class="mt-4">
          <PlainButton onClick={goBack}>DONE EDITING</PlainButton>
        </div>
      </div>
    </div>
  );
}

function ArtistRow({ artist: { id, name, pic, buzz, totalFans } }: { artist: ChartArtist }) {
  return (
    <div class="song-row h-full">
      <Avatar name={name} picture={pic} size={46} />
      <RowText onClick={() => open('editNpcArtist', { id: String(id) })}>
        <span dir="auto" class="block truncate font-[640]">
          {name}
        </span>
        <span class="small block truncate">
          {formatCompact(totalFans)} fans · {formatCompact(buzz)} buzz
        </span>
      </RowText>
      <Icon name="pen" class="text-small text-ink-3" />
    </div>
  );
}
