/*
 * Shows the list of industry artists with a search field, a form for a new artist and a button
 * that corrects names. The list comes from listedArtists, which is replaced by refreshIndustry and
 * not at every letter typed in an editor. Creating an artist refreshes that list, and the new list
 * in turn clears the search.
 */
import { useEffect, useState } from 'preact/hooks';
import { searchedBy } from '../../common/search';
import { goBack } from '../../shell/router/path';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { SearchField } from '../../ui/search-field';
import { useLive } from '../../ui/use-live';
import { ArtistCard } from './artist-card';
import { nameCorrection } from './correct-names';
import { addNewNPCArtist, listedArtists } from './edit-artist';
import { FigureField, NameField } from './field';
import css from './industry.module.css';
import { undertake } from './working-cover';

/** All invented artists. The player can edit them, and invent more. */
export function ArtistsView() {
  const correct = () => {
    // Undefined means that there is nobody to correct. The player has then already been told by a
    // toast, so nothing more happens here.
    const correction = nameCorrection();
    if (correction) undertake(correction);
  };
  // These are the same objects as in the chart world, but their order dates from the last refresh.
  // A card therefore stays in its place while its buzz is edited.
  const artists = useLive(listedArtists);
  const [query, search] = useState('');
  // After a larger change, the list is made anew and shows everybody again.
  useEffect(() => search(''), [artists]);
  const finds = searchedBy(query);
  // Filtering keeps the order of the list. The total beside the search field counts all listed
  // artists, not only those found.
  const found = artists.filter(({ name }) => finds(name));
  return (
    <Page title="Industry Artists">
      <NewArtist />
      <PlainButton icon="spell-check" onClick={() => correct()}>
        Auto Correct Artist Names
      </PlainButton>
      <div class="list-top mt-2 flex items-center gap-3 pt-2 large-text:flex-wrap">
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
          rowHeight={178}
          above={340}
          keyOf={({ id }) => String(id)}
          row={({ id }) => <ArtistCard id={String(id)} />}
        />
      )}
      <div class="mt-4">
        <PlainButton onClick={goBack}>DONE EDITING</PlainButton>
      </div>
    </Page>
  );
}

/**
 * Keeps its own state, so typing a new name does not draw the long list again.
 */
function NewArtist() {
  const [name, setName] = useState('');
  // Null stands for an empty field. Then addNewNPCArtist uses a buzz of 1,000, as it does for 0.
  const [buzz, setBuzz] = useState<number | null>(null);
  const create = () => {
    // Throws if the name is blank or refused. The lines below are then skipped, and what the
    // player typed stays in the form.
    addNewNPCArtist(name, buzz);
    setName('');
    setBuzz(null);
  };
  return (
    <section class="card my-2 grid gap-2">
      <h2 class="title text-[17px]">Add New Industry Star</h2>
      <div class={css.newArtist}>
        <NameField isBare label="Artist Name" value={name} onInput={setName} />
        <FigureField isBare label="Starting Buzz" value={buzz} onInput={setBuzz} />
      </div>
      <MainButton onClick={create}>Inject into World</MainButton>
    </section>
  );
}
