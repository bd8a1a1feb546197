/*
 * Lets the player tie the product to one song or album, or to none. The open tab and the link are
 * kept in the draft, while the search text is local to this step. The catalogue for the open tab
 * is filtered by title, a tap on a row calls linkTo, and the button at the top calls unlink. Once
 * something is linked, a demand signal for the product appears below the list.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { isReleased } from '../../../core/record/is-it-out';
import { FactList } from '../../../ui/fact-list';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { getMerchDemandSignals } from '../market/signals';
import { isLinked, linkTo, musicCatalog, unlink } from './catalogue';
import { draft, type MerchDraft } from './draft';

/** The step in which the product is linked to music. */
export function LinkStep({ product }: { product: MerchDraft }) {
  // The open tab and the type of the linked work are separate fields. An album can stay linked
  // while the player browses songs, so the connection row must go by linkedMusicType and not by
  // the tab.
  const { linkedMusic, linkedMusicType, musicKind: kind } = product;
  // Lost when the step is left, unlike the tab and the link, which the draft keeps.
  const [query, setQuery] = useState('');
  // The unfiltered list is kept apart from the found one because the hint about an empty catalogue
  // goes by it. A search without a match therefore doesn't claim that the player has no music.
  const works = musicCatalog(kind);
  const finds = searchedBy(query);
  const found = works.filter(({ title }) => finds(title));
  // The key of a row joins the tab and the id, so a song and an album with the same id are not
  // taken for the same row when the tab changes. An empty or null linkedMusic counts as no link,
  // both for the pressed state of the button and for the momentum card.
  return (
    <>
      <h2 class="title">Connect the drop</h2>
      <p class="mt-1 mb-4 text-ink-2">
        Link this merch to one of your songs or albums. Its music momentum affects merch demand.
      </p>
      <div class="card py-0">
        <SheetRow
          label="Current connection"
          value={
            linkedMusic
              ? `${linkedMusicType === 'album' ? 'Album' : 'Song'} · ${linkedMusic}`
              : 'No music linked'
          }
          trailing={
            <button
              type="button"
              aria-pressed={!linkedMusic}
              class="finger font-[680] text-violet"
              onClick={unlink}
            >
              No music link
            </button>
          }
        />
      </div>
      <section class="card mt-4">
        <SegmentedTabs
          label="Your music"
          tabs={[
            ['song', 'Songs'],
            ['album', 'Albums'],
          ]}
          current={kind}
          onChange={(next) => {
            // Text typed to find a song would otherwise go on filtering the albums after the
            // switch.
            setQuery('');
            draft.change({ musicKind: next });
          }}
        />
        <div class="my-3">
          <SearchField
            label={kind === 'album' ? 'Find an album' : 'Find a song'}
            placeholder="Search your catalog"
            value={query}
            onInput={setQuery}
          />
        </div>
        {works.length === 0 && (
          <p class="text-ink-2">
            Nothing in this part of your catalog yet. You can still launch without a link.
          </p>
        )}
        <Growing onePhone={10}>
          {found.map((work) => (
            <SongRow
              key={`${kind} ${work.id}`}
              title={work.title}
              line={isReleased(work) ? 'Released' : 'Upcoming / draft'}
              cover={work.coverArt}
              isPressed={isLinked(product, kind, work)}
              trailing={isLinked(product, kind, work) ? <Tick isOn /> : <Icon name="plus" />}
              onClick={() => {
                // After a pick the filter is dropped, so the list shows the whole tab again
                // instead of just the matches.
                setQuery('');
                linkTo(kind, work);
              }}
            />
          ))}
        </Growing>
      </section>
      {linkedMusic && (
        <section class="card mt-4">
          <h2 class="title">Music momentum</h2>
          <p class="small mt-1">Sales are still influenced by price, audience and promotion.</p>
          <FactList
            class="mt-1"
            facts={[
              ['Linked release', <bdi key="title">{linkedMusic}</bdi>],
              ['Demand signal', getMerchDemandSignals(product).tone],
            ]}
          />
        </section>
      )}
    </>
  );
}
